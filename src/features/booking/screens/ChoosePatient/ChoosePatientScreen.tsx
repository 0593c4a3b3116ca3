import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { choosePatient, useFamily } from '@/features/family';
import { PatientGrid } from '@/features/family/parts/PatientGrid';
import { createPreTransaction, openPayment } from '@/features/payments';
import type { Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useTask } from '@/session/useTask';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectCenterPreview, updateSelectReserve } from '@/store/booking/actions';
import { selectCenters, selectChoosePatient } from '@/store/booking/selectors';
import type { SelectedPatient } from '@/store/family/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectBuyPromotionSelected } from '@/store/packages/selectors';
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
    startBooking({ kind: 'new', patient, centre: centerPreview ? centre : undefined }, { flow });
    if (centerPreview) for (const again of [updateSelectReserve(centre), selectCenterPreview(true)]) dispatch(again);
    navigation.navigate('AppointmentData');
  };
}

function useChoosePatientAction() {
  const codigoPaquete = useSelector(selectBuyPromotionSelected)?.codigoPaquete;
  const task = useTask();

  const buyPackage = async (patient: SelectedPatient) => {
    leaveBooking();
    choosePatient(patient);
    const { codigoPreTransaccion } = await createPreTransaction({
      idPaciente: Number(patient.numeroPaciente),
      tipoServicio: 'PAQUETE',
      codigoConvenio: null,
      secuenciaAfiliado: null,
      paquete: { codigoPaquete },
    });
    openPayment({ codigoPreTransaccion, typeReserve: 'Pl', patient }, { reset: true });
  };
  return { task, handlePackagePayment: (patient: SelectedPatient) => task.run(() => buyPackage(patient)) };
}
