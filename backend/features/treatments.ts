import { readDay } from '@/core/dates';
import { type ApiRequest, done, type Endpoints, refuse } from '../server/api';
import { specialtyOf } from '../world/agenda';
import { appointmentOfLine, dayOf, type Line, type Treatment, treatmentOf, treatmentsOf } from '../world/treatments';
import { manages, patientOf, type World } from '../world/world';
import { changeQuantity, promotionRecord, valuation } from './treatmentPurchase';
import { agreementRecord, headerRecord, lineRecords } from './treatmentRecords';

type Query = ApiRequest['query'];

const existing = (world: World, code: unknown) =>
  treatmentOf(world, code) ?? refuse(404, 'No encontramos este tratamiento.');

const isFinished = ({ lines }: Treatment) => lines.every((line) => line.done);

/** A page of a patient's treatments, the newest first. Those for which `record` gives null are left out. */
const pageOf = <T>(world: World, query: Query, record: (treatment: Treatment) => T | null) => {
  const user = patientOf(world, query.idPaciente)?.numeroIdentificacion ?? refuse(404, 'No encontramos al paciente.');
  const patient = patientOf(world, Number(query.idPacienteFiltrar) || query.idPaciente)?.numeroIdentificacion ?? '';
  if (!manages(world, user, patient)) return { tienePermisoAdmin: false, cantidadItems: 0, items: [] };

  const [first, last] = [readDay(query.fechaInicio), readDay(query.fechaFin)];
  const state = query.estadoTratamiento ?? 'TODOS';
  const items = treatmentsOf(world)
    .filter((one) => one.patient === patient && (state === 'TODOS' || isFinished(one) === (state === 'REALIZADO')))
    .filter((one) => !first?.isAfter(dayOf(one)) && !last?.isBefore(dayOf(one)))
    .sort((a, b) => a.daysAgo - b.daysAgo)
    .flatMap((one) => record(one) ?? []);
  const size = Number(query.perPage) || 10;
  const start = ((Number(query.page) || 1) - 1) * size;
  return { tienePermisoAdmin: true, cantidadItems: items.length, items: items.slice(start, start + size) };
};

const fullRecord = (world: World, treatment: Treatment) => ({
  ...headerRecord(world, treatment),
  ...promotionRecord(world, treatment),
  mostrarTerapiasAgrupadas: treatment.therapiesAtOnce ? 'S' : 'N',
  datosConvenio: agreementRecord(world, treatment),
});

export const treatments = {
  'GET tratamientos': (world, { query }) => pageOf(world, query, (one) => headerRecord(world, one)),

  'GET tratamientos/detallesPorServicio': (world, { query }) =>
    pageOf(world, query, (treatment) => {
      const lines = lineRecords(world, treatment, query.esDetalleRealizado === 'S', query.tipoServicio?.split(','));
      if (!lines.length) return null;
      const shown = query.esResumen === 'S' ? Number(query.cantidadDetalles) : lines.length;
      return { ...fullRecord(world, treatment), detallesTratamiento: lines.slice(0, shown) };
    }),

  'GET tratamientos/terapias': (world, { query }) =>
    pageOf(world, query, (treatment) => {
      const detallesTerapias = lineRecords(world, treatment, false, ['TERAPIA']);
      if (!detallesTerapias.length) return null;
      const { nombreConvenio, ...header } = fullRecord(world, treatment);
      const group = {
        aplicaTipo: true,
        tipoTerapia: 'FISICA',
        cantidadDetalle: detallesTerapias.length,
        detallesTerapias,
      };
      return { ...header, NombreConvenio: nombreConvenio, detallesTratamiento: [group] };
    }),

  'GET tratamientos/obtener_tratamiento_compatible': (world, { query }) => {
    const patient = patientOf(world, query.idPaciente)?.numeroIdentificacion;
    const waits = (line: Line) =>
      ['consultation', 'therapy', 'imaging'].includes(line.kind) &&
      line.codigoEspecialidad === specialtyOf(query.codigoPrestacion)?.codigoEspecialidad &&
      !(line.done || line.expired || line.bookingBlocked || appointmentOfLine(world, line));
    const treatment = treatmentsOf(world).find((one) => one.patient === patient && one.lines.some(waits));
    const line = treatment?.lines.find(waits);
    if (!treatment || !line) return null;
    return {
      ...headerRecord(world, treatment),
      lineaDetalleTratamiento: line.number,
      codigoEmpresaOrden: 1,
      numeroOrden: line.numeroOrden,
      lineaDetalleOrden: line.lineaDetalle,
      esSeleccion: 'N',
    };
  },

  'PUT tratamientos/detalle_tratamiento_realizado': (world, { body }) => {
    const line =
      existing(world, body.codigoTratamiento).lines.find(
        (one) => one.number === Number(body.lineaDetalleTratamiento),
      ) ?? refuse(404, 'No encontramos este servicio en el tratamiento.');
    if (line.kind !== 'prescription' && !line.external) refuse(400, 'Este servicio se registra en la central médica.');
    line.done = true;
    return done('Tu tratamiento se actualizó correctamente.');
  },

  'GET tratamientos/:codigoTratamiento{[0-9]+}': (world, { path }) => {
    const treatment = existing(world, path.codigoTratamiento);
    return {
      ...fullRecord(world, treatment),
      pendientes: lineRecords(world, treatment, false),
      realizados: lineRecords(world, treatment, true),
    };
  },
  'POST tratamientos/:codigoTratamiento/valorizacion_servicio': (world, { path }) =>
    valuation(world, existing(world, path.codigoTratamiento)),
  'PUT tratamientos/:codigoTratamiento/actualizar_servicio': (world, { path, body }) =>
    changeQuantity(world, existing(world, path.codigoTratamiento), body),
} satisfies Endpoints;
