import type { Dayjs } from 'dayjs';
import * as v from 'valibot';
import { getMedics } from '@/core/calls';
import { writeDay } from '@/core/dates';
import { dataOfReply, list, text } from '@/core/schema';
import { Constant, EstadoType } from '@/core/settings';
import { selectPatient } from '@/store/family/selectors';
import type { RootState } from '@/store/root';
import { ChooseDoctorSchema, type Code, HorariosMedicosSchema, type PostReservePriceData } from '../../data/records';
import { serviceOf } from '../../modality';

// What this screen asks of the servers and hands on to the checkout, written from what the steps before it have decided.

const SlotSchema = v.object({ ...HorariosMedicosSchema.entries, diaHora: text });
export type Slot = v.InferOutput<typeof SlotSchema>;
const DoctorSchema = v.object({
  ...ChooseDoctorSchema.entries,
  esMedicoAnterior: text,
  esFavorito: text,
  intervalos: list(SlotSchema),
});
export type Doctor = v.InferOutput<typeof DoctorSchema>;

/** The order that a booking may come from, as far as it matters here. */
type Order = {
  codigoEspecialidad?: number | null;
  codigoEmpresa?: number | null;
  nombreEspecialidad?: string | null;
  /** How many slots in a row it takes. */
  cantidadDetalleOrden?: number | null;
  estaPagada?: string | null;
};

/** A therapy of several that are booked together: the line of its order, and what its booking has added. */
export type Therapy = {
  nombreDetalle?: string | null;
  numeroOrden?: Code;
  codigoEmpresaOrden?: Code;
  lineaDetalleOrden?: Code;
  esPagada?: string | null;
  itemPaquete?: object | null;
  detalleReserva?: { codigoReserva?: number | null; secuenciaTransaccion?: number | null } | null;
  dataReservePrice?: { data: PostReservePriceData | null } | null;
  estadoValidacionReserva?: string | null;
  dataChooseHorary?: ReturnType<typeof chosenHour> | null;
};

const asText = (value: Code | undefined) => (value == null ? null : String(value));
const asNumber = (value: Code | undefined) => (value == null || value === '' ? null : Number(value));

const contextOf = (state: RootState) => {
  const { scheduling, signIn, versionControl, ...from } = state;
  const { online, currentSpecialtyList: specialty, currentConvention: agreement, currentMedicalCenter } = scheduling;
  const moved = from.myAppointments.upcomingAppointmentSelected as Order | null;
  const therapy = from.physicalTherapy.treatmentSelected as Order | null;
  const orders = [moved, from.imagesProcedures.treatmentSelected as Order | null, therapy];
  const service = serviceOf(specialty, online);
  return {
    online,
    specialty,
    agreement,
    centre: currentMedicalCenter,
    pregnant: scheduling.controlEmbarazo,
    patient: selectPatient(state),
    user: signIn,
    codigoRastreo: versionControl.codigoRastreo,
    moved,
    therapy,
    codes: { codigoServicio: service?.codigoServicio ?? null, codigoPrestacion: service?.codigoPrestacion ?? null },
    bloques: orders.map((one) => one?.cantidadDetalleOrden).find((blocks) => blocks != null) ?? 1,
    favourite: from.favoritesDoctors.favoriteDoctor?.codigoProfesional,
  };
};

export const availableDays = (state: RootState) => {
  const { online, specialty, agreement, centre, therapy, favourite, codes, codigoRastreo } = contextOf(state);
  return {
    online,
    codigoEspecialidad: specialty?.codigoEspecialidad ?? therapy?.codigoEspecialidad ?? '',
    codigoEmpresa: agreement?.codigoEmpresa ?? therapy?.codigoEmpresa ?? '',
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
  const doctors = dataOfReply(list(DoctorSchema), reply) ?? [];
  return { doctors: favourite ? doctors.filter((one) => String(one.codigoMedico) === String(favourite)) : doctors };
};

/** All hours of a doctor on the day on which the screen has been opened. */
export const scheduleOf = (state: RootState, doctor: Doctor, opened: Dayjs) => {
  const { online, specialty, codes } = contextOf(state);
  const day = writeDay(opened);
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
export const checkout = (state: RootState, slot: Slot) => {
  const { online, specialty, agreement, centre, patient, user, codes, pregnant, therapy } = contextOf(state);
  const codigoEmpresa = asText(agreement?.codigoEmpresa);
  return {
    paramsUno: {
      numeroIdentificacion: patient.numeroIdentificacion,
      tipoIdentificacion: String(patient.tipoIdentificacion || ''),
      price: '',
      codigoConvenio: agreement?.codigoConvenio ?? null,
      codigoEmpConvenio: codigoEmpresa,
      codigoEmpresa,
      codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
      codigoSucursal: asText(centre?.codigoSucursal),
      esOnline: online,
      idIntervalos: slot.idIntervalo,
      motivoConsulta: '',
      aplicaNuevoControl: false,
      origen: '1',
      usuarioLogin: user.numeroIdentificacion ?? '',
      porcentajeDescuento: '0',
      permitePago: agreement?.permitePago ?? null,
      valorizacion: 1,
      aplicaProntoPago: '',
      secuenciaAfiliado: null,
      codigoServicio: asText(codes.codigoServicio),
      codigoPrestacion: asText(codes.codigoPrestacion),
      secuenciaTransaccion: null,
      valorCita: 1,
      valorDescuento: 1,
      valorSubtotalCita: 1,
      esEmbarazada: pregnant,
      numeroAutorizacion: '',
      secuenciaPlanTto: '',
      estaPagada: '',
      notification: true,
      istreatrament: true,
      numeroOrden: '',
      codEmpOrden: '',
      lineaDetalle: '',
      numeroSesion: 0,
      tiempoSesion: null,
      tipoAtencion: '',
      comentary: '',
      persistentDiscount: slot.porcentajeDescuento,
    },
    paramsDos: {
      nameMedic: slot.nombreMedico,
      nameBranch: slot.nombreSucursal,
      nameSpecialty: specialty?.nombreEspecialidad ?? therapy?.nombreEspecialidad ?? '',
      dateSelected: 'si',
      newDateFormatSelected: slot.dia2,
      locationName: slot.nombreSucursal,
      endHour: slot.horaFin,
      initHour: slot.horaInicio,
      diaHora: slot.diaHora,
    },
  };
};

export const chosenHour = ({ idIntervalo, dia2, nombreMedico, horaInicio, horaFin, diaHora }: Slot) => ({
  idIntervalos: idIntervalo,
  fechaSeleccionada: dia2,
  nameMedic: nombreMedico,
  endHour: horaFin,
  initHour: horaInicio,
  initEndHour: `${horaInicio} - ${horaFin}`,
  diaHora,
});

export const therapiesOf = ({ multipleTherapies }: RootState) =>
  (multipleTherapies.therapiesSelected ?? []) as Therapy[];

/** The reservation that a therapy holds: the one made here, or else the one that it came with. */
const heldBy = ({ dataReservePrice, detalleReserva }: Therapy) =>
  dataReservePrice?.data?.codigoReserva || detalleReserva?.codigoReserva || null;

/** Reserves the hour of a therapy at once, in exchange for the one it may already have. */
export const reservation = (state: RootState, therapy: Therapy, slot: Slot) => {
  const { online, specialty, agreement, centre, patient, user, codes, pregnant, codigoRastreo } = contextOf(state);
  const cancelled = therapy.estadoValidacionReserva === EstadoType.CANCELADO;
  const line = state.multipleTherapies.treatmentTherapiesSelected as Order | null;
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
      codigoConvenio: agreement?.codigoConvenio ?? null,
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
      esParticular: agreement?.codigoConvenio ? 'N' : 'S',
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
