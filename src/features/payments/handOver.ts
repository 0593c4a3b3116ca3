import { dataOf, RequestError, somethingWrong } from '@/core/answer';
import { loadCode } from '@/core/loadCode';
import { Constant } from '@/core/settings';
import { navigation, startAgainAt } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { saveCodigoPreTransaccion } from '@/store/packages/actions';
import {
  type DataPacient,
  initiatePaymentFlow,
  postCreatePreTransaction,
  saveCodigoReserva,
  saveDataBilling,
  saveDataTransaction,
  saveDetailsOrders,
  saveIsExternalOrder,
  saveReservationCodes,
  saveSuccessData,
} from '@/store/payments/actions';
import { billOpened, subjectOf } from '@/store/payments/charges';
import { request } from '@/store/request';
import type { LaboratoryOrder, PreTransactionBody, ReserveType, SuccessData } from './data/records';

// Every seller's screen carries this file, and the billing schemas only matter once somebody pays.
const createDirectly = async (body: PreTransactionBody) =>
  (await loadCode(import('./data/calls'))).createPreTransactionBilling(body);

const subjectsOf = (body: PreTransactionBody) => {
  if (body.tipoServicio === 'CITA') return body.listaCitas.flatMap((one) => subjectOf.reservation(one.codigoReserva));
  if (body.tipoServicio === 'PAQUETE') return subjectOf.package(body.paquete.codigoPaquete, body.idPaciente);
  const lines: { numeroOrden?: number; lineaDetalle?: number }[] =
    body.tipoServicio === 'ORDEN' ? body.listaOrdenes : [];
  return [
    ...subjectOf.request(body.codigoSolicitud),
    ...lines.flatMap((one) => subjectOf.line(one.numeroOrden, one.lineaDetalle)),
  ];
};

/**
 * Has the backend price what is sold. Without `direct` the request goes through the store. An insurer that stops the
 * purchase is a failure with its words, unless the seller `showsInsurer` himself: the code is then 0.
 */
export const createPreTransaction = async (body: PreTransactionBody, { direct = false, showsInsurer = false } = {}) => {
  const params = {
    plataforma: Constant.platform.toUpperCase(),
    version: Constant.appVersion,
    aplicaNuevoControl: true,
  };
  const data = dataOf(await (direct ? createDirectly(body) : request(postCreatePreTransaction(params, body))));
  if (!data || !(data.codigoPreTransaccion || (showsInsurer && data.aplicaCondicionesSeguro)))
    throw new RequestError(data?.mensajeValidacion1?.replaceAll('*', '') || somethingWrong);
  const codigoPreTransaccion = data.codigoPreTransaccion ?? 0;
  reduxState.dispatch(billOpened(codigoPreTransaccion, subjectsOf(body)));
  return { ...data, codigoPreTransaccion };
};

type Checkout = {
  codigoPreTransaccion: number;
  typeReserve: ReserveType;
  patient: DataPacient;
  /** What is paid for beside what `createPreTransaction` was told: the order line of an appointment, a treatment. */
  subjects?: string[];
  /** The appointment being paid: the result screen shows it, and a payment link is made for it. */
  reservationCode?: number | null;
  /** The unpaid therapies of a list. */
  reservationCodes?: number[];
  /** "S" when leaving the payment releases the reservations. */
  isPayImportant?: string | null;
  /** The appointments have been reserved on the way here: whoever goes back to the home hears that they stay reserved. */
  justReserved?: boolean;
  isOnline?: string | null;
  isExternalOrder?: boolean;
  /** Listed by "Ver exámenes a pagar" when the billing data name no lines. */
  laboratoryOrder?: LaboratoryOrder | null;
};

/**
 * Opens "Payment" above the seller, or with `reset` above the home alone. The whole context is written every time, so
 * that nothing of an earlier checkout is shown, linked or released.
 */
export const openPayment = (checkout: Checkout, { reset = false } = {}) => {
  const { codigoPreTransaccion, typeReserve, patient, reservationCode = null, isPayImportant, isOnline } = checkout;
  for (const action of [
    initiatePaymentFlow(),
    billOpened(codigoPreTransaccion, checkout.subjects ?? []),
    saveCodigoPreTransaccion(codigoPreTransaccion),
    saveDataBilling(
      null,
      patient,
      reservationCode,
      isPayImportant ?? 'N',
      codigoPreTransaccion,
      typeReserve,
      isOnline ?? 'N',
    ),
    saveReservationCodes(checkout.reservationCodes ?? []),
    saveIsExternalOrder(!!checkout.isExternalOrder, patient.nombrePaciente ?? ''),
    saveDetailsOrders(checkout.laboratoryOrder ?? null),
    saveDataTransaction(null, null, null),
  ]) {
    reduxState.dispatch(action);
  }
  // A notification may have opened a seller above an unfinished checkout, whose invoice must not come back.
  const paying = navigation.getRootState()?.routes.some(({ name }) => name === 'Payment');
  const aboveHome = reset || paying;
  const params = { aceptaTerminos: false, justReserved: aboveHome && checkout.justReserved };
  if (aboveHome) navigation.resetRoot({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'Payment', params }] });
  else navigation.navigate('Payment', params);
};

export type ResultRoute = 'Success' | 'SuccessNew' | 'LinkPaySuccess' | 'KYUScheduled';

/** Ends a checkout on a result screen, from which going back leads home. "SuccessNew" shows `reservationCode`. */
export const finishCheckout = (route: ResultRoute, result: SuccessData, reservationCode?: number | null) => {
  if (reservationCode !== undefined) reduxState.dispatch(saveCodigoReserva(reservationCode));
  reduxState.dispatch(saveSuccessData(result));
  navigation.resetRoot({ index: 1, routes: [{ name: 'RiVuzur' }, { name: route }] });
};

export const goHome = () => startAgainAt('RiVuzur');
