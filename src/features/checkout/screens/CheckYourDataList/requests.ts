import { canalOrigen } from '@/core/http';
import { EstadoType } from '@/core/settings';
import { bookingPatient } from '@/features/booking';
import type { PostValidationReserveData } from '@/features/booking/data/records';
import type { SelectedTherapy } from '@/store/booking/source';
import type { RootState } from '@/store/root';
import { termsOf } from '../../terms';

export const reservationOf = (therapy: SelectedTherapy) => therapy.dataReservePrice?.data;
export const isUnpaid = (therapy: SelectedTherapy) => therapy.esPagada !== 'S';
export const isHeld = (therapy: SelectedTherapy) => therapy.estadoValidacionReserva === EstadoType.DISPONIBLE;
export const isLost = ({ estadoValidacionReserva: state }: SelectedTherapy) =>
  state === EstadoType.CADUCADO || state === EstadoType.CANCELADO;

/** Whether anything of the list is to be paid in the app. */
export const isPayable = (therapies: SelectedTherapy[]) =>
  therapies.some((one) => isUnpaid(one) && reservationOf(one)?.permitePago === 'S');

const contextOf = ({ scheduling, versionControl, signIn }: RootState) => {
  const line = scheduling.source?.kind === 'therapies' ? scheduling.source.line : null;
  return {
    terms: { ...termsOf(scheduling.currentConvention), permitePago: scheduling.currentConvention?.permitePago ?? null },
    tracking: { canalOrigen, codigoRastreo: versionControl.codigoRastreo ?? '', tipoFlujo: signIn.tipoFlujo ?? '' },
    service: {
      codigoPrestacion: line?.codigoPrestacion ?? null,
      codigoServicio: line?.codigoServicio ?? null,
      esOnline: scheduling.online,
    },
  };
};

export const priceListRequest = (state: RootState, therapies: SelectedTherapy[]) => {
  const { terms, tracking, service } = contextOf(state);
  const { tipoIdentificacion, numeroIdentificacion } = bookingPatient(state);
  return [
    {
      ...tracking,
      ...terms,
      tipoIdentificacion,
      numeroIdentificacion,
      codigoEspecialidad: state.scheduling.currentSpecialtyList?.codigoEspecialidad,
      secuenciaAfiliado: null,
      esEmbarazada: state.scheduling.controlEmbarazo,
    },
    therapies.map((therapy) => ({
      idIntervalos: therapy.dataChooseHorary?.idIntervalos ?? null,
      ...service,
      numeroOrden: therapy.numeroOrden ?? null,
      lineaDetalle: therapy.lineaDetalleOrden ?? null,
      codEmpOrden: therapy.codigoEmpresaOrden ?? null,
      porcentajeDescuento: reservationOf(therapy)?.porcentajeDescuento ?? null,
      cantidad: therapy.cantidad,
      codigoReserva: reservationOf(therapy)?.codigoReserva ?? null,
      secuenciaTransaccion: reservationOf(therapy)?.secuenciaTransaccion ?? null,
      fechaSeleccionada: therapy.dataChooseHorary?.fechaSeleccionada ?? null,
      estaPagada: therapy.esPagada ?? null,
    })),
  ] as const;
};

export const validationRequest = (state: RootState, therapies: SelectedTherapy[]) => {
  const { terms, tracking, service } = contextOf(state);
  return [
    tracking,
    {
      codigoConvenio: terms.codigoConvenio,
      secuenciaAfiliado: null,
      aplicaProntoPago: terms.aplicaProntoPago,
      permitePago: terms.permitePago,
      listaCita: therapies.map((therapy) => ({
        codigoReserva: reservationOf(therapy)?.codigoReserva ?? null,
        ...service,
        valorCita: reservationOf(therapy)?.valorCanalVirtual ?? null,
        estaPagada: therapy.esPagada ?? null,
      })),
    },
  ] as const;
};

/** A therapy that the answer doesn't list has no state, and stops the checkout. */
export const withValidation = (therapies: SelectedTherapy[], validation: PostValidationReserveData | null) =>
  therapies.map((therapy) => {
    const found = validation?.listaCita?.find((one) => one.codigoReserva === reservationOf(therapy)?.codigoReserva);
    return {
      ...therapy,
      estadoValidacionReserva: found?.estado ?? null,
      mensajeValidacionReserva: found?.mensajeEstado ?? null,
    };
  });
