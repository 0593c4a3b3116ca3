import { Fonts } from './fonts';

const files = {
  [Fonts.BOOK]: require('@fontsource/nunito/files/nunito-latin-400-normal.woff2'),
  [Fonts.MEDIUM]: require('@fontsource/nunito/files/nunito-latin-700-normal.woff2'),
  [Fonts.LIGHT]: require('@fontsource/nunito/files/nunito-latin-300-normal.woff2'),
};

/** Settles once texts can be drawn; without the files a face of the device stands in under the same names. */
export const loadFonts = async () => {
  const faces = Object.entries(files).map(([family, file]) => {
    const face = new FontFace(family, `url(${file}) format("woff2"), local("Arial"), local("Roboto")`);
    document.fonts.add(face);
    return face.load();
  });
  await Promise.allSettled(faces);
};
