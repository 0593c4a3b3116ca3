/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { DeliveryUseCase } from '@/features/delivery/data/useCases';
import { testBackend } from '../server/testing';

const { at } = testBackend();
const delivery = new DeliveryUseCase();
const arrived = async () => (await fetch(`${at().address}/_control/requests`)).json();

const pharmacy = {
  tipoIdentificacionPaciente: 2,
  identificacionPaciente: '0900000001',
  nombrePaciente: 'Ana Ruiz',
  direccion: 'Calle 1',
  mail: 'ana@example.com',
  telefono: '0990000001',
  origenInvocacion: 'APP',
};
const laboratory = {
  ...pharmacy,
  mail: '',
  referencia: null,
  codigoCiudad: 901,
  latitud: 0,
  longitud: -79.9,
  esDomicilio: true,
};

test('a laboratory request goes as a form without the channel', async () => {
  dataOf(await delivery.invokeDeliveryLaboratory(laboratory));
  const [{ query, headers, body }] = await arrived();
  expect(query).toEqual({});
  expect(headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
  expect(body).toMatchObject({ mail: '', referencia: '', latitud: '0', esDomicilio: 'true' });
});

test('a request that lacks something is not sent', async () => {
  await expect(delivery.invokeDeliveryPharmacy({ ...pharmacy, mail: '' })).rejects.toThrow('correo electrónico');
  await expect(delivery.invokeDeliveryLaboratory({ ...laboratory, latitud: Number.NaN })).rejects.toThrow(
    'faltan datos',
  );
  expect(await arrived()).toEqual([]);
});

test('the pharmacy refuses the same request twice, under the status 200', async () => {
  expect(await delivery.invokeDeliveryPharmacy(pharmacy)).toMatchObject({ code: 200, success: true });
  expect(await delivery.invokeDeliveryPharmacy(pharmacy)).toMatchObject({ code: 400, success: false });
});

test('the preparation names only the exams that need one', async () => {
  const exams = async (code: number) =>
    dataOf(await delivery.invokeDeliveryPreviousPreparation(code))?.map(({ examenes }) => examenes);
  expect(await exams(601)).toEqual(['GLUCOSA EN AYUNAS', 'PERFIL LIPÍDICO']);
  expect(await exams(602)).toEqual([]);
});
