import { today, writeDay } from '@/core/dates';
import { doctorOf, specialtyOf } from './agenda';
import { agreementOf } from './agreements';
import type { Table } from './api';
import { fullName, patientOf } from './world';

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
} satisfies Table;
