/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { today, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import type { GetUpcomingAppointmentsParams } from '@/features/appointments/data/records';
import { MyAppointmentsUseCase } from '@/features/appointments/data/useCases';
import { testBackend } from '../server/testing';

const { at, control } = testBackend();
const service = new MyAppointmentsUseCase();
const [ana, luis, eva] = ['0900000001', '0900000019', '0900000027'];
const ahead = (days: number) => writeDay(today().add(days, 'day'));

const upcoming = async (more: Partial<GetUpcomingAppointmentsParams> = {}) =>
  dataOf(
    await service.invokeGetUpcomingAppointments({
      codigoUsuario: ana,
      tipoIdentificacion: 2,
      numeroIdentificacion: null,
      numeroPaciente: 1001,
      codigoEmpresa: 1,
      desde: '',
      hasta: '',
      adicionaSolicitudes: 'S',
      soloUsuarioSesion: null,
      plataforma: 'WEB',
      version: '',
      aplicaNuevoControl: true,
      codigoRastreo: null,
      ...more,
    }),
  ) ?? [];
const history = async (numeroIdentificacion: string, fechaInicio = '') => {
  const rest = { tipoIdentificacion: 2, fechaFin: '', plataforma: 'WEB', version: '1', codigoRastreo: null };
  return dataOf(await service.invokeGetAppointmentsHistory({ numeroIdentificacion, fechaInicio, ...rest })) ?? [];
};

test('the upcoming list leaves out null keys, keeps empty dates and carries the installed version', async () => {
  Constant.appVersion = '3.1.0';
  await upcoming();
  const [{ query }] = await (await fetch(`${at().address}/_control/requests`)).json();
  expect(new URLSearchParams(query).toString()).toBe(
    `codigoUsuario=${ana}&tipoIdentificacion=2&numeroPaciente=1001&codigoEmpresa=1&desde=&hasta=&adicionaSolicitudes=S&plataforma=WEB&version=3.1.0&aplicaNuevoControl=true&canalOrigen=APP_QTA`,
  );
});

test('appointments and home visits stand in one list, by patient and dates', async () => {
  expect(await upcoming({ desde: ahead(10), hasta: ahead(10) })).toContainEqual(
    expect.objectContaining({ idCita: null, codigoSolicitud: '601', estaPagada: 'N' }),
  );
  const his = await upcoming({ numeroIdentificacion: luis });
  expect(new Set(his.map((one) => one.nombrePaciente))).toEqual(new Set(['Luis Paz Ruiz']));
  expect(await upcoming({ codigoUsuario: eva })).toEqual([]);
});

test('fields are converted, and a list with an unreadable record is a failure instead of an empty list', async () => {
  const answer = (record: object) =>
    control('answers', [
      { path: '/digitales/v1/agenda/citasVigentes', body: { code: 200, success: true, data: [record] } },
    ]);
  await answer({ idCita: 725, secuenciaTransaccion: '77', pagado: true });
  expect(await upcoming()).toMatchObject([{ idCita: '725', secuenciaTransaccion: 77, pagado: 'true', dia: null }]);
  await answer({ secuenciaTransaccion: '' });
  await expect(upcoming()).rejects.toThrow('Opps');
});

test('a cancelled appointment is gone, and cancelling it again is refused', async () => {
  dataOf(await service.invokeDeleteAppointment(502, null));
  expect((await upcoming()).map((one) => one.idCita)).not.toContain('502');
  await expect(service.invokeDeleteAppointment(502, null)).rejects.toThrow('Esta cita ya no existe.');
});

test('a paid appointment becomes virtual, unless its insurer objects', async () => {
  const { idTeleconsulta } = dataOf(await service.invokePostChangeOfAppointmentModality(504, null))!;
  expect(await upcoming()).toContainEqual(expect.objectContaining({ idCita: '504', idTeleconsulta }));
  await expect(service.invokePostChangeOfAppointmentModality(508, null)).rejects.toThrow('Tu seguro no cubre');
});

test('only an attended appointment has documents', async () => {
  const past = await history(ana);
  expect(past.find((one) => one.codigoReserva === 492)).toMatchObject({ secuenciaAtencion: null });
  expect(dataOf(await service.invokeGetFilesDocumentsData(501))).toHaveLength(4);
  await expect(service.invokeGetFilesDocumentsData(492)).rejects.toThrow('No encontramos esta atención.');
  expect((await history(ana, ahead(-45))).map((one) => one.codigoReserva)).not.toContain(490);
  expect(await history(eva)).toEqual([]);
});

test('an unpaid dental session lists what is still to buy', async () => {
  const session = { idPaciente: 1001, secuenciaPlanTto: 51, numeroSesion: 2, codigoReserva: 505 };
  const details = dataOf(await service.invokeGetConsultSessionDetails(session));
  expect(details?.detallesPrestacion?.map((one) => one.esPagado)).toEqual(['S', 'N', 'N']);
});
