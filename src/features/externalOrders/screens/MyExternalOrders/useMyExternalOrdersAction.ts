import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { dataOf } from '@/core/answer';
import { capitalizeFirstWord, upperCaseWord } from '@/core/texts';
import { createPreTransaction, openPayment } from '@/features/payments';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import {
  type ExternalOrderParams,
  saveExternalOrderDelivery,
  savePaymentIsDomicilio,
  saveReservedVisit,
} from '@/store/externalOrders/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { getExternalOrdenNew } from '../../data/calls';
import type { ExternalOrderRecord, OrderPatient } from '../../data/records';
import { payerOf } from '../../patient';
import { breakdownOf, paymentBody } from '../../payment';

export type MyExternalOrdersProps = ReturnType<typeof useMyExternalOrdersAction>;

const track = () => void TrackEventUxCamWithUser('Mis ordenes externas');

/** A new order clears the stored patient; the list goes on with the one that it had. */
function useListedPatient() {
  const stored = useSelector((state) => state.externalOrder.externalOrderParams);
  const [listed, setListed] = useState<ExternalOrderParams | null>(stored);
  if (stored && stored !== listed) setListed(stored);
  return {
    label: listed?.nameSelected || 'Mostrando Todas',
    tipoIdentificacion: listed?.typeIdentification ?? '',
    numeroIdentificacion: listed?.ciSelected ?? '',
    numeroPaciente: listed?.numberPacient ?? '',
  };
}

export function useMyExternalOrdersAction() {
  useFocusEffect(track);
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const codigoUsuario = useSelector(selectUserId);
  const userName = useSelector((state) => state.signIn.nombre);
  const { label, ...patient } = useListedPatient();
  const task = useTask();

  const query = useQuery(
    [patient],
    async () => {
      const orders = dataOf(await getExternalOrdenNew({ codigoUsuario, ...patient })) ?? [];
      dispatch(saveReservedVisit(null)); // it may have been cancelled since: a second one is only warned of
      return orders;
    },
    { refetchOnFocus: true },
  );
  const patientOf = ({ nombrePaciente }: ExternalOrderRecord): OrderPatient => ({
    ...patient,
    nombrePaciente,
    nombre: nombrePaciente,
  });

  const payExternalOrden = (order: ExternalOrderRecord) =>
    task.run(async () => {
      const body = paymentBody(order, payerOf(patientOf(order)));
      dispatch(savePaymentIsDomicilio(body.tipoServicio === 'DOMICILIO'));
      const { codigoPreTransaccion } = await createPreTransaction(body, { direct: true });
      openPayment({
        codigoPreTransaccion,
        typeReserve: 'L',
        patient: { ...patientOf(order), nombrePaciente: capitalizeFirstWord(order.nombrePaciente) },
        isExternalOrder: true,
        laboratoryOrder: breakdownOf(order),
      });
    });

  const scheduleVisit = (order: ExternalOrderRecord) => {
    const { latitud, longitud, direccion, telefono, codigoSolicitud, codigoZona } = order;
    navigation.navigate('DateLaboratoryExternalOrden', {
      paramsUserSQL: { latitud, longitud, direccionPrincipal: direccion, numeroContacto: telefono, codigoSolicitud },
      dataLaboratory: order,
      codeZone: codigoZona,
      dataPacient: patientOf(order),
    });
  };

  const startOrder = (atHome: boolean) => {
    dispatch(saveExternalOrderDelivery(atHome));
    dispatch(savePaymentIsDomicilio(atHome));
    navigation.navigate('ExternalChoosePatient');
  };

  return {
    label: capitalizeFirstWord(label),
    firstName: upperCaseWord(userName).split(' ')[0],
    query,
    task,
    payExternalOrden,
    scheduleVisit,
    startOrder,
    openFilter: () => navigation.navigate('ExternalFilter'),
  };
}
