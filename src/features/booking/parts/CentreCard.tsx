import { StyleSheet } from 'react-native';
import { capitalizeWords } from '@/core/texts';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Column } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap, rounded } from '@/ui/theme/styles';

/** Centres come from several lists, which name their picture alike or not at all. */
export type ShownCentre = {
  nombreSucursal?: string | null;
  direccion?: string | null;
  nombre_foto?: string | null;
  esPreferida?: string | null;
  codigoTipoSucursal?: string | null;
  sucursalSinAgenda?: boolean | null;
};

type Props = {
  centre: ShownCentre;
  /** Makes a button of the whole card, or with `button` of its button only. */
  onPress: () => void;
  button?: string;
  disabled?: boolean;
  selected?: boolean;
};

/** For who needs a doctor now, without an appointment. */
export const isUrgent = ({ codigoTipoSucursal }: ShownCentre) => codigoTipoSucursal === 'CAP';

/** A centre with its picture and address. */
export function CentreCard({ centre, onPress, button, disabled = false, selected }: Props) {
  const name = capitalizeWords(centre.nombreSucursal);
  return (
    <Card
      selected={selected}
      aria-current={selected}
      onPress={button ? undefined : onPress}
      disabled={disabled}
      greyed={disabled && !button}
      style={styles.card}
    >
      <RemoteImage uri={centre.nombre_foto} width={72} height={72} style={styles.photo} />
      <Column gap={4}>
        <Txt bold>{name}</Txt>
        {isUrgent(centre) && (
          <Txt variant="small" bold tone="danger">
            Urgencias Ambulatorias
          </Txt>
        )}
        <Txt variant="small" tone="neutral">
          {capitalizeWords(centre.direccion)}
        </Txt>
        {centre.esPreferida === 'S' && <Status tone="danger" icon="HeartIcon" text="Central preferida" />}
        {!!button && (
          <CardButton
            text={button}
            label={`${button}: ${name}`}
            disabled={disabled}
            onPress={onPress}
            style={styles.button}
          />
        )}
      </Column>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap },
  photo: { borderRadius: rounded, backgroundColor: Colors.HalboHeader },
  button: { alignSelf: 'flex-end' },
});
