/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { IntelligentSchedulingUseCase } from '@/features/assistant/data/useCases';
import { testBackend } from '../server/testing';

const { ask } = testBackend();
const assistant = new IntelligentSchedulingUseCase();
const ana = '0900000001';
const suggested = async (codigoEspecialidad: number, aplicaOnline = 'S') =>
  dataOf(await assistant.invokeSuggestedAvailability({ idPaciente: 1001, codigoEspecialidad, aplicaOnline }));

test('relatives say whether the assistant may guide them', async () => {
  const relatives = dataOf(await assistant.invokeRelatives({ codigoUsuario: ana, incluyeUsuarioSesion: 'S' }));
  expect(relatives.map((one) => one.aplicaFlujoIA)).toEqual(['S', 'S', 'N']);
});

test('a suggested hour can be reserved, and is not suggested again', async () => {
  const [first] = await suggested(1);
  expect(first).toMatchObject({ esOnline: 'N', esMedicoAnterior: 'S' });
  const body = { numeroIdentificacion: ana, codigoEspecialidad: 1, esOnline: 'N', idIntervalos: first?.idIntervalo };
  expect((await ask('POST', 'agenda/reservar', body)).success).toBe(true);
  expect((await suggested(1)).map((one) => one.idIntervalo)).not.toContain(first?.idIntervalo);
});

test.each([
  ['both modalities', 1, 'S', 'NS'],
  ['in person when so asked', 1, 'N', 'N'],
  ['a specialty that is only virtual', 5, 'S', 'S'],
])('suggests %s', async (_, specialty, online, modalities) => {
  expect([...new Set((await suggested(specialty, online)).map((one) => one.esOnline))].join('')).toBe(modalities);
});
