import { useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { HalboInput, type HalboInputProps } from './HalboInput';
import { edit, fill, type Mask } from './mask';

type Props = Omit<HalboInputProps, 'onChangeText'> & {
  mask: Mask;
  onChangeText?: (masked: string, raw: string, shown: string) => void;
  showObfuscatedValue?: boolean;
  obfuscationCharacter?: string;
};

/** An input whose text takes the shape of a mask, such as a card number in groups of four. */
export function HalboInputFormat({
  mask,
  value = '',
  onChangeText,
  showObfuscatedValue = false,
  obfuscationCharacter = '*',
  ...input
}: Props) {
  const cover = showObfuscatedValue ? obfuscationCharacter : undefined;
  // Set after a change in the middle, where the field would otherwise leave the caret at the end.
  const [caret, setCaret] = useState<number>();
  const change = ({ nativeEvent, target }: TextInputChangeEvent) => {
    const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
    const end = selection?.end ?? (target as unknown as { selectionEnd?: number }).selectionEnd ?? text.length;
    const next = edit(mask, value, text, end, cover);
    setCaret(end < text.length ? next.caret : undefined);
    onChangeText?.(next.masked, next.raw, next.shown);
  };
  return (
    <HalboInput
      {...input}
      value={fill(mask, value, cover).shown}
      selection={caret === undefined ? undefined : { start: caret, end: caret }}
      onSelectionChange={() => setCaret(undefined)}
      onChange={change}
      styles={[{ color: Colors.HalboAzul }, input.styles]}
    />
  );
}
