/** @jest-environment ./backend/server/jestEnvironment.js */
import { testBackend } from '@backend/server/testing';
import { somethingWrong } from '@/core/answer';
import { openStore } from '@/store/access';
import { services } from './data/useCases';
import { createPreTransaction } from './handOver';

const backend = testBackend();

test.each([
  ['a refusal under code 200', { success: false, message: 'La promoción se agotó.' }, 'La promoción se agotó.'],
  ['a success without a code', { success: true, data: {} }, somethingWrong],
  [
    "an insurer's objection",
    { success: true, data: { aplicaCondicionesSeguro: true, mensajeValidacion1: 'Pide una *autorización*.' } },
    'Pide una autorización.',
  ],
])('%s opens no payment', async (_, answer, words) => {
  openStore(Object.fromEntries(Object.entries(services).map(([name, make]) => [name, make()])) as never);
  await backend.control('answers', [{ path: 'facturacion/crear_pretransaccion', body: { code: 200, ...answer } }]);
  const purchase = { idPaciente: 1001, codigoConvenio: null, secuenciaAfiliado: null };
  await expect(
    createPreTransaction({ ...purchase, tipoServicio: 'PAQUETE', paquete: { codigoPaquete: 1 } }),
  ).rejects.toThrow(words);
});
