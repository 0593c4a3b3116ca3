import { URL_TERMS_AND_CONDITIONS } from '@/core/settings';
import { createPreTransaction } from '@/features/payments';
import type { SuccessCiteType } from '@/features/payments/data/records';
import { dispatchSaveDataCard, loadSavedCards } from '@/features/payments/gateway';
import { examsOf, prefill, summaryOf, transactionBody } from '@/features/payments/screens/Payment/invoice';
import { reduxState } from '@/store/access';
import * as payments from '@/store/payments/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

const user = '0900000001';
const codigoReserva = 502;
const dispatch = (...actions: Parameters<typeof reduxState.dispatch>[0][]): undefined => {
  for (const action of actions) reduxState.dispatch(action);
};

/** Ana's unpaid appointment, as far as the invoice form takes it. */
const invoiced = async (): Promise<undefined> => {
  const { codigoPreTransaccion: idPreTransaccion } = await createPreTransaction({
    idPaciente: 1001,
    tipoServicio: 'CITA',
    codigoConvenio: null,
    secuenciaAfiliado: null,
    listaCitas: [{ codigoReserva }],
  });
  const billing = (await request(payments.getBillingData({ idPreTransaccion, virusu: user })))!;
  const form = prefill(billing.datosFactura);
  const body = transactionBody(form, user, true);
  const transaction = (await request(payments.postCreateVirtualTransaction({ idPreTransaccion }, body)))!;
  dispatch(
    payments.saveDataBilling(summaryOf(form), {}, codigoReserva, 'N', idPreTransaccion, 'C', 'N'),
    payments.saveDataPay(billing.datosFactura),
    payments.savePrice('10.00'),
    payments.saveDataTransaction(body, transaction, transaction.codigoTransaccion),
    payments.saveDetailsOrders(examsOf(billing.detalleServicio!, null, false)),
    payments.saveCard({ status: 'pending' }),
  );
  dispatchSaveDataCard(await loadSavedCards());
};

const finished = (typeCite: SuccessCiteType) => () =>
  dispatch(payments.saveSuccessData({ typeCite }), payments.saveCodigoReserva(codigoReserva));

export const contexts: Contexts = {
  Payment: invoiced,
  PayNew: invoiced,
  PayNuvei: invoiced,
  CardsNuvei: invoiced,
  OTPNuvei: invoiced,
  OTPPaymentNuvei: () => invoiced().then(() => ({ isCardPayment: true })),
  SuccessCardVerification: async (): Promise<undefined> => {
    await invoiced();
    const data = {
      codigoTarjetaSuscrita: 1,
      tokenNuvei: 't',
      estado: 'APPROVED',
      mensajeNuvei: null,
      datosFactura: null,
    };
    dispatch(payments.postVerifyCardSuccess({ code: 200, success: true, message: '', data }));
  },
  PlaceToPay: () => dispatch(payments.saveLink(URL_TERMS_AND_CONDITIONS)),
  PersonalDataProtectionPolicies: () => ({ uri: URL_TERMS_AND_CONDITIONS }),
  Success: finished('presential'),
  SuccessNew: finished('presential'),
  LinkPaySuccess: finished('online'),
  ValuesNewLaboratory: invoiced,
  Values: async (): Promise<undefined> => {
    await invoiced();
    dispatch(
      payments.saveDetailsOrders({ nombrePaciente: '', listaOrdenesDetalle: [{ nombrePrestacion: 'UREA', total: 4 }] }),
    );
  },
};
