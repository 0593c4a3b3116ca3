/** @jest-environment node */
import { dataOf, somethingWrong } from '@/core/answer';
import { ConfigurationsUseCase } from '@/core/configuration';
import { today, writeDay } from '@/core/dates';
import { getPoliticsUser, setPoliticsUser } from '@/features/account/data/policy';
import { KYUUseCase } from '@/features/priority/data/useCases';
import { MedicalRecordUseCase, ResultExamsUseCase } from '@/features/results/data/useCases';
import { testBackend } from '../server/testing';

const backend = testBackend();
const [ana, luis, leo, sara] = ['0900000001', '0900000019', '0900000043', '0900000050'];
const exams = new ResultExamsUseCase();
const record = new MedicalRecordUseCase();
const own = {
  codigoUsuario: ana,
  numeroIdentificacion: ana,
  tipoIdentificacion: 2,
  desde: '',
  hasta: '',
  tipoServicio: 'LAB',
};
const answer = (path: string, body: object) => backend.control('answers', [{ path, status: 200, body }]);
const ok = (data: unknown) => ({ code: 200, success: true, message: 'OK', data });

afterEach(() => jest.restoreAllMocks());
const lastAddress = async (call: () => Promise<unknown>) => {
  const sent = jest.spyOn(globalThis, 'fetch');
  await call();
  return String(sent.mock.lastCall?.[0]).split('/v1/')[1];
};

test.each([
  [{}, true, 4],
  [{ tipoServicio: 'PROC,IMG' }, true, 2],
  [{ desde: writeDay(today().subtract(29, 'day')), hasta: writeDay(today().subtract(7, 'day')) }, true, 2],
  [{ numeroIdentificacion: luis }, true, 1],
  [{ numeroIdentificacion: sara }, false, 0],
])('the results for %o', async (change, permitted, count) => {
  const { tienePermisoAdmin, items } = dataOf(await exams.invokeResultExams({ ...own, ...change }));
  expect([tienePermisoAdmin, items.length]).toEqual([permitted, count]);
});

test.each([
  [
    () => exams.invokeResultExams({ ...own, desde: '01/02/2024', tipoServicio: 'PROC,IMG' }),
    `examenes/resultadosPorTipo?codigoUsuario=${ana}&numeroIdentificacion=${ana}&tipoIdentificacion=2&desde=01%2F02%2F2024&hasta=&tipoServicio=PROC,IMG`,
  ],
  [() => exams.invokeDetailExam(null, 8105), 'examenes/detalleexamen?codigoOrdenApoyo=8105'],
  [
    () =>
      new ConfigurationsUseCase().invokeGetConfigurations({
        codigoFlujoProceso: 5,
        codigoPantalla: 1,
        tipoFiltro: '',
        valorFiltro: null,
      }),
    'configuraciones?codigoFlujoProceso=5&codigoPantalla=1&tipoFiltro=',
  ],
])('request %# is written as the servers expect', async (call, address) => {
  expect(await lastAddress(call)).toBe(`${address}&canalOrigen=APP_QTA`);
});

test('a missing picture or second surname hides nobody', async () => {
  await answer(
    'hc/especialidades',
    ok([{ codigoEspecialidad: '1', nombre: 'CARDIOLOGÍA', imagen: null, esOnline: 'N' }]),
  );
  await answer(
    'hc/doctores',
    ok([{ codigoMedico: 1, codigoEspecialidad: 1, nombreEspecialidad: 'C', primerNombre: 'A', primerApellido: 'B' }]),
  );
  expect(dataOf(await record.invokeSpecialityMedicalRecord(own))).toHaveLength(1);
  expect(dataOf(await record.invokeDoctorsMedicalRecord(own))).toHaveLength(1);
});

test('an incomplete request for the record is not sent', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  await expect(record.invokeSolicitudeMedicalRecord({ motivo: '' } as never)).rejects.toThrow(/todos los campos/);
  expect(sent).not.toHaveBeenCalled();
});

test('the list of admissions needs no verdict, but it needs its data', async () => {
  await answer('agenda/reservas/ingresos', { data: [{ codigoReserva: '7', latitud: -2.1 }] });
  expect(dataOf(await new KYUUseCase().invokeKYU(1001))).toMatchObject([{ codigoReserva: 7, latitud: '-2.1' }]);
  await answer('agenda/reservas/ingresos', {});
  await expect(new KYUUseCase().invokeKYU(1001)).rejects.toThrow(somethingWrong);
});

test('the policy stays accepted once its current version is', async () => {
  const policy = await getPoliticsUser(leo);
  expect(policy?.isPoliticasAceptadas).toBe(false);
  await setPoliticsUser(leo, policy);
  expect((await getPoliticsUser(leo))?.isPoliticasAceptadas).toBe(true);
});
