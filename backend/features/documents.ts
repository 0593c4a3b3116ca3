/*
 * Builds the PDF documents of past appointments and of treatments. Each of the two finders returns
 * the content or undefined, so they can be chained and a 404 comes when neither has a match. Both
 * put the same block of patient and doctor fields at the head.
 */
import type { Dayjs } from 'dayjs';
import { readDay, writeDay } from '@/core/dates';
import { type ApiRequest, type Endpoints, refuse } from '../server/api';
import { doctorOf, specialtyOf } from '../world/agenda';
import { attentionOf, pastAppointments } from '../world/attentions';
import { medicinesOf } from '../world/medicines';
import { type PdfContent, pdf } from '../world/pdf';
import { dayOf, type Line, treatmentOf } from '../world/treatments';
import { fullName, personOf, type World } from '../world/world';

type Query = ApiRequest['query'];
type Visit = { patient: string; codigoMedico: number; codigoEspecialidad: number };

const notFound = () => refuse(404, 'No encontramos el documento.');

/**
 * Appointments and treatments both have the three properties that this needs. The patient must
 * exist in the world, as the name is read without a check.
 */
const fieldsOf = (world: World, visit: Visit, day: Dayjs): PdfContent['fields'] => [
  ['Paciente', fullName(personOf(world, visit.patient)!)],
  ['Identificación', visit.patient],
  ['Médico', doctorOf(visit.codigoMedico).nombreMedico],
  ['Especialidad', specialtyOf(visit.codigoEspecialidad)?.nombreEspecialidad],
  ['Fecha', writeDay(day)],
];

const prescription = (line: Pick<Line, 'name'>) => ({
  title: 'Receta médica',
  sections: medicinesOf(line).map((one) => ({
    heading: `${one.denominacion} ${one.concentracion}`,
    lines: [`${one.cantidad} ${one.formaFarmaceutica}`, one.indicaciones ?? ''],
  })),
});
const order = (lines: string[]) => ({ title: 'Orden médica', sections: [{ heading: 'Servicios ordenados', lines }] });
/**
 * Exams go before procedures, and the line's own name is the last resort. An empty list of exams
 * still counts as present and gives no services.
 */
const servicesOf = (line: Line) => line.exams?.map(({ name }) => name) ?? line.procedures ?? [line.name];

const ofTreatment = (world: World, { secuenciaAtencion, secuenciaReceta, numeroOrden, tipoServicio }: Query) => {
  // A number that doesn't apply comes empty or as 0.
  const code = Number(tipoServicio === 'RECETA' ? secuenciaReceta : numeroOrden);
  // Without a usable attention number, the treatment is derived from the order's: 70102 / 100,
  // rounded down, gives 701.
  const treatment = treatmentOf(world, Number(secuenciaAtencion) || Math.floor(code / 100));
  const lines = treatment?.lines.filter((one) => one.numeroOrden === code);
  if (!treatment || !lines?.[0]) return undefined;
  // Lines can share an order number. An order lists the services of every matching line, a
  // prescription reads the first.
  const content = tipoServicio === 'RECETA' ? prescription(lines[0]) : order(lines.flatMap(servicesOf));
  return { ...content, fields: fieldsOf(world, treatment, dayOf(treatment)) };
};

const ofAppointment = (world: World, { secuenciaAtencion, tipoServicio }: Query) => {
  // `attentionOf` is compared with a number, so the text from the query is converted first.
  const appointment = pastAppointments(world).find((one) => attentionOf(one) === Number(secuenciaAtencion));
  if (!appointment) return undefined;
  const fields = fieldsOf(world, appointment, readDay(appointment.day)!);
  if (tipoServicio === 'RECETA') return { ...prescription({ name: '' }), fields };
  if (tipoServicio === 'ORDEN') return { ...order(['BIOMETRÍA HEMÁTICA', 'PERFIL LIPÍDICO']), fields };
  // Whatever is neither RECETA nor ORDEN ends here, a missing type included.
  const lines = ['Que el paciente fue atendido en la fecha indicada.'];
  return { title: 'Certificado médico', fields, sections: [{ heading: 'Se certifica', lines }] };
};

/**
 * The appointment is tried first, so a treatment is looked up just when no past appointment has
 * that attention number.
 */
export const documents = {
  'GET hc/archivos/generarDocumento': (world, { query }) =>
    pdf(ofAppointment(world, query) ?? ofTreatment(world, query) ?? notFound()),
  'GET hc/archivos/reporteAcumulativoAtencion': (world, { query }) => {
    const treatment = treatmentOf(world, query.secuenciaAtencion) ?? notFound();
    return pdf({
      title: 'Informe del tratamiento',
      fields: fieldsOf(world, treatment, dayOf(treatment)),
      sections: [{ heading: 'Servicios ordenados', lines: treatment.lines.map(({ name }) => name) }],
    });
  },
} satisfies Endpoints;
