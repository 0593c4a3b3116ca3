import { rounded } from '@/core/amounts';
import { readDay, today, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import { clock, doctorOf, doctors, specialtyOf } from '../world/agenda';
import {
  appointmentOfLine,
  dayOf,
  type Exam,
  isLinePaid,
  type Line,
  type LineKind,
  type Treatment,
  unpaidExams,
} from '../world/treatments';
import { fullName, personOf, type World } from '../world/world';
import { agreementOf } from './agreements';

// Treatments and their lines as the servers write them. One form serves the detail, the home and the lists of orders.

const yes = (flag: unknown) => (flag ? 'S' : 'N');

export const kinds: Record<LineKind, { tipoCard: string; tipoServicio: string; tipoAgenda: string | null }> = {
  prescription: { tipoCard: 'RECETAS', tipoServicio: 'FARMACIA', tipoAgenda: null },
  laboratory: { tipoCard: 'LAB', tipoServicio: 'LABORATORIO', tipoAgenda: null },
  imaging: { tipoCard: 'AGENDA', tipoServicio: 'IMAGENES', tipoAgenda: 'IMAGENES' },
  procedure: { tipoCard: 'AGENDA', tipoServicio: 'PROCEDIMIENTOS', tipoAgenda: 'PROCEDIMIENTOS' },
  consultation: { tipoCard: 'AGENDA', tipoServicio: 'CONSULTA', tipoAgenda: 'CONSULTA_MEDICA' },
  therapy: { tipoCard: 'AGENDA', tipoServicio: 'TERAPIA', tipoAgenda: 'TERAPIA_FISICA' },
  session: { tipoCard: 'SESION', tipoServicio: 'ODONTOLOGIA', tipoAgenda: 'PROCEDIMIENTOS' },
  dentistry: { tipoCard: 'ODONTOLOGIA', tipoServicio: 'ODONTOLOGIA', tipoAgenda: 'PROCEDIMIENTOS' },
};

const affiliate = (world: World, { patient, codigoConvenio }: Treatment) =>
  codigoConvenio ? Number(`${personOf(world, patient)!.numeroPaciente}${codigoConvenio}`) : null;

/** What the agreement of a treatment pays of a price. */
export const coveredOf = ({ codigoConvenio }: Treatment, price: number) =>
  rounded((price * (agreementOf(codigoConvenio)?.covers ?? 0)) / 100);

export const headerRecord = (world: World, treatment: Treatment) => {
  const { codigoTratamiento, codigoMedico, codigoEspecialidad, lines } = treatment;
  const patient = personOf(world, treatment.patient)!;
  const specialty = specialtyOf(codigoEspecialidad)!;
  const agreement = agreementOf(treatment.codigoConvenio);
  const done = lines.filter((one) => one.done).length;
  return {
    codigoTratamiento,
    codigoEspecialidad,
    nombreEspecialidad: specialty.nombreEspecialidad,
    urlImagenEspecialidad: specialty.imagen,
    idPaciente: Number(patient.numeroPaciente),
    nombrePaciente: fullName(patient),
    codigoMedico,
    nombreMedico: doctorOf(codigoMedico).nombreMedico,
    // A finished treatment gives the day on which it ended.
    fechaTratamiento: writeDay(dayOf(treatment).add(done === lines.length ? 10 : 0, 'day')),
    mensajeAvanceTratamiento: `Has realizado ${done} de ${lines.length} servicios.`,
    porcentajeAvanceTratamiento: Math.round((100 * done) / lines.length),
    totalTratamientoEnviados: lines.length,
    totalTratamientoRealizados: done,
    codigoConvenio: agreement ? Number(agreement.codigoConvenio) : null,
    nombreConvenio: agreement?.nombreConvenio ?? 'NINGUNO',
    secuenciaAfiliado: affiliate(world, treatment),
    tipoTratamiento: 'AMBULATORIO',
    origenTratamiento: 'CONSULTA',
    lineaNegocio: 'CENTROS MEDICOS',
    secuenciaAtenciones: codigoTratamiento,
  };
};

export const agreementRecord = (world: World, treatment: Treatment) => {
  const agreement = agreementOf(treatment.codigoConvenio);
  return {
    secuenciaAfiliado: affiliate(world, treatment),
    codigoCliente: agreement ? Number(agreement.idCliente) : null,
    codigoConvenio: agreement ? Number(agreement.codigoConvenio) : null,
    codigoEmpresa: 1,
    fechaOrden: writeDay(dayOf(treatment)),
    nombreConvenio: agreement?.nombreConvenio ?? 'NINGUNO',
    permitePagoLab: 'S',
    permiteReserva: 'S',
    mensajeBloqueoReserva: treatment.lines.find((one) => one.bookingBlocked)?.bookingBlocked ?? null,
    permitePago: 'S',
    mensajeBloqueoPago: null,
    aplicaPagoDigitalObligatorio: yes(!agreement || agreement.payNow),
    idCliente: agreement?.idCliente ?? null,
    mostrarEnvioLink: 'S',
    rutaImagenConvenio: agreement ? `/outside/imagenes/seguro-${agreement.codigoConvenio}.png` : null,
    aplicaVerificacionConvenio: yes(agreement?.asksInsurer),
    informacionExternaPlan: null,
    permiteReservaImagenes: 'S',
    permitePagoImagenes: 'S',
    esPlanStar: false,
  };
};

const reservationRecord = (world: World, line: Line) => {
  const appointment = appointmentOfLine(world, line);
  if (!appointment) return null;
  const { codigoReserva, codigoMedico, online, paid } = appointment;
  const { nombreMedico, centre } = doctorOf(codigoMedico);
  return {
    codigoReserva,
    estadoReserva: 'RESERVADA',
    fechaReserva: writeDay(readDay(appointment.day)!),
    horaReserva: clock(appointment.from),
    codigoMedicoReserva: codigoMedico,
    nombreMedicoReserva: nombreMedico,
    permiteReserva: 'S',
    habilitaBotonCambio: 'S',
    permiteCambiar: 'S',
    valorCita: appointment.price,
    nombreBotonCambiar: 'Cambiar fecha',
    colorBotonCambiar: paid ? '#0071CE' : '#FFFFFF',
    idTeleconsulta: online ? `/outside/videoconsulta/${codigoReserva}` : null,
    nombreSucursal: online ? 'VIRTUAL' : centre.nombreSucursal,
    codigoSucursal: centre.codigoSucursal,
    secuenciaTransaccion: codigoReserva,
    esEmbarazada: appointment.esEmbarazada ?? 'N',
  };
};

const amountsOf = (treatment: Treatment, exams: Exam[]) => {
  const price = exams.reduce((sum, exam) => sum + exam.price, 0);
  const covered = coveredOf(treatment, price);
  const taxed = exams.reduce((sum, exam) => sum + (exam.tax ? exam.price - coveredOf(treatment, exam.price) : 0), 0);
  const tax = rounded(exams.reduce((sum, exam) => sum + (exam.tax ?? 0), 0));
  const total = rounded(price - covered + tax);
  return {
    precioReal: price,
    precioCanalVirtual: total,
    montoIva: tax,
    montoGrabaIva: rounded(taxed),
    montoNoGrabaIva: rounded(price - covered - taxed),
    cubreEmpresa: covered,
    credito: covered,
    subtotal: price,
    total,
  };
};

const laboratoryRecord = (world: World, treatment: Treatment, line: Line) => {
  if (!line.exams) return null;
  const unpaid = unpaidExams(world, line);
  const order = { numeroOrden: line.numeroOrden, codigoEmpresa: 1 };
  const patient = personOf(world, treatment.patient)!;
  return {
    ...order,
    ...amountsOf(treatment, unpaid),
    descripcionOrden: line.name,
    codigoConvenio: Number(treatment.codigoConvenio) || null,
    permitePago: yes(!line.paymentBlocked),
    mensajePago: line.paymentBlocked ?? null,
    tipoServicio: 'LABORATORIO',
    nombreMedico: doctorOf(treatment.codigoMedico).nombreMedico,
    tipoIdentificacion: patient.tipoIdentificacion,
    numeroIdentificacion: patient.numeroIdentificacion,
    nombrePaciente: fullName(patient),
    listaOrdenesDetalle: line.exams
      .filter((exam) => !exam.payable || unpaid.includes(exam))
      .map((exam) => ({
        ...order,
        ...amountsOf(treatment, [exam]),
        lineaDetalle: exam.lineaDetalle,
        codigoServicio: 30,
        codigoPrestacion: 9000 + exam.lineaDetalle,
        nombrePrestacion: exam.name,
        permitePago: yes(exam.payable),
        mensajePago: exam.payable ? null : 'Este examen se paga en la central médica.',
        pagoObligatorio: 'N',
        esFee: 'N',
      })),
  };
};

const messageOf = (line: Line, paid: boolean) => {
  if (line.exams && paid) return 'Para realizar este examen acércate a una central médica';
  if (line.exams) return line.paymentBlocked ?? null;
  return line.byPhone ? `Para agendar este servicio llama al ${Constant.contactCentre}.` : null;
};

export const lineRecord = (world: World, treatment: Treatment, line: Line) => {
  const { codigoTratamiento, codigoMedico } = treatment;
  const { kind, done, online } = line;
  const patient = personOf(world, treatment.patient)!;
  const specialty = specialtyOf(line.codigoEspecialidad ?? treatment.codigoEspecialidad)!;
  const service = specialty.modalidadPrestacionAgenda[online ? 'online' : 'presencial'];
  const doctor = doctors.find(
    (one) => one.treats.includes(specialty.codigoEspecialidad) && !one.bookedOut && !one.centre.urgent,
  )!;
  const bookable = !!kinds[kind].tipoAgenda;
  const paid = isLinePaid(world, line);
  const booked = done ? null : reservationRecord(world, line);
  const attended = done &&
    bookable && {
      fechaReserva: writeDay(dayOf(treatment).add(line.place + 2, 'day')),
      horaReserva: '10:00',
      nombreMedicoReserva: doctor.nombreMedico,
    };
  const estado = done ? 'ATENDIDO' : booked ? 'AGENDADO' : 'PENDIENTE_AGENDAR';
  const validUntil = line.expired
    ? dayOf(treatment).add(Math.min(90, treatment.daysAgo - 1), 'day')
    : today().add(45, 'day');
  const { centre } = doctor;
  const detalleLaboratorio = laboratoryRecord(world, treatment, line);
  return {
    ...kinds[kind],
    codigoTratamiento,
    codigoEmpresa: 1,
    secuenciaAtencion: codigoTratamiento,
    secuenciaReceta: kind === 'prescription' ? line.numeroOrden : null,
    lineaDetalleTratamiento: line.number,
    idOrden: kind === 'prescription' ? null : line.numeroOrden,
    lineaDetalleOrden: line.lineaDetalle,
    cantidadDetalleOrden: 1,
    fechaOrden: writeDay(dayOf(treatment)),
    fechaCaducidad: writeDay(validUntil),
    codigoPrestacion: service?.codigoPrestacion ?? null,
    nombrePrestacion: line.name,
    codigoServicio: service?.codigoServicio ?? null,
    nombreServicio: line.name,
    modalidad: online ? 'ONLINE' : 'PRESENCIAL',
    codigoEspecialidad: specialty.codigoEspecialidad,
    nombreEspecialidad: specialty.nombreEspecialidad,
    codigoTipoAtencion: online ? 'V' : 'P',
    estado: kind === 'prescription' ? null : estado,
    esCaducado: yes(line.expired),
    esPagada: yes(paid),
    esRealizado: yes(done),
    esAgendable: yes(bookable && !line.byPhone),
    habilitaBotonAgendar: yes(bookable && !done),
    esExterna: yes(line.external),
    aplicaSolicitud: yes(line.homeService),
    verResultados: yes(done && kind !== 'therapy'),
    permitePago: yes(!line.paymentBlocked),
    mensajeBloqueoPago: line.paymentBlocked ?? null,
    permiteReserva: yes(!line.bookingBlocked),
    mensajeBloqueoReserva: line.bookingBlocked ?? null,
    mensaje: messageOf(line, paid),
    numeroContactCenter: Constant.contactCentre,
    codigoMedico,
    nombreMedicoAtencion: booked?.nombreMedicoReserva ?? doctorOf(codigoMedico).nombreMedico,
    numeroIdentificacion: patient.numeroIdentificacion,
    tipoIdentificacion: patient.tipoIdentificacion,
    pacPacNumero: Number(patient.numeroPaciente),
    nombrePaciente: fullName(patient),
    nombreSucursal: booked?.nombreSucursal ?? centre.nombreSucursal,
    codigoSucursal: booked?.codigoSucursal ?? centre.codigoSucursal,
    idPais: centre.city.codigoPais,
    idProvincia: centre.city.codigoProvincia,
    idCiudad: centre.city.codigoCiudad,
    urlImagenTipoServicio: `/outside/imagenes/servicio-${online ? 'videoconsulta' : kinds[kind].tipoServicio.toLowerCase()}.png`,
    detalleReserva: booked ?? (attended || null),
    detalleLaboratorio,
    montoIva: detalleLaboratorio?.montoIva ?? null,
    ...(line.procedures && {
      secuenciaPlanTto: codigoTratamiento,
      numeroSesion: line.place,
      descripcion: line.name,
      duracion: '30 minutos',
      detallesSesion: line.procedures.map((nombrePrestacion, index) => ({
        lineaDetalle: index + 1,
        nombrePrestacion,
        estado,
        numeroOrden: line.numeroOrden,
        lineaDetalleOrden: line.lineaDetalle,
      })),
    }),
  };
};

/** The line under which all therapies of a treatment stand, when it books them together. */
const groupRecord = (world: World, treatment: Treatment) => {
  const therapies = treatment.lines.filter((one) => one.kind === 'therapy');
  if (!treatment.therapiesAtOnce || !therapies.length) return null;
  const records = therapies.map((line) => lineRecord(world, treatment, line));
  const open = records.filter((one) => one.esRealizado === 'N');
  const stateOf = ({ estado, esCaducado }: (typeof records)[number]) =>
    ({ ATENDIDO: 'Atendida', AGENDADO: 'Agendada' })[estado ?? ''] ?? (esCaducado === 'S' ? 'Caducado' : 'Disponible');
  return {
    ...(open[0] ?? records[0]!),
    tipoCard: 'AGENDA_TERAPIA',
    tipoServicio: 'TERAPIA_AGRUPADA',
    tipoAgenda: 'TERAPIA_FISICA_AGRUPADA',
    lineaDetalleTratamiento: 0,
    nombreServicio: 'TERAPIA FÍSICA',
    estado: open.length ? 'PENDIENTE_AGENDAR' : 'ATENDIDO',
    esPagada: yes(records.every((one) => one.esPagada === 'S')),
    detalleReserva: null,
    cantidadDetalleOrden: records.length,
    cantidadMaximaAgenda: treatment.therapiesAtOnce,
    cantidadRealizada: `${records.length - open.length}/${records.length}`,
    detallesServicios: records.map((one) => ({
      ...one,
      nombreDetalle: one.nombreServicio,
      cantidad: 1,
      estado: stateOf(one),
      numeroOrden: one.idOrden,
      codigoEmpresaOrden: 1,
      habilitaBotonAgendar: undefined,
    })),
  };
};

/** The pending or the done lines of a treatment, of all services or of some. */
export const lineRecords = (world: World, treatment: Treatment, done: boolean, services?: string[]) => {
  const wanted = (kind: LineKind) => !services || services.includes(kinds[kind].tipoServicio);
  const group = wanted('therapy') && groupRecord(world, treatment);
  return [
    ...(group && group.esRealizado === yes(done) ? [group] : []),
    ...treatment.lines
      .filter((line) => !!line.done === done && wanted(line.kind))
      .map((line) => lineRecord(world, treatment, line)),
  ];
};
