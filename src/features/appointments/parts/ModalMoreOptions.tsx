import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { gap } from '@/ui/theme/styles';
import type { UpcomingAppointment } from '../data/records';
import type { AppointmentActions } from './useAppointmentActions';

type Props = { appointment: UpcomingAppointment; actions: AppointmentActions };

export function ModalMoreOptions({ appointment, actions }: Props) {
  const enabled = appointment.habilitaCambioModalidad === 'S';
  return (
    <BottomSheet isVisible title="Más opciones" onClose={actions.close}>
      <View style={styles.tiles}>
        <Tile
          text="Cambiar fecha de la cita"
          picture="ChangeDateOnIcon"
          enabled={appointment.permiteCambiar === 'S'}
          onPress={() => actions.changeDate(appointment)}
        />
        {appointment.esSesionOdonto === 'S' ? (
          <Tile
            text="Ver detalle de la sesión"
            picture="OdontologyIcon"
            enabled={enabled}
            onPress={() => actions.viewSession(appointment)}
          />
        ) : (
          <Tile
            text="Modificar a cita virtual"
            picture="ModalityOnIcon"
            enabled={enabled}
            onPress={() => actions.changeToVirtual(appointment)}
          />
        )}
      </View>
    </BottomSheet>
  );
}

type TileProps = { text: string; picture: DrawingName; enabled: boolean; onPress: () => void };

const Tile = ({ text, picture, enabled, onPress }: TileProps) => (
  <Card onPress={onPress} disabled={!enabled} greyed={!enabled} style={styles.tile}>
    <Txt variant="small" bold tone={enabled ? undefined : 'neutral'} style={styles.text}>
      {text}
    </Txt>
    <View style={!enabled && styles.faded}>
      <Drawing name={picture} width={48} height={48} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', alignSelf: 'stretch', gap, marginTop: 16, padding: 2 },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 96, paddingHorizontal: 8 },
  text: { flex: 1 },
  faded: { opacity: 0.4 },
});
