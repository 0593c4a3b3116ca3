/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { today, writeDay } from '@/core/dates';
import { HealthSynchronizationUseCase } from '@/features/health/data/useCases';
import { testBackend } from '../server/testing';
import { iso } from '../world/agenda';

testBackend();
const health = new HealthSynchronizationUseCase();
const eva = '0900000027';
const sender = {
  plataforma: 'android',
  version: '1',
  tipoIdentificacion: 2,
  numeroIdentificacion: eva,
  nombreUsuario: 'Eva',
};

test('an upload and a goal show in the cards, the week and the month', async () => {
  const fecha = `${iso(today())} 09:00:00`;
  // From 04:00 to 11:15 makes the 7h15min expected below.
  const night = { startDate: `${iso(today())}T04:00:00.000Z`, endDate: `${iso(today())}T11:15:00.000Z` };
  const indicadores = [
    { id: 3, valor: 2500, medida: 'S/N', fecha, descripcion: '' },
    { id: 16, valor: [night], medida: 'm', fecha, descripcion: '' },
  ];
  await health.invokeSynchroIndicators({ ...sender, indicadores });
  // Takes the second goal on offer for steps. The cards then show 125 percent for 2500 steps,
  // which makes that goal 2000.
  await health.invokeSpecificGoal(eva, dataOf(await health.invokeIndicatorsGoals(3))[1]!.id!);

  expect(dataOf(await health.invokeIndicators(eva))).toMatchObject([
    { nombre: 'Pasos', valorTotal: '2500', porcentajeMeta: 125, offline: false },
    { nombre: 'Sueño', valorTotal: '7h15min', meta: null },
  ]);
  const day = writeDay(today());
  const week = dataOf(await health.invokeWeeklyIndicators(3, eva, day));
  expect(week).toMatchObject({ valorTotal: '2500', totalDias: 7, diasMetasCumplidas: 1 });
  // The week starts on Monday, while `day()` counts from Sunday as 0: Monday gives (1 + 6) % 7 = 0
  // and Sunday gives 6.
  expect(week.valores[(today().day() + 6) % 7]).toMatchObject({ fecha: day, valorNumerico: 2500 });
  // One night was uploaded, so the month's value equals that night, though its days are those of
  // the whole calendar month.
  expect(dataOf(await health.invokeMonthlyIndicators(16, eva, day))).toMatchObject({
    valorTotal: '7h15min',
    totalDias: today().daysInMonth(),
  });
  expect(dataOf(await health.invokeSynchroLastIndicators(eva)).fechaUltimaSync).toContain(day);
});

// Both tokens are made up and were not issued by the broker in this world, so the upload must fail
// with the message about Garmin.
test('tokens that the broker has not given link nothing', async () => {
  await expect(
    health.invokeSynchroIndicatorsGarmin({ ...sender, userAccessToken: 'a', userAccessTokenSecret: 'b' }),
  ).rejects.toThrow('Garmin no reconoce');
});
