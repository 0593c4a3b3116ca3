import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { RequestError, somethingWrong } from '@/core/answer';
import { Constant } from '@/core/settings';
import { choosePatient, PatientGrid, useFamily } from '@/features/family';
import type { Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useTask } from '@/session/useTask';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectCenterPreview, updateSelectReserve } from '@/store/booking/actions';
import { selectCenters, selectChoosePatient } from '@/store/booking/selectors';
import type { SelectedPatient } from '@/store/family/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { saveCodigoPreTransaccion } from '@/store/packages/actions';
import { selectBuyPromotionSelected } from '@/store/packages/selectors';
import { initiatePaymentFlow, postCreatePreTransaction, saveDataBilling } from '@/store/payments/actions';
import { request } from '@/store/request';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { leaveBooking, startBooking } from '../../start';

/** Whom an appointment is for, or a package. */
export default function ChoosePatientScreen() {
  const { isPackage = false } = useRoute<RouteProp<Routes, 'ChoosePatient'>>().params ?? {};
  const family = useFamily();
  const book = useBooking();
  const { task, handlePackagePayment } = useChoosePatientAction();
  return (
    <>
      <PatientGrid title="Escoge el paciente" {...family} onChoose={isPackage ? handlePackagePayment : book} />
      <TaskStatus task={task} dialog={infoDialog} />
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
  const task = useTask();

  const buyPackage = async (patient: SelectedPatient) => {
    leaveBooking();
    choosePatient(patient);
    const { data } = await request(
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
    const bought = data?.codigoPreTransaccion;
    if (!bought) throw new RequestError(somethingWrong);
    dispatch(initiatePaymentFlow());
    dispatch(saveCodigoPreTransaccion(bought));
    dispatch(saveDataBilling(null, patient, null, 'N', bought, 'Pl', 'N'));
    navigation.reset({
      index: 1,
      routes: [{ name: 'RiVuzur' }, { name: 'Payment', params: { aceptaTerminos: false } }],
    });
  };
  return { task, handlePackagePayment: (patient: SelectedPatient) => task.run(() => buyPackage(patient)) };
}
