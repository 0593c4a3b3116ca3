import { now, readDay, writeDay } from '@/core/dates';
import { type ApiRequest, done, type Endpoints, refuse } from '../server/api';
import { clock, doctorOf, iso, specialtyOf } from '../world/agenda';
import { type Appointment, fullName, manages, patientOf, personOf, type World } from '../world/world';
import { agreementOf } from './agreements';

const release = (world: World, codes = '') => {
  const gone = codes.split(',').map(Number);
  const remaining = world.appointments.filter((one) => !gone.includes(one.codigoReserva));
  if (remaining.length === world.appointments.length) refuse(404, 'Esta cita ya no existe.');
  world.appointments = remaining;
  return done('Cita eliminada correctamente.', { mensaje: 'Cita eliminada correctamente.' });
};

/** The days ahead as a user may see them: what he has booked himself, and what his relatives let him see. */
const upcoming = (world: World, query: ApiRequest['query']) => {
  const { codigoUsuario = '', numeroIdentificacion, soloUsuarioSesion, desde, hasta } = query;
  const family = world.relations.filter((one) => one.usuario === codigoUsuario).map((one) => one.persona);
  const patients =
    numeroIdentificacion && soloUsuarioSesion !== 'N' ? [numeroIdentificacion] : [codigoUsuario, ...family];
  const minute = now().format('YYYY-MM-DD HH:mm');
  const [first, last] = [readDay(desde), readDay(hasta)];
  return world.appointments
    .filter((one) => !one.admitted && `${one.day} ${clock(one.to)}` > minute && patients.includes(one.patient))
    .filter((one) => one.bookedBy === codigoUsuario || manages(world, codigoUsuario, one.patient))
    .filter((one) => (!first || one.day >= iso(first)) && (!last || one.day <= iso(last)))
    .sort((a, b) => a.day.localeCompare(b.day) || a.from - b.from);
};

const record = (world: World, one: Appointment) => {
  const { centre, nombreMedico } = doctorOf(one.codigoMedico);
  const patient = personOf(world, one.patient)!;
  const specialty = specialtyOf(one.codigoEspecialidad)!;
  const { presencial, online } = specialty.modalidadPrestacionAgenda;
  const service = (one.online ? online : presencial)!;
  const day = readDay(one.day)!;
  const agreement = agreementOf(one.codigoConvenio);
  const yes = (flag: boolean) => (flag ? 'S' : 'N');
  return {
    idCita: String(one.codigoReserva),
    fecha: writeDay(day),
    fechaReserva: writeDay(day),
    dia: day.format('dddd D [de] MMMM'),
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
    idCliente: agreement?.idCliente ?? null,
    aplicaVerificacionConvenio: yes(!!agreement?.asksInsurer),
    esVirtual: yes(one.online),
    esTeleconsulta: yes(one.online),
    idTeleconsulta: one.online ? `/outside/videoconsulta/${one.codigoReserva}` : null,
    esTerapia: yes(specialty.requiereOrden === 'S'),
    esImagen: 'N',
    esProcedimientos: 'N',
    esSesionOdonto: 'N',
    estaPagada: yes(one.paid),
    pagado: yes(one.paid),
    permitePagoReserva: yes(!one.paid),
    valorPagar: one.paid ? 0 : one.price,
    mensajeEstado: one.paid ? 'Cita Pagada' : 'Pago Pendiente',
    colorEstado: one.paid ? '#1E8E5A' : '#B3261E',
    permiteReserva: 'S',
    permiteCambiar: 'S',
    habilitaCambioModalidad: yes(!one.online && !!online),
    aplicaCambioModalidad: yes(!one.online && !!online),
    secuenciaTransaccion: one.codigoReserva,
    esEmbarazada: one.esEmbarazada ?? 'N',
    numeroOrden: one.numeroOrden ?? null,
    lineaDetalleOrden: one.lineaDetalle ?? null,
    codigoEmpresaOrden: one.codigoEmpOrden ?? null,
  };
};

export const appointments = {
  'GET agenda/citasVigentes': (world, { query }) => upcoming(world, query).map((one) => record(world, one)),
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
