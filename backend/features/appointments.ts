import { readDay, writeDay } from '@/core/dates';
import { type ApiRequest, done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { clock, doctorOf, iso, specialtyOf } from '../world/agenda';
import { attentionOf, isOver, pastAppointments } from '../world/attentions';
import { type HomeLaboratoryRequest, homeLaboratoryRequests } from '../world/homeLaboratory';
import { type Appointment, fullName, manages, patientOf, personOf, type World } from '../world/world';
import { agreementOf } from './agreements';

const release = (world: World, codes = '') => {
  const gone = codes.split(',').map(Number);
  const remaining = world.appointments.filter((one) => !gone.includes(one.codigoReserva));
  if (remaining.length === world.appointments.length) refuse(404, 'Esta cita ya no existe.');
  world.appointments = remaining;
  return done('Cita eliminada correctamente.', { mensaje: 'Cita eliminada correctamente.' });
};

const yes = (flag: unknown) => (flag ? 'S' : 'N');
const dayText = (day: string) => readDay(day)!.format('dddd D [de] MMMM');
const between = (day: string, desde?: string, hasta?: string) => {
  const [first, last] = [readDay(desde), readDay(hasta)];
  return (!first || day >= iso(first)) && (!last || day <= iso(last));
};
const appointmentOf = (world: World, code: unknown) =>
  world.appointments.find((one) => one.codigoReserva === Number(code)) ?? refuse(404, 'Esta cita ya no existe.');

/** The days ahead as a user may see them: what he has booked himself, and what his relatives let him see. */
const upcoming = (world: World, query: ApiRequest['query']) => {
  const { codigoUsuario = '', numeroIdentificacion, soloUsuarioSesion, desde, hasta } = query;
  const family = world.relations.filter((one) => one.usuario === codigoUsuario).map((one) => one.persona);
  const patient = numeroIdentificacion ?? patientOf(world, query.numeroPaciente)?.numeroIdentificacion;
  const patients = patient && soloUsuarioSesion !== 'N' ? [patient] : [codigoUsuario, ...family];
  const booked = world.appointments
    .filter((one) => !one.admitted)
    .map((one) => ({ ...one, record: () => record(world, one) }));
  const visits = (query.adicionaSolicitudes === 'S' ? homeLaboratoryRequests(world) : []).map((one) => ({
    ...one,
    to: one.from + 60,
    bookedBy: one.requestedBy,
    record: () => visitRecord(world, one),
  }));
  return [...booked, ...visits]
    .filter((one) => !isOver(one) && patients.includes(one.patient) && between(one.day, desde, hasta))
    .filter((one) => one.bookedBy === codigoUsuario || manages(world, codigoUsuario, one.patient))
    .sort((a, b) => a.day.localeCompare(b.day) || a.from - b.from)
    .map((one) => one.record());
};

const visitRecord = (world: World, one: HomeLaboratoryRequest) => {
  const patient = personOf(world, one.patient)!;
  const { numeroIdentificacion, tipoIdentificacion, numeroPaciente } = patient;
  return {
    codigoSolicitud: String(one.codigoSolicitud),
    codigoPreTransaccion: one.codigoPreTransaccion,
    esLabDomicilio: 'S',
    esOrdenExterna: yes(one.external),
    fecha: writeDay(readDay(one.day)!),
    dia: dayText(one.day),
    horaInicio: clock(one.from),
    nombrePaciente: fullName(patient),
    numeroPaciente,
    numeroIdentificacion,
    tipoIdentificacion: String(tipoIdentificacion),
    estaPagada: yes(one.paid),
    valorPagar: one.paid ? 0 : one.price,
    pacientes: [
      {
        nombrePacienteOrden: fullName(patient),
        numeroIdentificacion,
        tipoIdentificacion,
        examenes: one.exams.map((nombreExamen, i) => ({
          lineaDetalle: i + 1,
          numeroOrden: one.codigoSolicitud,
          nombreExamen,
        })),
      },
    ],
  };
};

/** Why an appointment can't become a virtual one, or null when it can. */
const staysInPerson = (one: Appointment) => {
  if (one.restriction === 'in person only') return 'Tu seguro no cubre esta cita en modalidad virtual.';
  return one.paid ? null : 'Paga tu cita para poder cambiarla a virtual.';
};
const hasVirtualForm = (one: Appointment) =>
  !one.online && !one.service && !!specialtyOf(one.codigoEspecialidad)!.modalidadPrestacionAgenda.online;

const record = (world: World, one: Appointment) => {
  const { centre, nombreMedico } = doctorOf(one.codigoMedico);
  const patient = personOf(world, one.patient)!;
  const specialty = specialtyOf(one.codigoEspecialidad)!;
  const { presencial, online } = specialty.modalidadPrestacionAgenda;
  const service = (one.online ? online : presencial)!;
  const day = readDay(one.day)!;
  const agreement = agreementOf(one.codigoConvenio);
  const fixed = one.restriction === 'fixed date';
  const atDesk = one.restriction === 'pay at the desk';
  return {
    idCita: String(one.codigoReserva),
    fecha: writeDay(day),
    fechaReserva: writeDay(day),
    dia: dayText(one.day),
    horaInicio: clock(one.from),
    horaFin: clock(one.to),
    duracion: `${one.to - one.from} minutos`,
    cantidadIntervalosReserva: String((one.to - one.from) / 30),
    sucursal: one.online ? 'VIRTUAL' : centre.nombreSucursal,
    idSucursal: String(centre.codigoSucursal),
    codigoSucursal: String(centre.codigoSucursal),
    codigoEmpresa: '1',
    idPais: String(centre.city.codigoPais),
    idProvincia: String(centre.city.codigoProvincia),
    idCiudad: String(centre.city.codigoCiudad),
    codigoRegion: String(centre.city.codigoRegion),
    especialidad: specialty.nombreEspecialidad,
    idEspecialidad: String(one.codigoEspecialidad),
    prestacion: service.nombrePrestacion,
    idPrestacion: String(service.codigoPrestacion),
    codigoPrestacion: String(service.codigoPrestacion),
    codigoServicio: String(service.codigoServicio),
    codigoTipoAtencion: one.online ? 'V' : 'P',
    medico: nombreMedico,
    idMedico: String(one.codigoMedico),
    nombrePaciente: fullName(patient),
    numeroPaciente: patient.numeroPaciente,
    numeroIdentificacion: patient.numeroIdentificacion,
    tipoIdentificacion: String(patient.tipoIdentificacion),
    codigoConvenio: one.codigoConvenio,
    secuenciaAfiliado: agreement ? `${patient.numeroPaciente}${agreement.codigoConvenio}` : null,
    idCliente: agreement?.idCliente ?? null,
    aplicaVerificacionConvenio: yes(!!agreement?.asksInsurer),
    esVirtual: yes(one.online),
    esTeleconsulta: yes(one.online),
    idTeleconsulta: one.online ? `/outside/videoconsulta/${one.codigoReserva}` : null,
    esTerapia: yes(specialty.requiereOrden === 'S' && !one.service),
    esImagen: yes(one.service === 'imaging'),
    esProcedimientos: yes(one.service === 'procedure'),
    esSesionOdonto: yes(one.secuenciaPlanTto),
    secuenciaPlanTto: one.secuenciaPlanTto ?? null,
    numeroSesion: one.numeroSesion ?? null,
    tiempoSesion: one.secuenciaPlanTto ? one.to - one.from : null,
    urlImagenTipoServicio: specialty.imagen,
    estaPagada: yes(one.paid),
    pagado: yes(one.paid),
    permitePagoReserva: yes(!one.paid && !atDesk),
    mensajePagoReserva: atDesk ? 'Esta cita se paga en la caja del centro médico.' : null,
    valorPagar: one.paid ? 0 : one.price,
    mensajeEstado: one.paid ? 'Cita Pagada' : 'Pago Pendiente',
    colorEstado: one.paid ? '#1E8E5A' : '#B3261E',
    permiteReserva: 'S',
    permiteCambiar: yes(!fixed),
    esPricing: yes(fixed),
    mensajeInformacion: fixed ? 'Esta cita tiene un precio especial, por eso no se puede cambiar de fecha.' : null,
    habilitaCambioModalidad: yes(one.secuenciaPlanTto || hasVirtualForm(one)),
    aplicaCambioModalidad: yes(hasVirtualForm(one) && !staysInPerson(one)),
    mensajeValidacion1: staysInPerson(one) ?? 'Tu cita será *virtual*, con el mismo médico y a la misma hora.',
    mensajeValidacion2: 'Después del cambio no podrás volver a la modalidad presencial.',
    secuenciaTransaccion: one.codigoReserva,
    esEmbarazada: one.esEmbarazada ?? 'N',
    numeroOrden: one.numeroOrden ?? null,
    lineaDetalleOrden: one.lineaDetalle ?? null,
    codigoEmpresaOrden: one.codigoEmpOrden ?? null,
  };
};

const pastRecord = (world: World, one: Appointment) => {
  const shown = record(world, one);
  const attention = attentionOf(one);
  return {
    ...shown,
    codigoReserva: one.codigoReserva,
    secuenciaAtencion: attention,
    nombreSucursal: shown.sucursal,
    codigoEspecialidad: one.codigoEspecialidad,
    nombreEspecialidad: shown.especialidad,
    codigoProfesional: one.codigoMedico,
    nombreProfesional: shown.medico,
    modalidad: one.online ? 'ONLINE' : 'PRESENCIAL',
    mensajeEstado: attention ? 'Atendido' : 'No Atendido',
    urlEncuesta: '/outside/experiencia',
    permiteReserva: yes(shown.esTerapia === 'N' && shown.esSesionOdonto === 'N'),
    prestaciones: [
      {
        codigoPrestacion: shown.codigoPrestacion,
        idPrestacion: shown.idPrestacion,
        nombrePrestacion: shown.prestacion,
        codigoServicio: shown.codigoServicio,
      },
    ],
  };
};

/** A consultation in person leaves a prescription, an order and two certificates; nothing else leaves any. */
const documentsOf = ({ codigoReserva: code, online, service }: Appointment) =>
  online || service
    ? []
    : [
        { tipoServicio: 'RECETA', nombreDocumento: 'RECETA MÉDICA', numeroOrden: code * 10, secuenciaReceta: code },
        { tipoServicio: 'ORDEN', nombreDocumento: 'ORDEN DE LABORATORIO', numeroOrden: code * 10 + 1 },
        ...['ASISTENCIA', 'REPOSO'].map((tipoCertificado, i) => ({
          tipoServicio: 'CERTIFICADO',
          tipoCertificado,
          nombreDocumento: `CERTIFICADO DE ${tipoCertificado}`,
          numeroTransaccion: code * 10 + 2 + i,
        })),
      ];

const procedures = ['LIMPIEZA DENTAL', 'RESTAURACIÓN CON RESINA', 'APLICACIÓN DE FLÚOR'];

export const appointments = {
  'GET agenda/citasVigentes': (world, { query }) => upcoming(world, query),
  'GET agenda/historialCitas': (world, { query }) =>
    pastAppointments(world)
      .filter((one) => one.patient === query.numeroIdentificacion)
      .filter((one) => between(one.day, query.fechaInicio, query.fechaFin))
      .map((one) => pastRecord(world, one)),
  'GET hc/archivos/documentos': (world, { query }) =>
    documentsOf(
      pastAppointments(world).find((one) => attentionOf(one) === Number(query.secuenciaAtencion)) ??
        refuse(404, 'No encontramos esta atención.'),
    ),
  'POST agenda/cambiarModalidadCita': (world, { body }) => {
    const one = appointmentOf(world, body.codigoReserva);
    if (one.online) refuseRepeat(world, 'Esta cita ya es virtual.', 409);
    const reason = hasVirtualForm(one) ? staysInPerson(one) : 'Esta especialidad no atiende citas virtuales.';
    if (reason) refuse(400, reason);
    one.online = true;
    const link = `/outside/videoconsulta/${one.codigoReserva}`;
    return { idTeleconsulta: link, urlTeleconsulta: link, plataformaTeleconsulta: 'HALBO', emailEnviado: true };
  },
  'GET tratamientos/consultaDetalleSesion': (world, { query }) => {
    const one = appointmentOf(world, query.codigoReserva);
    if (one.secuenciaPlanTto !== Number(query.secuenciaPlanTto)) refuse(404, 'No encontramos esta sesión.');
    return {
      nombreServicio: 'Odontología',
      descripcion: `Sesión ${one.numeroSesion}`,
      codigoEspecialidad: one.codigoEspecialidad,
      habilitaBotonAgendar: 'S',
      permiteAgendarSesion: 'S',
      tiempoSesion: one.to - one.from,
      duracion: `${one.to - one.from} minutos`,
      // The cleaning comes with the plan.
      detallesPrestacion: procedures.map((nombrePrestacion, i) => ({
        lineaDetalle: i + 1,
        nombrePrestacion,
        cantidad: 1,
        esPagado: yes(one.paid || i === 0),
      })),
    };
  },
  'GET agenda/reservas/ingresos': (world, { query }) => {
    const patient = patientOf(world, query.idPaciente);
    return world.appointments
      .filter((one) => one.admitted && one.patient === patient?.numeroIdentificacion)
      .map((one) => {
        const { centre, nombreMedico } = doctorOf(one.codigoMedico);
        return {
          codigoReserva: one.codigoReserva,
          codigoIngreso: one.codigoReserva,
          modulo: 'ATENCIÓN PRIORITARIA',
          nombreEspecialidad: specialtyOf(one.codigoEspecialidad)!.nombreEspecialidad,
          nombreSucursal: centre.nombreSucursal,
          fechaAdmision: `${writeDay(readDay(one.day)!)} *${clock(one.from)}*`,
          medico: nombreMedico,
          paciente: fullName(patient!),
          estadoAdmision: 'RESERVADO',
          latitud: String(centre.latitud),
          longitud: String(centre.longitud),
        };
      });
  },
  'PUT agenda/eliminarReserva': (world, { query }) => release(world, query.codigoReserva),
  'PUT agenda/lista/eliminarCita': (world, { query }) => release(world, query.codigoReserva),
} satisfies Endpoints;
