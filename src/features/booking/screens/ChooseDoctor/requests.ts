import type { Dayjs } from 'dayjs';
import type * as v from 'valibot';
import { getMedics } from '@/core/calls';
import { writeDay } from '@/core/dates';
import { dataOfReply, list } from '@/core/schema';
import { Constant, EstadoType } from '@/core/settings';
import type { CheckoutParams, SelectedTherapy } from '@/store/booking/source';
import type { RootState } from '@/store/root';
import { type Code, DoctorSchema, type SlotSchema } from '../../data/records';
import { serviceOf } from '../../modality';
import { bookingPatient } from '../../source';

// What this screen asks of the servers and hands on to the checkout, written from what the steps before it have decided.

export type Slot = v.InferOutput<typeof SlotSchema>;
export type Doctor = v.InferOutput<typeof DoctorSchema>;

const asText = (value: Code | undefined) => (value == null ? null : String(value));
const asNumber = (value: Code | undefined) => (value == null || value === '' ? null : Number(value));

const contextOf = (state: RootState) => {
  const { scheduling, signIn, versionControl } = state;
  const { source, online, currentSpecialtyList: specialty, currentConvention: agreement } = scheduling;
  const moved = source?.kind === 'reschedule' ? source.appointment : null;
  const line = source?.kind === 'line' || source?.kind === 'therapies' ? source.line : null;
  const service = serviceOf(specialty, online);
  const grouped = source?.kind === 'therapies' || line?.tipoServicio === 'TERAPIA_AGRUPADA';
  return {
    online,
    specialty,
    agreement,
    centre: scheduling.currentMedicalCenter,
    pregnant: scheduling.controlEmbarazo,
    patient: bookingPatient(state),
    user: signIn,
    codigoRastreo: versionControl.codigoRastreo,
    moved,
    line,
    codes: { codigoServicio: service?.codigoServicio ?? null, codigoPrestacion: service?.codigoPrestacion ?? null },
    /** How many slots in a row it takes. The quantity of a group counts its therapies, of which each takes one. */
    bloques: (!grouped && Number((moved ?? line)?.cantidadDetalleOrden)) || 1,
    favourite: source?.kind === 'favourite' ? source.doctor.codigoProfesional : null,
  };
};

export const availableDays = (state: RootState) => {
  const { online, specialty, agreement, centre, favourite, codes, codigoRastreo } = contextOf(state);
  return {
    online,
    codigoEspecialidad: specialty?.codigoEspecialidad ?? '',
    codigoEmpresa: agreement?.codigoEmpresa ?? '',
    codigoSucursal: centre?.codigoSucursal ?? '',
    codigoMedico: Number(favourite ?? 0),
    ...codes,
    codigoRastreo,
  };
};

/** Whether the agreement takes an appointment on a day. */
export const dayCheck = (state: RootState, day: Dayjs) => {
  const { agreement, patient, moved, codigoRastreo } = contextOf(state);
  const idPaciente = patient.numeroPaciente;
  return [
    writeDay(day),
    agreement?.idCliente ?? idPaciente,
    idPaciente,
    moved?.estaPagada ?? '',
    codigoRastreo ?? '',
  ] as const;
};

/** The doctors who work on a day, with their free hours; or why nobody can tell. */
export const doctorsOf = async (state: RootState, day: Dayjs, discounted: boolean) => {
  const { online, specialty, agreement, centre, patient, bloques, codes, codigoRastreo, user, favourite } =
    contextOf(state);
  const reply = await getMedics({
    online,
    codigoEspecialidad: specialty?.codigoEspecialidad,
    codigoEmpresa: agreement?.codigoEmpresa,
    fechaSeleccionada: writeDay(day),
    codigoSucursal: centre?.codigoSucursal,
    ...codes,
    soloDescuento: discounted ? 'S' : 'N',
    bloques,
    idPaciente: patient.numeroPaciente,
    mostrarDisponibilidad: 'S',
    codigoRastreo,
    tipoFlujo: user.tipoFlujo,
  });
  const doctors = (dataOfReply(list(DoctorSchema), reply) ?? []).map((doctor) => ({
    ...doctor,
    // An hour without a name can't be reserved.
    intervalos: doctor.intervalos?.filter((slot) => slot.idIntervalo) ?? null,
  }));
  return { doctors: favourite ? doctors.filter((one) => String(one.codigoMedico) === String(favourite)) : doctors };
};

/** All hours of a doctor on the first day that the screen offers. */
export const scheduleOf = (state: RootState, doctor: Doctor, firstDay: Dayjs) => {
  const { online, specialty, codes } = contextOf(state);
  const day = writeDay(firstDay);
  return {
    ...codes,
    codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
    online,
    codigoMedico: doctor.codigoMedico ?? 0,
    fechaSeleccionada: day,
    fechaSeleccionadaFin: day,
    incluirResumenDiasHorarios: 'true',
  };
};

/** What the checkout prices and reserves, and how it names it to the patient. */
export const checkout = (state: RootState, slot: Slot): CheckoutParams => {
  const { online, specialty, agreement, centre, codes, pregnant } = contextOf(state);
  return {
    paramsUno: {
      codigoEmpresa: asText(agreement?.codigoEmpresa),
      codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
      codigoSucursal: asText(centre?.codigoSucursal),
      esOnline: online,
      idIntervalos: slot.idIntervalo,
      codigoServicio: asText(codes.codigoServicio),
      codigoPrestacion: asText(codes.codigoPrestacion),
      esEmbarazada: pregnant,
      persistentDiscount: slot.porcentajeDescuento,
    },
    paramsDos: {
      nameMedic: slot.nombreMedico,
      nameBranch: slot.nombreSucursal,
      nameSpecialty: specialty?.nombreEspecialidad ?? '',
      newDateFormatSelected: slot.dia2,
      endHour: slot.horaFin,
      initHour: slot.horaInicio,
    },
  };
};

export const chosenHour = ({
  idIntervalo,
  dia2,
  nombreMedico,
  nombreSucursal,
  horaInicio,
  horaFin,
  diaHora,
}: Slot) => ({
  idIntervalos: idIntervalo,
  fechaSeleccionada: dia2,
  nameMedic: nombreMedico,
  nameBranch: nombreSucursal,
  endHour: horaFin,
  initHour: horaInicio,
  initEndHour: `${horaInicio} - ${horaFin}`,
  diaHora,
});

/** The reservation that a therapy holds: the one made here, or else the one that it came with. */
export const heldBy = ({ dataReservePrice, detalleReserva }: SelectedTherapy) =>
  dataReservePrice?.data?.codigoReserva || detalleReserva?.codigoReserva || null;

/** Reserves the hour of a therapy at once, in exchange for the one it may already have. */
export const reservation = (state: RootState, therapy: SelectedTherapy, slot: Slot) => {
  const { online, specialty, agreement, centre, patient, user, codes, pregnant, line, codigoRastreo } =
    contextOf(state);
  const insured = Number(agreement?.codigoConvenio ?? 0) !== 0;
  const cancelled = therapy.estadoValidacionReserva === EstadoType.CANCELADO;
  return [
    {
      plataforma: Constant.platform.toUpperCase(),
      version: Constant.appVersion,
      aplicaNuevoControl: true,
      codigoRastreo,
    },
    {
      secuenciaTransaccion: therapy.detalleReserva?.secuenciaTransaccion ?? null,
      tipoIdentificacion: patient.tipoIdentificacion || null,
      numeroIdentificacion: patient.numeroIdentificacion,
      idIntervalos: slot.idIntervalo,
      codigoConvenio: insured ? agreement?.codigoConvenio : null,
      codigoEmpresa: asText(agreement?.codigoEmpresa),
      codigoSucursal: asText(centre?.codigoSucursal),
      codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
      numeroOrden: asNumber(therapy.numeroOrden),
      codigoEmpOrden: asNumber(therapy.codigoEmpresaOrden),
      lineaDetalle: asNumber(therapy.lineaDetalleOrden),
      codigoPrestacion: codes.codigoPrestacion,
      usuarioLogin: user.numeroIdentificacion ?? '',
      esOnline: online,
      origen: '1',
      codigoServicio: codes.codigoServicio,
      canalOrigenAgendamiento: null,
      codigoEmpresaRegistro: null,
      codigoSucursalRegistro: null,
      porcentajeDescuento: slot.porcentajeDescuento,
      permitePago: agreement?.permitePago ?? null,
      codigoReservaCambio: cancelled ? null : heldBy(therapy),
      secuenciaAfiliado: agreement?.secuenciaAfiliado ?? null,
      aplicaProntoPago: 'N',
      tipoProcesoKYU: null,
      enviarLinkPago: null,
      esEmbarazada: pregnant,
      fechaSeleccionada: slot.dia2,
      idCliente: agreement?.idCliente ?? null,
      estaPagada: therapy.esPagada ?? null,
      tipoAtencion: '',
      esParticular: insured ? 'N' : 'S',
      aplicaCredito: agreement?.aplicaCobertura ?? null,
      cantidad: line?.cantidadDetalleOrden,
      secTarjeta: null,
      secTarXPaciente: null,
      medPayPlan: agreement?.informacionExternaPlan ?? null,
      secuenciaPaquetePaciente: null,
      itemPaquete: therapy.itemPaquete ?? null,
    },
  ] as const;
};
