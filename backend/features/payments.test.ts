/** @jest-environment node */
import { dataOf } from '@/core/answer';
import { Constant } from '@/core/settings';
import * as calls from '@/features/payments/data/calls';
import { getTokenCard, getTokenSuscribeCard } from '@/features/payments/data/kushki';
import type { NuveiCard, VirtualTransactionBody } from '@/features/payments/data/records';
import { getReservationDetail, getReservationPicture } from '@/features/payments/data/reservation';
import { PaymentUseCase } from '@/features/payments/data/useCases';
import { testBackend } from '../server/testing';

const backend = testBackend();
const payments = new PaymentUseCase();
const [ana, eva] = ['0900000001', '0900000027'];
const unpaid = 502;
beforeAll(() => {
  Constant.baseURIKushki = `${backend.at().address}/outside/kushki/`;
});

const preTransaction = async () =>
  dataOf(
    await calls.createPreTransactionBilling({
      idPaciente: 1001,
      tipoServicio: 'CITA',
      codigoConvenio: '',
      secuenciaAfiliado: 0,
      listaCitas: [{ codigoReserva: unpaid }],
    }),
  )!.codigoPreTransaccion!;

const start = async (tipoBoton = 'NUVEI', user = ana) => {
  const idPreTransaccion = await preTransaction();
  const invoice = {
    codigoUsuario: user,
    numeroIdentificacion: user,
    nombreFactura: 'A',
    emailFactura: 'a@b.ec',
    tipoBoton,
  };
  const transaction = dataOf(
    await calls.createTransactionBilling({ ...(invoice as VirtualTransactionBody), idPreTransaccion }),
  )!;
  const payer = {
    tipoIdentificacion: 2,
    numeroIdentificacion: user,
    codigoTransaccion: transaction.codigoTransaccion!,
  };
  return {
    ...transaction,
    idPreTransaccion,
    addCard: async (number: string) => {
      const body = JSON.stringify({ ...transaction, user, email: 'a@b.ec', card: { number } });
      return (await fetch(`${backend.at().address}/outside/nuvei/v2/card/add`, { method: 'POST', body })).json();
    },
    nuvei: async (datosTarjetaSuscrita: NuveiCard | null, tokenNuvei?: string | null) =>
      dataOf(await calls.registrePayBillingNuvei(idPreTransaccion, { ...payer, datosTarjetaSuscrita, tokenNuvei }))!,
    kushki: (cardToken: string | null) =>
      calls.registrePayBilling(idPreTransaccion, {
        ...payer,
        cardToken,
        suscripcionToken: null,
        nombreTarjetahabiente: 'A',
        emailTarjetahabiente: 'a@b.ec',
        codigoSuscripcionTarjeta: null,
        codigoSeguridad: '737',
      }),
    verify: async (valorOTP: string, datosTarjetaSuscrita: NuveiCard | null = null) =>
      dataOf(await payments.invokePostVerifyCard({ ...payer, virusu: user, valorOTP, datosTarjetaSuscrita }))!,
  };
};

const cardsOf = async (user: string) => dataOf(await payments.invokeGetCards(user))!;
const savedToken = async (digits: string) =>
  (await cardsOf(ana)).find((one) => one.cuatroUltimosDigitos === digits)!.tokenNuvei;
const isPaid = async () => {
  const { data } = await backend.ask('GET', `agenda/citasVigentes?codigoUsuario=${ana}`);
  return data.find((one: { idCita: string }) => Number(one.idCita) === unpaid).estaPagada === 'S';
};

test('a new card pays the appointment everywhere, is saved, and nothing can be paid a second time', async () => {
  const [first, second] = [await start('NUVEI', eva), await start()];
  const { card } = await first.addCard('4111111111080001');
  expect((await first.nuvei(card)).estado).toBe('APPROVED');
  expect(await isPaid()).toBe(true);
  expect(await cardsOf(eva)).toMatchObject([{ marca: 'VISA', cuatroUltimosDigitos: '0001' }]);

  await expect(first.nuvei(card)).rejects.toThrow('Este pago ya fue registrado');
  await expect(second.nuvei(null, await savedToken('0004'))).rejects.toThrow('Esta cita ya está pagada');
  await expect(preTransaction()).rejects.toThrow('Esta cita ya está pagada');
});

test("a released hour is not charged, nor is somebody else's card", async () => {
  const token = await savedToken('0004');
  await expect((await start('NUVEI', eva)).nuvei(null, token)).rejects.toThrow('No encontramos esta tarjeta');
  const payment = await start();
  await calls.releaseReservation(unpaid);
  await expect(payment.nuvei(null, token)).rejects.toThrow('Esta cita ya no existe');
});

test.each([
  ['123456', 'APPROVED', true],
  ['000000', 'PENDING', false],
  ['111111', 'REJECTED', false],
])('the code %s leaves a pending payment %s', async (code, estado, paid) => {
  const payment = await start();
  expect((await payment.nuvei(null, await savedToken('0003'))).estado).toBe('PENDING');
  expect((await payment.verify(code)).estado).toBe(estado);
  expect(await isPaid()).toBe(paid);
});

test('verifying a new card charges nothing until its token is sent', async () => {
  const payment = await start();
  const { card } = await payment.addCard('4111111111060003');
  const { tokenNuvei } = await payment.verify('123456', card);
  expect(await isPaid()).toBe(false);
  expect((await payment.nuvei(null, tokenNuvei)).estado).toBe('APPROVED');
});

test("Kushki's token pays only the amount of the invoice, and no card data are recorded", async () => {
  const payment = await start('KUSHKI');
  const { totales } = dataOf(await payments.invokeGetBillingData({ ...payment, virusu: ana }))!;
  const card = { name: 'A', number: '4111111111080001', expiryMonth: '12', expiryYear: '40', cvv: '737' };
  const tokenFor = async (totalAmount: number) => (await getTokenCard({ card, totalAmount, currency: 'USD' })).token;

  await expect(payment.kushki(await tokenFor(1))).rejects.toThrow('Ingresa tu tarjeta de nuevo');
  await payment.kushki(await tokenFor(totales!.total!));
  expect(await isPaid()).toBe(true);

  const recorded = await (await fetch(`${backend.at().address}/_control/requests`)).text();
  expect(recorded).not.toMatch(/4111111111080001|"737"|private-merchant-id/);
});

test('a subscription token is given for a good card only, and pays no invoice', async () => {
  const card = { name: 'A', expiryMonth: '12', expiryYear: '40', cvv: '737' };
  const ask = (number: string) => getTokenSuscribeCard({ card: { ...card, number }, totalAmount: 10, currency: 'USD' });
  expect(await ask('4111111111070002')).toMatchObject({ token: null, message: 'Tu banco rechazó la tarjeta.' });
  const { token } = await ask('4111111111080001');
  await expect((await start('KUSHKI')).kushki(token)).rejects.toThrow('Ingresa tu tarjeta de nuevo');
});

test.each([
  ['PlaceToPay', async () => (await start('PTP')).linkPagoPTP],
  ['a payment link', async () => (await calls.getPaymentLink(unpaid, 'L', ''))?.linkPago?.kushki],
])('the page of %s takes the payment once', async (_, link) => {
  const address = (await link())!;
  const pay = async (number: string) => (await fetch(address, { method: 'POST', body: `number=${number}` })).text();
  expect(await (await fetch(address)).text()).toContain('$10.00');
  expect(await pay('4111111111070002')).toContain('Tu banco rechazó la tarjeta');
  expect(await isPaid()).toBe(false);
  expect(await pay('4111+1111+1108+0001')).toContain('Pago aprobado');
  expect(await isPaid()).toBe(true);
  expect(await pay('4111111111080001')).not.toContain('Pago aprobado');
});

test('a reservation is told in local time, with a picture that is a JPG', async () => {
  const { datosReserva } = await getReservationDetail(unpaid, '');
  expect(datosReserva).toMatchObject({ hora: '10:00', fechaUtc: expect.stringMatching(/T10:00:00.000Z$/) });
  expect(await getReservationPicture(unpaid)).toMatch(/^data:image\/jpeg;base64,\/9j\//);
});
