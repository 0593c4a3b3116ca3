import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeFirstWord, formatDoctorName } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { SlotTile } from '@/ui/schedule/SlotTile';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter, rounded } from '@/ui/theme/styles';
import type { Doctor, Slot } from './requests';

type Props = {
  doctor: Doctor;
  centre?: string | null;
  specialty?: string | null;
  onSlot: (slot: Slot) => void;
  onMore: () => void;
};

const isYes = (flag: string | null) => !!flag && flag !== 'N';

/** A doctor, with the next hours to take at once. */
export function DoctorCard({ doctor, centre, specialty, onSlot, onMore }: Props) {
  const name = formatDoctorName(doctor.nombreMedico);
  const slots = doctor.intervalos ?? [];
  const next = slots.slice(0, slots.length < 5 ? 1 : 3);
  return (
    <Card label={name} style={styles.card}>
      <View style={styles.head}>
        <RemoteImage uri={doctor.imagen} fallback="DoctorDefault" width={80} height={80} style={styles.photo} />
        <View style={styles.fill}>
          <Txt role="heading" aria-level={2} variant="subtitle">
            {name}
          </Txt>
          {!!centre && <Txt>{capitalizeFirstWord(centre)}</Txt>}
          <Txt>{capitalizeFirstWord(specialty)}</Txt>
        </View>
        <View style={styles.corner}>
          <View style={styles.rating}>
            <Drawing name="StarIcon" width={20} height={20} color="#FFC107" />
            <Txt variant="small" bold>
              5.0
            </Txt>
          </View>
          {isYes(doctor.esFavorito) && <Drawing name="Favorito" width={24} height={24} label="Favorito" />}
        </View>
      </View>
      {isYes(doctor.esMedicoAnterior) && <Status tone="success" icon="RelojTime" text="Te atendiste con este doctor" />}
      <Txt bold>Horario más proximo:</Txt>
      <View style={styles.slots}>
        {next.map((slot) => (
          <View key={slot.idIntervalo} style={styles.half}>
            <SlotTile slot={slot} onPress={() => onSlot(slot)} />
          </View>
        ))}
        <Pressable
          role="button"
          aria-label={`Ver más horarios de ${name}`}
          onPress={onMore}
          style={({ pressed }) => [styles.half, styles.more, pressed && styles.pressed]}
        >
          <Txt variant="small" bold center tone="assistant">
            Ver más horarios
          </Txt>
        </Pressable>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap, marginHorizontal: gutter },
  head: { flexDirection: 'row', gap: 12 },
  photo: {
    borderWidth: 3,
    borderColor: Colors.HalboPlomoClaroCircle,
    borderRadius: 44,
    backgroundColor: Colors.HalboBlanco,
    overflow: 'hidden',
  },
  fill: { flex: 1, gap: 4 },
  corner: { alignItems: 'flex-end', gap: 8 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flexGrow: 1, flexBasis: '45%' },
  more: {
    justifyContent: 'center',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: rounded,
    backgroundColor: Colors.HalboPurple,
  },
  pressed: { opacity: 0.5 },
});
