import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { normaliseValue } from '@/core/amounts';
import { errorMessage, RequestError, somethingWrong } from '@/core/answer';
import { type Policy, setPoliticsUser } from '@/features/account';
import type { Routes } from '@/session/routes';
import { selectUserId } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  postCreateVirtualTransaction,
  saveDataBilling,
  saveDataPay,
  saveDataTransaction,
  saveDetailsOrders,
  savePrice,
} from '@/store/payments/actions';
import type { initialPaymentState } from '@/store/payments/reducer';
import { request } from '@/store/request';
import { useChecks } from '@/ui/inputs/checks';
import { isKnownServerError } from '../../charge';
import type { BillingData } from '../../data/records';
import { dispatchSaveDataCard, loadSavedCards } from '../../gateway';
import type { PaymentTask } from '../../usePaymentTask';
import { examsOf, type InvoiceForm, prefill, problemsOf, summaryOf, transactionBody } from './invoice';

export type PaymentProps = {
  /** The payment slice as the seller left it. */
  checkout: typeof initialPaymentState & { codigoPreTransaccion: number };
  billing: BillingData;
  politics: Policy | null;
  task: PaymentTask;
};

export function usePaymentAction({ checkout, billing, politics, task }: PaymentProps) {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'Payment'>>();
  const dispatch = useDispatch();
  const user = useSelector(selectUserId);
  const { datosFactura, totales, detalleServicio } = billing;
  const { codigoPreTransaccion, dataPacient, reservationCode, isPayImportant, typeReserve, isOnline } = checkout;

  const [form, setForm] = useState(() => prefill(datosFactura));
  const [acceptTermine, setAcceptTermine] = useState(false);
  const [isAcceptedPolitics, setIsAcceptedPolitics] = useState(!!politics?.isPoliticasAceptadas);
  const [choosingMethod, setChoosingMethod] = useState(false);

  const nuvei = datosFactura?.permiteNuvei === 'S';
  const takesCards = nuvei || datosFactura?.permiteKushki === 'S';
  const navigateToCardsNuvei = () => navigation.navigate('CardsNuvei');
  const navigateToPayScreen = () => navigation.navigate(nuvei ? 'PayNuvei' : 'PayNew');

  // The payment doesn't wait for this; a failed acceptance is sent again with the next transaction.
  const acceptPolitics = () =>
    setPoliticsUser(user, politics).then(
      () => setIsAcceptedPolitics(true),
      (error: unknown) => isKnownServerError(error) && task.notify({ message: errorMessage(error) }),
    );

  const createVirtualTransaction = async () => {
    const body = transactionBody(form, user, nuvei);
    const transaction = await request(postCreateVirtualTransaction({ idPreTransaccion: codigoPreTransaccion }, body));
    if (!transaction?.codigoTransaccion) throw new RequestError(somethingWrong);
    dispatch(saveDataPay(datosFactura));
    dispatch(savePrice(normaliseValue(String(totales?.total ?? 0))));
    dispatch(saveDataTransaction(body, transaction, transaction.codigoTransaccion));
    dispatch(
      saveDataBilling(
        summaryOf(form),
        dataPacient,
        reservationCode,
        isPayImportant,
        codigoPreTransaccion,
        typeReserve,
        isOnline,
      ),
    );
    if (!isAcceptedPolitics) acceptPolitics();

    const cards = takesCards ? await loadSavedCards() : [];
    dispatchSaveDataCard(cards);
    if (cards.length) setChoosingMethod(true);
    else navigateToPayScreen();
  };

  const problems = problemsOf(form, { acceptTermine, isAcceptedPolitics, total: totales?.total });
  const { pass, invalid } = useChecks(problems, task.setMissing);
  const validateAndCreateVirtualTransaction = () => {
    if (pass()) task.run(createVirtualTransaction);
  };

  const canPay = takesCards || datosFactura?.permitePlaceToPay === 'S';
  // Every return brings a new record, also when it says the same as the last.
  const onReturn = useEffectEvent(({ aceptaTerminos, paymentConfirmed }: NonNullable<typeof params>) => {
    if (aceptaTerminos) setAcceptTermine(true);
    if (paymentConfirmed && canPay) validateAndCreateVirtualTransaction();
  });
  useEffect(() => {
    if (params) onReturn(params);
  }, [params]);

  const exams = detalleServicio ? examsOf(detalleServicio, dataPacient, checkout.isExternalOrder) : [];
  const navigateToValuesNewLaboratory = () => {
    dispatch(saveDetailsOrders(exams));
    navigation.navigate('ValuesNewLaboratory');
  };
  const navigateToExamValues = () => {
    dispatch(saveDetailsOrders(checkout.detailsOrders));
    navigation.navigate('Values');
  };
  const showExams = exams.length ? navigateToValuesNewLaboratory : checkout.detailsOrders && navigateToExamValues;

  return {
    form,
    change: (fields: Partial<InvoiceForm>) => setForm((now) => ({ ...now, ...fields })),
    invalid,
    acceptTermine,
    toggleTerms: () => setAcceptTermine(!acceptTermine),
    isAcceptedPolitics,
    openTerms: () => navigation.navigate('TermsConditions'),
    openPolicy: () =>
      navigation.navigate('PersonalDataProtectionPolicies', { uri: politics?.linkPoliticaPrivacidad ?? '' }),
    canPay,
    validateAndCreateVirtualTransaction,
    showExams: typeReserve === 'L' ? showExams : null,
    choosingMethod,
    chooseMethod: (method: 'saved' | 'new' | null) => {
      setChoosingMethod(false);
      if (method === 'saved') navigateToCardsNuvei();
      if (method === 'new') navigateToPayScreen();
    },
  };
}
