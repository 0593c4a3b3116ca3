/** One rounded face in three weights; `loadFonts` brings the files under these names. */
export const Fonts = {
  BOOK: 'GothamRoundedBook_21018',
  MEDIUM: 'GothamRoundedMedium_21022',
  LIGHT: 'GothamRoundedLight_21020',
} as const;

export type Font = 'book' | 'medium' | 'light';

export const getFont = (font?: string) =>
  font === 'book' ? Fonts.BOOK : font === 'medium' ? Fonts.MEDIUM : Fonts.LIGHT;
