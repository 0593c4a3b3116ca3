import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import { useScreenTracking } from '@/session/tracking';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { PriceRow } from '@/ui/cards/labels';
import { Page } from '@/ui/frames/Page';
import { Divider } from '@/ui/frames/Row';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';

type Line = { name?: string | null; price: string; covered: string; tax: string; total: string };
type Props = { groups: { patient?: string | null; lines: Line[] }[] };

/** The exams of a laboratory checkout, each with its amounts. */
export function Breakdown({ groups }: Props) {
  useScreenTracking('Laboratorio a domicilio / desglose de valores');
  const navigation = useNavigation();
  const confirm = () => navigation.navigate('Payment', { paymentConfirmed: true });
  return (
    <Page footer={<HalboButton text="Confirmar y pagar ahora" handleButtonClick={confirm} />}>
      {groups.map(({ patient, lines }, group) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and names may repeat
        <Fragment key={group}>
          {!!patient && <PageTitle title={capitalizeFirstWord(patient)} />}
          {lines.map((line, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <BreakdownLine key={place} {...line} />
          ))}
        </Fragment>
      ))}
    </Page>
  );
}

const BreakdownLine = ({ name, price, covered, tax, total }: Line) => (
  <Card label={capitalizeFirstWord(name)}>
    <Txt bold>{capitalizeFirstWord(name)}</Txt>
    <PriceRow label="P.V.P" amount={price} tone="neutral" />
    <PriceRow label="Crédito/convenio:" amount={covered} tone="neutral" />
    <PriceRow label="IVA:" amount={tax} tone="neutral" />
    <Divider />
    <PriceRow label="Total:" amount={total} total />
  </Card>
);
