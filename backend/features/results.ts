import { html } from 'hono/html';
import { readDay, today, writeDay } from '@/core/dates';
import { done, type Endpoints, refuse, refuseRepeat } from '../server/api';
import { doctorOf, specialtyOf } from '../world/agenda';
import { pdf } from '../world/pdf';
import { fullName, manages, personOf, seeded, type World } from '../world/world';

const [ana, luis, sara] = ['0900000001', '0900000019', '0900000050'];

type Seed = [
  patient: string,
  tipo: 'LAB' | 'PROC' | 'IMG',
  name: string,
  daysAgo: number,
  doctor: number,
  ...findings: string[],
];
const seeds: Seed[] = [
  [
    ana,
    'LAB',
    'BIOMETRÍA HEMÁTICA',
    6,
    104,
    'Hemoglobina: 13,4 g/dL (12 a 16)',
    'Leucocitos: 6.800/µL (4.500 a 11.000)',
  ],
  [
    ana,
    'LAB',
    'PERFIL LIPÍDICO',
    29,
    101,
    'Colesterol total: 182 mg/dL (hasta 200)',
    'Triglicéridos: 121 mg/dL (hasta 150)',
  ],
  [ana, 'LAB', 'GLUCOSA EN AYUNAS', 29, 101, 'Glucosa: 88 mg/dL (70 a 100)'],
  [ana, 'LAB', 'HORMONA ESTIMULANTE DE LA TIROIDES (TSH) ULTRASENSIBLE', 95, 105, 'TSH: 2,1 mUI/L (0,4 a 4,0)'],
  [ana, 'IMG', 'RADIOGRAFÍA DE TÓRAX', 12, 101, 'Campos pulmonares libres.', 'Silueta cardiaca de tamaño normal.'],
  [ana, 'PROC', 'ELECTROCARDIOGRAMA', 28, 101, 'Ritmo sinusal, 68 latidos por minuto.'],
  [luis, 'LAB', 'EXAMEN DE ORINA', 15, 106, 'Aspecto claro. Densidad: 1,015.', 'No se observan bacterias.'],
  [sara, 'LAB', 'FERRITINA', 9, 104, 'Ferritina: 64 ng/mL (15 a 150)'],
];
const exams = seeds.map(([patient, tipo, name, daysAgo, doctor, ...findings], i) => ({
  code: 8101 + i,
  patient,
  tipo,
  name,
  daysAgo,
  doctor: doctorOf(doctor),
  findings,
}));
type Exam = (typeof exams)[number];

const dayOf = (exam: Exam) => today().subtract(exam.daysAgo, 'day');
const imagePage = (exam: Exam) => (exam.tipo === 'IMG' ? `/outside/visor/${exam.code}` : null);
const examOf = (code: unknown) => exams.find((one) => one.code === Number(code));
const knownExam = (code: unknown) => examOf(code) ?? refuse(404, 'No encontramos el resultado.');

const record = (world: World, exam: Exam) => ({
  codigoOrdenApoyo: exam.code,
  nombreServicio: exam.name,
  codigoEmpresa: 1,
  codigoSucursal: exam.doctor.centre.codigoSucursal,
  nombreSucursal: exam.doctor.centre.nombreSucursal,
  codigoMedicoRemite: exam.doctor.codigoMedico,
  nombreMedicoRemite: exam.doctor.nombreMedico,
  dia: writeDay(dayOf(exam)),
  tipo: exam.tipo,
  urlImagen: imagePage(exam),
  nombrePaciente: fullName(personOf(world, exam.patient)!),
  nombreOrigenResultado: `Consulta de ${specialtyOf(exam.doctor.treats[0])!.nombreEspecialidad.toLowerCase()}`,
});

const ribs = [0, 1, 2, 3, 4, 5, 6].map(
  (i) =>
    `M150 ${60 + 26 * i}c-50-16-${86 + 3 * i} 6-${84 + 4 * i} 44M150 ${60 + 26 * i}c50-16 ${86 + 3 * i} 6 ${84 + 4 * i} 44`,
);
const viewer = (exam: Exam) => html`<!doctype html>
<html lang="es">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>Visor de imágenes</title>
  </head>
  <body style="margin: 0; padding: 16px; background: #0b1018; color: #fff; font: 16px/1.5 sans-serif">
    <main aria-label="Visor de imágenes">
      <h1 style="font-size: 18px">${exam.name}</h1>
      <svg viewBox="0 0 300 300" role="img" aria-label="Imagen de ejemplo" fill="none" stroke="#c9d6e6" stroke-linecap="round">
        <path d="${ribs.join('')}" stroke-width="8" opacity=".6" />
        <path d="M150 20v260" stroke-width="18" stroke-dasharray="6 20" />
      </svg>
      <p>${writeDay(dayOf(exam))}. Imagen de ejemplo.</p>
    </main>
  </body>
</html>`;

/** Who attended whom before the appointments that the world holds. */
const earlierVisits = [
  ...[101, 102, 111].map((codigoMedico) => ({ patient: ana, codigoMedico, codigoEspecialidad: 1 })),
  { patient: ana, codigoMedico: 105, codigoEspecialidad: 3 },
  { patient: ana, codigoMedico: 104, codigoEspecialidad: 4 },
  ...[106, 114].map((codigoMedico) => ({ patient: luis, codigoMedico, codigoEspecialidad: 8 })),
];
const visitsOf = (world: World, patient: unknown) =>
  [...earlierVisits, ...world.appointments.filter((one) => readDay(one.day)?.isBefore(today()))].filter(
    (one) => one.patient === patient,
  );

const requests = seeded(() => new Set<string>());

export const results = {
  'GET examenes/resultadosPorTipo': (world, { query }) => {
    const { codigoUsuario = '', numeroIdentificacion = '', tipoServicio = '' } = query;
    const tienePermisoAdmin = manages(world, codigoUsuario, numeroIdentificacion);
    const [first, last] = [readDay(query.desde), readDay(query.hasta)];
    const items = exams
      .filter((one) => tienePermisoAdmin && one.patient === numeroIdentificacion)
      .filter((one) => tipoServicio.split(',').includes(one.tipo))
      .filter((one) => !(first && dayOf(one).isBefore(first)) && !(last && dayOf(one).isAfter(last)))
      .map((one) => record(world, one));
    return { tienePermisoAdmin, cantidadItems: items.length, items };
  },
  'GET examenes/detalleexamen': (_, { query }) => {
    const exam = examOf(query.codigoOrdenApoyo ?? query.numeroOrden);
    return (
      exam?.findings.map((descripcion) => ({
        nombrePrestacion: exam.name,
        urlVisorWeb: imagePage(exam),
        descripcion,
        escuestaRealizada: 'N',
        codigoOrdenApoyos: String(exam.code),
      })) ?? null
    );
  },
  'GET examenes/archivoresultado': (world, { query }) => {
    const exam = knownExam(query.codigoOrdenApoyo);
    return pdf({
      title: 'Informe de resultados',
      fields: [
        ['Paciente', fullName(personOf(world, exam.patient)!)],
        ['Médico', exam.doctor.nombreMedico],
        ['Centro', exam.doctor.centre.nombreSucursal],
        ['Realizado', writeDay(dayOf(exam))],
      ],
      sections: [{ heading: exam.name, lines: exam.findings }],
    });
  },
  'GET /outside/visor/:code': (_, { path }) =>
    new Response(String(viewer(knownExam(path.code))), { headers: { 'Content-Type': 'text/html; charset=utf-8' } }),

  'GET hc/especialidadesAtendidas': (world, { query }) =>
    [...new Set(visitsOf(world, query.numeroIdentificacion).map((one) => one.codigoEspecialidad))].map((code) => {
      const { codigoEspecialidad, nombreEspecialidad, imagen } = specialtyOf(code)!;
      return { codigoEspecialidad, nombre: nombreEspecialidad, imagen, esOnline: 'N' };
    }),
  'GET hc/doctores': (world, { query }) => {
    const specialty = specialtyOf(query.codigoEspecialidad) ?? refuse(404, 'No encontramos la especialidad.');
    const { codigoEspecialidad, nombreEspecialidad } = specialty;
    const visits = visitsOf(world, query.numeroIdentificacion).filter(
      (one) => one.codigoEspecialidad === codigoEspecialidad,
    );
    return [...new Set(visits.map((one) => one.codigoMedico))].map((codigoMedico) => {
      const { nombreMedico, centre } = doctorOf(codigoMedico);
      const [primerApellido, segundoApellido, primerNombre, segundoNombre] = nombreMedico.split(' ');
      return {
        codigoMedico,
        nombreMedico,
        codigoEspecialidad,
        nombreEspecialidad,
        codigoEmpresa: 1,
        codigoSucursal: centre.codigoSucursal,
        nombreSucursal: centre.nombreSucursal,
        esOnline: 'N',
        imagen: codigoMedico === 111 ? null : `/outside/imagenes/doctor-${codigoMedico}.png`,
        primerApellido,
        segundoApellido,
        primerNombre,
        segundoNombre,
      };
    });
  },
  'POST hc/solicitud': (world, { body: { numeroIdentificacion, motivo, fechaDesde, fechaHasta, doctores } }) => {
    const complete = motivo && readDay(fechaDesde) && readDay(fechaHasta) && doctores?.length;
    if (!complete || !personOf(world, numeroIdentificacion)) refuse(400, 'Faltan datos en tu solicitud.');
    const request = JSON.stringify([numeroIdentificacion, fechaDesde, fechaHasta, doctores]);
    if (requests(world).has(request)) refuseRepeat(world, 'Ya recibimos esta solicitud y la estamos atendiendo.');
    requests(world).add(request);
    return done('Recibimos tu solicitud. Te enviaremos la historia clínica a tu correo.', String(++world.issued));
  },
} satisfies Endpoints;
