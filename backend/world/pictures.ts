import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// The files are drawn by scripts/pictures.
const folder = join(__dirname, '../pictures');
const files = readdirSync(folder).sort();

/** "doctor-101.png" and its like. A number without a picture of its own borrows one of the same kind. */
const fileOf = (name: string) => {
  if (files.includes(name)) return name;
  const [, kind, number] = /^([a-z]+-)(\d+)\.png$/.exec(name) ?? [];
  const alike = kind ? files.filter((file) => file.startsWith(kind)) : [];
  return alike[Number(number) % alike.length];
};

export const picture = (name: string) => {
  const file = fileOf(name);
  if (!file) return null;
  return {
    bytes: new Uint8Array(readFileSync(join(folder, file))),
    type: file.endsWith('.svg') ? 'image/svg+xml' : 'image/png',
  };
};

/** The app's own type, for the words on pages and pictures. */
export const font = (weight: 400 | 700) =>
  readFileSync(join(__dirname, `../../node_modules/@fontsource/nunito/files/nunito-latin-${weight}-normal.woff2`));
