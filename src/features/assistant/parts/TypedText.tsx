import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { lessMotion } from '@/ui/layers/motion';
import { Txt } from '@/ui/text/Txt';

const stepMs = 50;

/** How long it takes to type a text. */
export const typingMs = (text: string) => (text.length + 1) * stepMs;

type Props = ComponentProps<typeof Txt> & { text: string; delayMs?: number };

/**
 * A text that appears letter by letter. The letters to come are there already, unseen: nothing moves while it is typed,
 * and a screen reader has the whole of it at once.
 */
export function TypedText({ text, delayMs = 0, ...look }: Props) {
  const [typed, setTyped] = useState(() => (lessMotion() ? text.length : 0));
  useEffect(() => {
    if (lessMotion()) return;
    const start = Date.now() + delayMs;
    const timer = setInterval(() => {
      const count = Math.max(0, Math.floor((Date.now() - start) / stepMs));
      setTyped(count);
      if (count >= text.length) clearInterval(timer);
    }, stepMs);
    return () => clearInterval(timer);
  }, [text, delayMs]);
  return (
    <Txt {...look}>
      {text.slice(0, typed)}
      {typed < text.length && <Text style={styles.untyped}>{text.slice(typed)}</Text>}
    </Txt>
  );
}

// Android takes 'transparent', which is the number 0, for no colour at all, and would show the letters.
const styles = StyleSheet.create({ untyped: { color: '#FFFFFF00' } });
