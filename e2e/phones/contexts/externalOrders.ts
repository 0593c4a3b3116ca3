import { dataOf } from '@/core/answer';
import { getExternalOrdenNew } from '@/features/externalOrders/data/calls';
import { reduxState } from '@/store/access';
import { saveExternalOrderDelivery, setFamiliarExternal } from '@/store/externalOrders/actions';
import type { Contexts } from '../context';

const ana = { tipoIdentificacion: 2, numeroIdentificacion: '0900000001', numeroPaciente: '1001' };

const orderAtHome = (): undefined => {
  reduxState.dispatch(saveExternalOrderDelivery(true));
  reduxState.dispatch(setFamiliarExternal(reduxState.getState().familyGroup.familiarList[0]!));
};

const visit = async () => {
  const orders = dataOf(await getExternalOrdenNew({ codigoUsuario: ana.numeroIdentificacion, ...ana }))!;
  const order = orders.find(({ aplicoDomicilio }) => aplicoDomicilio === 'S')!;
  return {
    paramsUserSQL: { ...order, direccionPrincipal: order.direccion, numeroContacto: order.telefono },
    dataLaboratory: order,
    codeZone: order.codigoZona,
    dataPacient: { ...ana, nombrePaciente: order.nombrePaciente, nombre: order.nombrePaciente },
  };
};

export const contexts: Contexts = {
  ExternalOrder: orderAtHome,
  RegisterExternalOrder: orderAtHome,
  DateLaboratoryExternalOrden: visit,
  ConfirmedExternalOrdenScreen: async () => ({
    ...(await visit()),
    horary: '07:00 - 08:00',
    dateSelected: '2030-03-05',
    dataDisponibilidad: {
      rangoAtencion: '07:00 - 08:00',
      codigoProfesional: 1,
      codigoPlanificacion: 1,
      lineaDetalle: 7,
    },
  }),
};
