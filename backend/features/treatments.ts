import { today, writeDay } from '@/core/dates';
import type { Endpoints } from '../server/api';
import { doctorOf, specialtyOf } from '../world/agenda';
import { fullName, patientOf } from '../world/world';
import { agreementOf } from './agreements';

export const treatments = {
  'GET tratamientos/obtener_tratamiento_compatible': (world, { query }) => {
    const patient = patientOf(world, query.idPaciente);
    const specialty = specialtyOf(query.codigoPrestacion);
    const found = world.treatments.find(
      ({ patient: treated, codigoMedico }) =>
        treated === patient?.numeroIdentificacion && doctorOf(codigoMedico).treats[0] === specialty?.codigoEspecialidad,
    );
    return found
      ? {
          codigoTratamiento: found.codigoTratamiento,
          codigoEspecialidad: specialty!.codigoEspecialidad,
          nombreEspecialidad: specialty!.nombreEspecialidad,
          fechaTratamiento: writeDay(today().subtract(found.daysAgo, 'day')),
          totalTratamientoRealizados: found.done,
          totalTratamientoEnviados: found.sent,
          porcentajeAvanceTratamiento: Math.round((100 * found.done) / found.sent),
          lineaDetalleTratamiento: 1,
          codigoEmpresaOrden: 1,
          numeroOrden: found.codigoTratamiento,
          lineaDetalleOrden: 1,
          esSeleccion: 'N',
          nombrePaciente: fullName(patient!),
          nombreMedico: doctorOf(found.codigoMedico).nombreMedico,
          nombreConvenio: agreementOf(query.codigoConvenio)?.nombreConvenio ?? 'NINGUNO',
          secuenciaAtenciones: found.codigoTratamiento,
        }
      : null;
  },
} satisfies Endpoints;
