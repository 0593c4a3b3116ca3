import { crc32, deflateSync } from 'node:zlib';

type Shape = (x: number, y: number) => boolean;

/** What each kind of picture shows, from -1 to 1 both ways, y downwards. */
const shapes: Record<string, Shape> = {
  doctor: (x, y) => Math.hypot(x, y + 0.2) < 0.36 || Math.hypot(x, y - 1.1) < 0.8,
  especialidad: (x, y) => Math.min(Math.abs(x), Math.abs(y)) < 0.2 && Math.max(Math.abs(x), Math.abs(y)) < 0.6,
  centro: (x, y) => Math.abs(x) < 0.5 && y > -0.6 && !(Math.abs((x * 4) % 1) > 0.6 && Math.abs((y * 4) % 1) > 0.5),
  seguro: (x, y) => Math.abs(y) < 0.65 && Math.abs(x) < 0.55 - Math.max(0, y) * 0.7,
  tour: (x, y) => Math.abs(x) < 0.45 && Math.abs(y) < 0.75,
};
const colours = ['0B6E99', '2E7D5B', '8A4FBE', 'B5562B', 'A23B6A', '3D5AA8'];

const size = 240;
const chunk = (type: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(type), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
};

/** Phones show bitmaps only, so "doctor-101" and its like are painted here: white on a colour of their own. */
export const bitmap = (name: string) => {
  const [kind = '', number] = name.split('-');
  const shape = shapes[kind];
  if (!shape) return null;
  const header = Buffer.from([0, 0, 0, size, 0, 0, 0, size, 8, 3, 0, 0, 0]);
  const palette = Buffer.from(`${colours[Number(number) % colours.length]}FFFFFF`, 'hex');
  const at = (place: number) => (place * 2) / size - 1;
  // Each row begins with the number of its filter, here none.
  const rows = Array.from({ length: size }, (_, y) => [
    0,
    ...Array.from({ length: size }, (_, x) => Number(shape(at(x), at(y)))),
  ]);
  return Buffer.concat([
    Buffer.from('89504E470D0A1A0A', 'hex'),
    chunk('IHDR', header),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};

const lines: Record<string, string> = {
  actualizar: 'M90 20h120v260H90zM150 100v90M115 155l35 35 35-35',
  salir: 'M180 40H70v220h110M130 150h130M220 110l40 40-40 40',
  cita: 'M50 70h200v190H50zM50 120h200M100 40v50M200 40v50M110 190l30 30 55-60',
  centro: 'M70 270V60h160v210M40 270h220M150 95v60M120 125h60M130 270v-60h40v60',
  reloj: 'M150 40a110 110 0 1 0 .1 0M150 85v70l45 30',
};
export const drawing = (name: string) =>
  lines[name] &&
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 300" fill="none" stroke="#0B6E99" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"><path d="${lines[name]}"/></svg>`;
