import { type StyleProp, Text, type TextStyle } from 'react-native';
import { starred } from '@/core/texts';
import { Fonts } from '@/ui/theme/fonts';
import { TextTypeStyles } from './HalboText';

type Style = StyleProp<TextStyle>;
type Words = string | null | undefined;

const draw = (text: Words, base: Style, strong: (words: string) => Style) =>
  text == null ? null : (
    <Text allowFontScaling={false} style={base}>
      {starred(text).map((piece, place) =>
        piece.strong ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence have no other identity
          <Text key={place} allowFontScaling={false} style={strong(piece.text.trim())}>
            {piece.text}
          </Text>
        ) : (
          piece.text
        ),
      )}
    </Text>
  );

/** A text of the servers, whose parts between asterisks stand out. */
export const getBoldText = (text: Words, base: Style, bold: Style) =>
  draw(text, [TextTypeStyles.book, base], () => bold);

/** The same with a style for each starred part, found under its words. */
export const getStyledText = (text: Words, base: Style, styles: Record<string, Style>) =>
  draw(text, [TextTypeStyles.book, base], (words) => styles[words]);

/** The pieces for inside a text of the caller's, the starred ones in the stronger weight. */
export const getsubtitleConfig = (text: Words) => draw(text, undefined, () => ({ fontFamily: Fonts.MEDIUM }));
