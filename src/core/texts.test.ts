import {
  capitalizeFirstLetterOnly,
  capitalizeFirstWord,
  capitalizeWordsWithDash,
  cutText,
  formatDoctorName,
  fullPatientName,
  nameContains,
  starred,
  TextFormat,
  upperCaseWord,
} from './texts';

test.each([
  [capitalizeFirstWord('MEDICINA+GENERAL'), 'Medicina General'],
  [capitalizeFirstWord('ÁNGEL  DE  LA  TORRE'), 'Ángel De  La  Torre'],
  [capitalizeFirstWord('¿QUÉ?'), '¿Qué?'],
  [capitalizeFirstWord('50%+DESCUENTO'), '50%+descuento'],
  [capitalizeFirstWord(null), ''],
  [upperCaseWord(' tarjeta+visa%20oro '), 'TARJETA VISA ORO'],
  [capitalizeFirstLetterOnly('aNA  ruiz'), 'Ana  Ruiz'],
  [capitalizeFirstLetterOnly(7), 7],
  [capitalizeWordsWithDash('QUITO - SUR  norte-ESTE'), 'Quito - Sur  Norte-Este'],
  [TextFormat('DR. J.R. b12x TORRE-médica'), 'Dr. J.R. B12x Torre-Médica'],
  [fullPatientName('', 'Ana', '', 'Ruiz'), ' Ana Ruiz'],
  [fullPatientName('Ana', 'María', null, 'Ruiz'), 'Ana María Ruiz'],
  [formatDoctorName(' PEREZ GOMEZ  JUAN CARLOS'), 'Juan Carlos Perez Gomez'],
  [formatDoctorName('LOOR MARIO JOSE'), 'Mario Jose Loor'],
  [formatDoctorName('ana ruiz'), 'Ana Ruiz'],
  [formatDoctorName(null), ''],
  [nameContains('CARDIOLOGIA', 'cardiología '), true],
  [cutText('uno dos tres cuatro cinco seis'), 'uno dos tres cuatro cinco seis'],
  [cutText('a'.repeat(27)), `${'a'.repeat(26)}...`],
])('%j', (written, expected) => {
  expect(written).toBe(expected);
});

test('starred parts end with their line, and a lone asterisk stays', () => {
  expect(starred('*Hola* Ana, 2 * 3\nes 6*')).toEqual([
    { text: '', strong: false },
    { text: 'Hola', strong: true },
    { text: ' Ana, 2 * 3\nes 6*', strong: false },
  ]);
  expect(starred(null)).toEqual([]);
});
