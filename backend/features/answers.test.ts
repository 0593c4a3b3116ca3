/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type * as v from 'valibot';
import { ScreenContentSchema } from '@/core/configuration';
import { dataOfReply, list, neededText } from '@/core/schema';
import { DtoToUserAccountDetails } from '@/features/account/data/records';
import { DoctorSchema } from '@/features/booking/data/records';
import { AgreementsSchema } from '@/features/externalOrders/data/records';
import { AnyFamiliarSchema } from '@/features/family/data/records';
import { PaymentLinkSchema } from '@/features/payments/data/records';
import { ReservationDetailSchema, ReservationPictureSchema } from '@/features/payments/data/reservation';
import { SlotSchema } from '@/features/priority/data/records';
import { PromotionCheckSchema } from '@/features/treatments/data/records';
import { testBackend } from '../server/testing';
import { type Data, walk } from './answers.fixture';

// Other servers write the same answers in other forms. Every reader of the app gets this backend's answers with one
// field changed at a time.

type Reader = { address: string; file: string; direct: boolean; read: (body: Data) => Data };

// Each row of a table of requests reports itself. Those of a repository are validated, all others are direct calls.
jest.mock('@/core/endpoint', () => {
  const kit = jest.requireActual('@/core/endpoint');
  const rows: Reader[] = [];
  const reporting =
    (name: string, method: string) => (path: string, line: string, read: Reader['read'], options: object) => {
      const [, feature, table] = /(\w+)[\\/](?:data[\\/])?(\w+)\.ts:/.exec(new Error().stack!) ?? [];
      const file = `${feature}/${table}`;
      rows.push({
        address: `${method} ${path}`,
        file,
        read,
        direct: !/(useCases|repositories|configuration)$/.test(file),
      });
      return kit[name](path, line, read, options);
    };
  return {
    rows,
    get: reporting('get', 'GET'),
    post: reporting('post', 'POST'),
    ask: reporting('ask', 'POST'),
    put: reporting('put', 'PUT'),
    del: reporting('del', 'DELETE'),
  };
});

const root = join(__dirname, '../../src');
const sources = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
  .map((name) => ({ path: join(root, name), code: readFileSync(join(root, name), 'utf8') }));
for (const { path, code } of sources) if (code.includes("/endpoint';")) require(path);

/** What screens read of the older layer's replies, by the name that the schema has where they read it. */
const replies: Record<string, [address: string, schema: v.GenericSchema]> = {
  ScreenContentSchema: ['GET configuraciones', ScreenContentSchema],
  AnyFamiliarSchema: ['GET perfil/migrupo', list(AnyFamiliarSchema)],
  AgreementsSchema: ['GET comercial/paciente/convenios', AgreementsSchema],
  neededText: ['GET agenda/fechasdisponibles', list(neededText)],
  DoctorSchema: ['GET agenda/medicos/horarios', list(DoctorSchema)],
  SlotSchema: ['GET agenda/medicos/disponibilidad', list(SlotSchema)],
  ReservationDetailSchema: ['GET agenda/reserva/{code}', ReservationDetailSchema],
  ReservationPictureSchema: ['GET agenda/archivoReserva/{code}', ReservationPictureSchema],
  PaymentLinkSchema: ['PUT agenda/confirmaTurno', PaymentLinkSchema],
  PromotionCheckSchema: ['POST tratamientos/{code}/valorizacion_servicio', PromotionCheckSchema],
};

const readers: Reader[] = [
  ...jest.requireMock('@/core/endpoint').rows,
  { address: 'POST seguridad/login', file: 'account', direct: false, read: DtoToUserAccountDetails },
  ...Object.values(replies).map(([address, schema]) => ({
    address,
    file: 'reply',
    direct: true,
    read: (body: Data) => ({ data: dataOfReply(schema, body) }),
  })),
];

/** By feature: the fields of validated answers for which the servers promise no form all the same. */
const line = '(pendientes|realizados|detallesTratamiento|detallesTerapias)';
const unlisted: Record<string, RegExp> = {
  account: /^POST seguridad\/(?!login).* data$|^PUT .* data$/,
  appointments: /urlImagenTipoServicio|historialCitas data.codigoConvenio|Sesion data.(nombreServicio|duracion)/,
  assistant: /aplicaFlujoIA/,
  booking:
    /convenios data.(nombreAseguradora|mensajeBloqueoPago|\w+Imagenes|lsCanalesDTO.(nemonico|esCanalDigital|activo))$/,
  doctors: /favoritos data.(dia|idCiudad|codigoConvenio)/,
  family: /nombrePaciente/,
  orders:
    /mostrarTerapiasAgrupadas|aplicaCobertura|detallesServicios|detallesTratamiento.(cantidadMaximaAgenda|cantidadDetalleOrden|montoIva)/,
  payments:
    /mostraOpcionLlamar|numeroContactCenter|detalleExamenes.nombrePrestacion|(nuvei|verificacion) data.datosFactura/,
  treatments: new RegExp(
    `aplicaCobertura|${line}.(codigoSucursal|montoIva|parametrosReglasNegocioDTO)|detallesServicios.(habilitaBotonAgendar|itemPaquete|codigoEmpresa|secuenciaReceta|cantidadDetalleOrden)\\b`,
  ),
};
/** Without these an entry of a direct call's list is left out. */
const identifying =
  /(bandeja data.codigoNotificacion|data.codigoSolicitud|data.secuenciaCalificacion|migrupo data.numeroIdentificacion|rangoAtencion|seguridad\/(paises data.\w+Pais|provincias data.\w+Provincia|ciudades data.\w+Ciudad))$/;
/** Without these a direct write has not succeeded. */
const made = /^POST .*reservar? data.codigoReserva$/;

const { ask } = testBackend();
const answers = new Map<string, Data>();
beforeAll(async () => {
  for (const [address, sample] of Object.entries(walk)) {
    const [method, path] = address.split(' ') as [string, string];
    const [query = '', body, headers] = Array.isArray(sample) ? sample : sample((one) => answers.get(one).data);
    const { text, status, ...answer } = await ask(method, `${path}?${query}`, body, headers);
    if (!answer.success) throw new Error(`${address} was refused: ${answer.message}`);
    answers.set(address, answer);
  }
});

const answersTo = ({ address }: Reader) => {
  const pattern = new RegExp(`^${address.replace(/\{\w+\}/g, '\\d+')}$`);
  return [...answers].filter(([asked]) => pattern.test(asked)).map(([, answer]) => answer);
};
const refused = Symbol('refused');
const leftOut = Symbol('left out');
const attempt = ({ read }: Reader, body: Data) => {
  try {
    return read(body);
  } catch {
    return refused;
  }
};

type Path = (string | number)[];
const isRecord = (value: Data) => !!value && typeof value === 'object' && !Array.isArray(value);
/** Lists are cut to one entry, which keeps the thousands of readings short. */
const short = (value: Data): Data => {
  if (Array.isArray(value)) return value.slice(0, 1).map(short);
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, one]) => [name, short(one)])) : value;
};
/** Gives a way to put any value at a path. In each list on the way a sound entry stands behind the changed one. */
const placing = (sent: Data, [step, ...rest]: Path): ((value: Data) => Data) => {
  if (step === undefined) return (value) => value;
  const inner = placing(sent[step], rest);
  const sound = short(Array.isArray(sent) ? sent[step as number] : sent);
  return (value) => (Array.isArray(sent) ? [inner(value), sound] : { ...sound, [step]: inner(value) });
};
const found = (read: Data, [step, ...rest]: Path): Data => {
  if (step === undefined || !read || read === refused) return read;
  if (!Array.isArray(read)) return found(read[step], rest);
  return read.length < 2 ? leftOut : found(read[0], rest);
};

/** Each field that a reader gives, once: its name, its usual value, and what the reader makes of another in its place. */
const fieldsOf = (reader: Reader) => {
  const fields = new Map<string, { usual: Data; given: (value: Data) => Data }>();
  const visit = (answer: Data, sent: Data, usual: Data, path: Path) => {
    const name = `${reader.address} ${path.map((step) => (typeof step === 'number' ? '' : step)).join('.')}`.replaceAll(
      '..',
      '.',
    );
    if (path.length && fields.get(name)?.usual == null) {
      const put = placing(answer, path);
      fields.set(name, { usual, given: (value) => found(attempt(reader, put(value)), path) });
    }
    if (!sent || typeof sent !== 'object' || !usual) return;
    const steps: Path = Array.isArray(usual) ? [...usual.keys()] : Object.keys(usual);
    for (const step of steps) visit(answer, sent[step], usual[step], [...path, step]);
  };
  for (const answer of answersTo(reader)) visit(answer, answer, reader.read(answer), []);
  return [...fields].map(([name, field]) => ({ ...field, name, reader }));
};
let fields: ReturnType<typeof fieldsOf>;
const complaints = (judge: (field: (typeof fields)[number]) => unknown) => {
  fields ??= readers.flatMap(fieldsOf);
  return fields.flatMap((field) => {
    const complaint = judge(field);
    return complaint ? `${field.reader.file}: ${field.name}: ${complaint}` : [];
  });
};

test('every reader has an answer to read, and reads it', () => {
  const outcome = { code: 200, success: true, message: 'Hecho' };
  const wantsNoData = (reader: Reader) => attempt(reader, { ...outcome, data: 'Hecho' }) !== refused;
  const isServed = (reader: Reader) => answersTo(reader).some(({ data }) => data && data.length !== 0);
  const names = (some: Reader[]) => some.map(({ file, address }) => `${file}: ${address}`);

  expect(names(readers.filter((one) => !wantsNoData(one) && !isServed(one)))).toEqual([]);
  expect(names(readers.filter((one) => answersTo(one).some((answer) => attempt(one, answer) === refused)))).toEqual([]);
  const schemasOfReplies = sources.flatMap(({ code }) =>
    [...code.matchAll(/dataOfReply\(\s*(?:\w+\()*([\w.]+)/g)].map(([, name]) => name!),
  );
  expect(schemasOfReplies.filter((name) => name !== 'v.unknown' && !(name in replies))).toEqual([]);
});

test('texts, numbers and truth values are read in each of their forms', () => {
  const judged = complaints(({ given }) => {
    const wrong = (value: unknown, ...right: unknown[]) =>
      !right.includes(given(value)) && `can't read ${JSON.stringify(value)}`;
    if (given('x') === 'x') return wrong(true, 'true', 'S', true) || wrong(7, '7', 7);
    if (given(true) === true) return wrong('TRUE', true) || wrong(1, true) || wrong('false', false) || wrong(0, false);
    return given(7) === 7 && wrong(' 7', 7);
  });
  expect(judged).toEqual([]);
  for (const reader of readers)
    for (const answer of answersTo(reader))
      expect(reader.read(short({ ...answer, code: '200', success: 'true' }))).toEqual(reader.read(short(answer)));
});

test('an odd value fails a validated answer, and costs a direct call no more than its field or its entry', () => {
  const judged = complaints(({ name, usual, given, reader }) => {
    const odd = isRecord(usual) ? [[]] : given(7) === 7 && given('x') !== 'x' ? ['', 'x', [[]]] : [[[]]];
    const allowed = () => {
      if (/ (code|success)$/.test(name) || (reader.direct && (name.endsWith(' data') || made.test(name))))
        return [refused];
      const isDay = reader.address.endsWith('fechasdisponibles') && name.endsWith('.') && !reader.direct;
      if (isDay) return [refused, leftOut];
      if (!reader.direct && !name.endsWith(' message') && !unlisted[reader.file.split('/')[0]!]?.test(name))
        return [refused];
      if (name.endsWith('.') || identifying.test(name)) return [leftOut];
      return [null, undefined, '', ...(name.endsWith('migrupo data.tipoIdentificacion') ? [0] : [])];
    };
    const wrong = odd.filter((value) => given(value) !== value && !(allowed() as unknown[]).includes(given(value)));
    return wrong
      .map((value) => `${JSON.stringify(value)} gives ${JSON.stringify(given(value)) ?? String(given(value))}`)
      .join();
  });
  expect(judged).toEqual([]);
});

test('no answer fails for want of a picture', () => {
  const judged = complaints(({ name, given }) => {
    const isPicture = /(imagen|foto|icono)\w*$/i.test(name);
    return isPicture && [null, '', undefined].some((value) => given(value) === refused) && 'is needed';
  });
  expect(judged).toEqual([]);
});

test('a direct write whose answer names no reservation has not succeeded', () => {
  const writes = readers.filter((one) => one.direct && made.test(`${one.address} data.codigoReserva`));
  expect(writes).not.toEqual([]);
  for (const data of [null, {}, { codigoReserva: null }, { codigoReserva: 0 }])
    for (const write of writes) expect(attempt(write, { code: 200, success: true, data })).toBe(refused);
});
