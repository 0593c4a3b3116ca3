import { useNavigation } from '@react-navigation/native';
import { useSelector } from '@/store/hooks';
import { selectDetailPromotionSelected } from '@/store/packages/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Notice } from '@/ui/cards/labels';
import { Page } from '@/ui/frames/Page';
import { SectionHead } from '@/ui/text/headings';
import { Bold, Txt } from '@/ui/text/Txt';
import { preparationLine } from '../../services';

export default function PromotionPreviousPreparationScreen() {
  const navigation = useNavigation();
  const group = useSelector(selectDetailPromotionSelected);
  return (
    <Page title="Información" footer={<HalboButton text="Entendido" handleButtonClick={navigation.goBack} />}>
      {group?.tipoServicio === 'LABORATORIO' && (
        <Notice>
          <Bold>No necesitas agendar cita.</Bold> Para realizarte este examen acércate a cualquier central Halbo.
        </Notice>
      )}
      <SectionHead title="Preparación previa" />
      {group?.preparacionPrevia?.map(({ valor }) => (
        <Txt key={valor}>{preparationLine(valor)}</Txt>
      ))}
    </Page>
  );
}
