import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { asksForUpdate, noConnection, somethingWrong } from '@/core/answer';
import { Constant } from '@/core/settings';
import { choosePatient, PatientGrid, useFamily } from '@/family';
import type { Routes } from '@/session/routes';
import ModalUpdateApp from '@/session/updateNotice/ModalUpdateApp';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectCenterPreview, updateSelectReserve } from '@/store/booking/actions';
import { selectCenters, selectChoosePatient } from '@/store/booking/selectors';
import type { SelectedPatient } from '@/store/family/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { saveCodigoPreTransaccion } from '@/store/packages/actions';
import { selectBuyPromotionSelected } from '@/store/packages/selectors';
import {
  initiatePaymentFlow,
  PaymentActions,
  postCreatePreTransaction,
  saveDataBilling,
} from '@/store/payments/actions';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { leaveBooking, startBooking } from '../../start';

/** Whom an appointment is for, or a package. */
export default function ChoosePatientScreen() {
  const { isPackage = false } = useRoute<RouteProp<Routes, 'ChoosePatient'>>().params ?? {};
  const family = useFamily();
  const book = useBooking();
  const { transactionLoading, messageAlert, code, forget, handlePackagePayment } = useChoosePatientAction();
  return (
    <>
      <PatientGrid title="Escoge el paciente" {...family} onChoose={isPackage ? handlePackagePayment : book} />
      <HalboSpinner visible={transactionLoading} />
      <ModalActions type="info" isVisible={!!messageAlert} message={messageAlert} onPressFunction={forget} />
      <ModalUpdateApp showModalUpdate={!!code} isVersionUpdate={code === 203} onCloseModalUpdate={forget} />
    </>
  );
}

function useBooking() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { updateSelectReserve: centre } = useSelector(selectCenters);
  const { centerPreview } = useSelector(selectChoosePatient);
  const flow = 'agenda/demanda';

  useFocusEffect(
    useCallback(() => {
      dispatch(saveTipoFlujo(flow));
    }, [dispatch]),
  );
  return (patient: SelectedPatient) => {
    // Whoever comes from the map has chosen his centre already.
    const source = centerPreview ? [updateSelectReserve(centre), selectCenterPreview(true)] : [];
    startBooking('SCHEDULING', { patient, flow, source });
    navigation.navigate('AppointmentData');
  };
}

function useChoosePatientAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const codigoPaquete = useSelector(selectBuyPromotionSelected)?.codigoPaquete;
  const [transactionLoading, setTransactionLoading] = useState(false);
  const [messageAlert, setMessageAlert] = useState('');
  /** By which the servers have asked for a newer app. */
  const [code, setCode] = useState(0);

  const handlePackagePayment = async (patient: SelectedPatient) => {
    leaveBooking();
    choosePatient(patient);
    setTransactionLoading(true);
    const result = await dispatch(
      postCreatePreTransaction(
        { plataforma: Constant.platform.toUpperCase(), version: Constant.appVersion, aplicaNuevoControl: true },
        {
          idPaciente: Number(patient.numeroPaciente),
          tipoServicio: 'PAQUETE',
          codigoConvenio: null,
          secuenciaAfiliado: null,
          paquete: { codigoPaquete },
        },
      ),
    );
    setTransactionLoading(false);
    if (!result) return;
    dispatch(initiatePaymentFlow());
    if (result.type !== PaymentActions.PostCreatePreTransactionSuccess) {
      const { error } = result.payload;
      return setMessageAlert(error === 'error' ? noConnection : error);
    }
    const { payload: answer } = result;
    if (asksForUpdate(answer.code)) return setCode(answer.code);
    if (answer.code !== 200) return setMessageAlert(answer.message || somethingWrong);

    const bought = answer.data?.codigoPreTransaccion ?? 0;
    dispatch(saveCodigoPreTransaccion(bought));
    dispatch(saveDataBilling(null, patient, null, 'N', bought, 'Pl', 'N'));
    navigation.reset({
      index: 1,
      routes: [{ name: 'RiVuzur' }, { name: 'Payment', params: { aceptaTerminos: false } }],
    });
  };
  const forget = () => {
    setMessageAlert('');
    setCode(0);
  };
  return { transactionLoading, messageAlert, code, forget, handlePackagePayment };
}
