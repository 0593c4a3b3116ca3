import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { nameOf } from '@/store/family/selectors';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { Avatar } from './Avatar';

type Props = {
  person: Parameters<typeof nameOf>[0] & { genero?: string | null; parentesco?: string | number | null };
  /** Under the name; the kinship unless told otherwise. */
  details?: string[];
  onPress?: () => void;
  /** Tells that one of several rows can be chosen, and whether it is this one. */
  chosen?: boolean;
  onDelete?: () => void;
  children?: ReactNode;
};

/** A person on a card. The whole card can be pressed, save for the way to delete him. */
export function PersonRow({ person, details, onPress, chosen, onDelete, children }: Props) {
  const name = nameOf(person);
  const lines = details ?? [capitalizeFirstWord(String(person.parentesco ?? ''))].filter(Boolean);
  const choice = chosen !== undefined;
  return (
    <View style={[sharedStyles.shadow, styles.card, chosen && styles.chosen]}>
      {onPress && (
        <Pressable
          role={choice ? 'radio' : 'button'}
          aria-checked={chosen}
          aria-label={[name, ...lines].join(', ')}
          onPress={onPress}
          style={({ pressed }) => [StyleSheet.absoluteFill, styles.touch, pressed && styles.pressed]}
        />
      )}
      <View style={styles.row}>
        <View aria-hidden={!!onPress} style={styles.person}>
          <Avatar person={person} size={44}>
            {chosen && <Drawing name="Check" width={24} height={24} color={Colors.HalboBlanco} />}
          </Avatar>
          <View style={styles.words}>
            <HalboText text={name} textType={HalboTextType.MEDIUM} textStyle={styles.name} />
            {lines.map((line) => (
              <HalboText key={line} text={line} textType={HalboTextType.BOOK} textStyle={styles.line} />
            ))}
          </View>
        </View>
        {onDelete && (
          <Pressable
            role="button"
            aria-label={`Eliminar a ${name}`}
            onPress={onDelete}
            style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
          >
            <Drawing name="EliminarRojo" width={20} height={20} />
          </Pressable>
        )}
        {onPress && !choice && (
          <View style={styles.arrow}>
            <Drawing name="FlechaDerecha" width={20} height={20} color={Colors.HalboCeleste} />
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, minHeight: 72, justifyContent: 'center', padding: 12, borderRadius: rounded },
  chosen: { borderColor: Colors.HalboCeleste },
  touch: { borderRadius: rounded },
  pressed: { backgroundColor: Colors.HalboCelesteClaroBlanco },
  // Lets presses through to the card beneath, but not those on the icon.
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, pointerEvents: 'box-none' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'none' },
  words: { flex: 1, gap: 2 },
  name: { fontSize: 16 },
  line: { fontSize: 13, lineHeight: 18, color: Colors.HalboPlomoTexto },
  icon: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, borderRadius: rounded },
  arrow: { pointerEvents: 'none' },
});
