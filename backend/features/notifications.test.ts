/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { readDay, today } from '@/core/dates';
import { getInbox, getPromotionOfQueue, getUnread, markRead } from '@/features/notifications/data/calls';
import { testBackend } from '../server/testing';

const { ask } = testBackend();
const [ana, eva] = ['0900000001', '0900000027'];
const inbox = async (codigoUsuario = ana) => dataOf(await getInbox({ codigoUsuario })) ?? [];
const unread = async () => dataOf(await getUnread({ codigoUsuario: ana }))?.cantidadNotificaciones;

test('the inbox has all eight categories, and the count follows what is read', async () => {
  const all = await inbox();
  expect(new Set(all.map((one) => one.categoria)).size).toBe(8);
  // Three of Ana's seeded entries start unread, the first of the list among them, so marking that
  // one leaves two.
  expect(await unread()).toBe(3);
  dataOf(await markRead(null, { codigoNotificacion: all[0]!.codigoNotificacion }));
  expect(await unread()).toBe(2);
  expect(await inbox(eva)).toEqual([]);
});

test('a pending payment follows its appointment', async () => {
  // Reads the inbox anew on each call, because the payment data is worked out from the appointment
  // at that moment.
  const data = async () => (await inbox())[0]!.datosNotificacion!;
  expect(readDay((await data()).fechaReserva)?.diff(today(), 'day')).toBe(7);
  // Once the reservation is gone the notification itself stays, but its data says that it can't be
  // paid.
  await ask('PUT', 'agenda/eliminarReserva?codigoReserva=502');
  expect((await data()).habilitado).toBe('N');
});

test("a promotion applies only to its treatment's patient", async () => {
  const promotion = async (virusu: string) => dataOf(await getPromotionOfQueue({ valorFiltro: 2, virusu }));
  // Queue 2 leads to treatment 703, which is Ana's. Eva asks for the same queue and gets a normal
  // answer saying that it doesn't apply.
  expect(await promotion(ana)).toMatchObject({ aplicaPromocion: true, esParticular: true, codigoTratamiento: 703 });
  expect(await promotion(eva)).toMatchObject({ aplicaPromocion: false });
});
