import { useNavigation } from '@react-navigation/native';
import { useScreenTracking } from '@/session/tracking';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { OutsidePage } from '@/ui/frames/OutsidePage';
import { Page } from '@/ui/frames/Page';

/** A legal text whose "Aceptar" ticks the box of the invoice form. */
export function AcceptancePage(page: { address: string; title: string }) {
  useScreenTracking('Políticas de proteccion de datos');
  const navigation = useNavigation();
  const accept = () => navigation.navigate('Payment', { aceptaTerminos: true });
  return (
    <Page scroll={false} footer={<HalboButton text="Aceptar" handleButtonClick={accept} />}>
      <OutsidePage {...page} />
    </Page>
  );
}
