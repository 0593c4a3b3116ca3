import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { nameOf } from '@/store/family/selectors';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded } from '@/ui/theme/styles';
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
  const content = (
    <>
      <Avatar person={person} size={44}>
        {chosen && <Drawing name="Check" width={24} height={24} color={Colors.HalboBlanco} />}
      </Avatar>
      <View style={[styles.words, !!onDelete && styles.besideDelete]}>
        <HalboText text={name} textType={HalboTextType.MEDIUM} textStyle={styles.name} />
        {lines.map((line) => (
          <HalboText key={line} text={line} textType={HalboTextType.BOOK} textStyle={styles.line} />
        ))}
      </View>
      {onPress && !choice && <Drawing name="FlechaDerecha" width={20} height={20} color={Colors.HalboCeleste} />}
    </>
  );
  return (
    <Card selected={chosen} style={styles.card}>
      {onPress ? (
        <Pressable
          role={choice ? 'radio' : 'button'}
          aria-checked={chosen}
          aria-label={[name, ...lines].join(', ')}
          onPress={onPress}
          style={({ pressed }) => [styles.person, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.person}>{content}</View>
      )}
      {onDelete && (
        <Pressable
          role="button"
          aria-label={`Eliminar a ${name}`}
          onPress={onDelete}
          style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
        >
          <Drawing name="EliminarRojo" width={20} height={20} />
        </Pressable>
      )}
      {children && <View style={styles.more}>{children}</View>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  pressed: { backgroundColor: Colors.HalboCelesteClaroBlanco },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 70, padding: 12, borderRadius: rounded },
  words: { flex: 1, gap: 2 },
  besideDelete: { marginRight: 36 },
  // Over the card, left of its arrow.
  delete: {
    position: 'absolute',
    top: 0,
    right: 36,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
  },
  name: { fontSize: 16 },
  line: { fontSize: 14, lineHeight: 18, color: Colors.HalboPlomoTexto },
  more: { paddingHorizontal: 12, paddingBottom: 12 },
});
