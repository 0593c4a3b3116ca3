/** @jest-environment node */
import * as v from 'valibot';
import { today, writeDay } from '@/core/dates';
import { envelope } from '@/core/schema';
import {
  CityDetailsSchema,
  CodeDetailsSchema,
  CountryDetailsSchema,
  ProvinceDetailsSchema,
  UserAccountPayloadSchema,
  VersionControlPayloadSchema,
} from '@/features/account/data/records';
import { CompatibleTreatmentPayloadSchema } from '@/features/booking/data/compatibleTreatment';
import * as booked from '@/features/booking/data/records';
import {
  FamiliarPayloadSchema,
  KinshipPayloadSchema,
  OneFamiliarPayloadSchema,
  PayloadSchema,
} from '@/features/family/data/records';
import { testBackend } from '../server/testing';
import { idOf, iso } from '../world/agenda';
import { digest, rightCode } from '../world/world';

const { ask } = testBackend();

const user = '0900000001';
const waiting = '0900000043';
const credentials = { identificacion: user, password: digest('Clave123') };
const authorised = { Authorization: `Basic ${btoa(`${user}:${credentials.password}`)}` };

const tomorrow = today().add(1, 'day');
const fechaSeleccionada = writeDay(tomorrow);
const hour = (from: number) => idOf({ codigoMedico: 101, day: iso(tomorrow), from, to: from + 30 });
const booking = { numeroIdentificacion: user, usuarioLogin: user, codigoEspecialidad: 1, esOnline: 'N' };
const cardiology = 'online=N&codigoEspecialidad=1&codigoSucursal=1';

// For answers whose feature doesn't say yet how it reads them.
const anything = envelope(v.any());

type Sample = [schema: v.GenericSchema, query?: string, body?: unknown, headers?: Record<string, string>];

/** How the app asks for each answer and reads it, in an order in which all can succeed. */
const walk: Record<string, Sample> = {
  'POST seguridad/login': [UserAccountPayloadSchema, '', credentials, authorised],
  'GET seguridad/cuenta': [UserAccountPayloadSchema, `tipoIdentificacion=2&numeroIdentificacion=${user}`],
  'GET seguridad/paises': [envelope(v.array(CountryDetailsSchema))],
  'GET seguridad/provincias': [envelope(v.array(ProvinceDetailsSchema)), 'codigoPais=1'],
  'GET seguridad/ciudades': [envelope(v.array(CityDetailsSchema)), 'codigoPais=1&codigoProvincia=9'],
  'GET seguridad/controlVersion': [VersionControlPayloadSchema, `codigoUsuario=${user}&plataforma=WEB&version=1.0.0`],
  'PUT seguridad/actualizaTourVersion': [CodeDetailsSchema, '', { codigoUsuario: user }],
  'POST seguridad/cuenta': [
    CodeDetailsSchema,
    '',
    {
      numeroIdentificacion: '0900000035',
      primerNombre: 'Noé',
      primerApellido: 'Gil',
      mail: 'noe@example.com',
      fechaNacimiento: '01/02/1990',
      pass: 'Nueva123',
    },
  ],
  'POST seguridad/reenviarCodigoActivacion': [CodeDetailsSchema, '', { numeroIdentificacion: waiting }],
  'POST seguridad/cuenta/activacion': [
    CodeDetailsSchema,
    '',
    { numeroIdentificacion: waiting, codigoActivacion: rightCode },
  ],
  'POST seguridad/codigoreset': [CodeDetailsSchema, '', { numeroIdentificacion: user }],
  'PUT seguridad/cuenta/clave': [
    CodeDetailsSchema,
    '',
    { codigoUsuario: user, nuevaClave: 'Otra1234', codigoAutorizacion: String(rightCode) },
  ],

  'GET perfil/migrupo': [FamiliarPayloadSchema, `codigoUsuario=${user}&incluyeUsuarioSesion=S`],
  'GET perfil/personas': [OneFamiliarPayloadSchema, `numeroIdentificacion=${waiting}`],
  'GET perfil/tiposparentesco': [KinshipPayloadSchema],
  'POST perfil/migrupo': [
    PayloadSchema,
    '',
    { codigoUsuario: user, numeroIdentificacion: waiting, codigoParentesco: 9 },
  ],
  'PUT perfil/migrupo': [PayloadSchema, '', { idRelacion: '2', codigoParentesco: '4', esAdmin: 'S' }],
  'DELETE perfil/migrupo/:idRelacion': [PayloadSchema],

  'GET configuraciones': [anything, 'codigoFlujoProceso=6&codigoPantalla=13'],
  'GET notificaciones/cantidad': [anything, `codigoUsuario=${user}`],

  'GET comercial/paciente/convenios': [
    booked.ConventionsPayloadSchema,
    `numeroIdentificacion=${user}&tipoIdentificacion=2`,
  ],
  'GET comercial/validaCondicionConvenio': [
    booked.ConventionValidatePayloadSchema,
    'codigoConvenio=31&tipoModalidad=ONLINE',
  ],
  'POST comercial/validacionFecha': [
    booked.ValidateDatePayloadSchema,
    '',
    { fechaSeleccionada, idCliente: '7015', estaPagada: '' },
  ],
  'POST comercial/validacionConvenio': [anything, '', { codigoEspecialidad: 3, idPaciente: 1001 }],

  'GET agenda/ciudades': [booked.CitiesPayloadSchema, 'excluyeVirtual=false'],
  'GET agenda/especialidades': [booked.ChooseSpecialityPayloadSchema, 'online=N'],
  'GET agenda/listado/especialidades': [booked.SpecialtiesListPayloadSchema, 'modalidad=TODAS'],
  'GET agenda/centrosmedicos': [booked.CentersPayloadSchema, 'codigoEspecialidad=1'],
  'GET agenda/listado/centrosMedicos': [booked.MedicalCenterListPayloadSchema, 'codigoCiudad=1-9-901'],
  'GET agenda/fechasdisponibles': [booked.AvailableDateDoctorPayloadSchema, cardiology],
  'GET agenda/medicos/horarios': [anything, `${cardiology}&fechaSeleccionada=${fechaSeleccionada}`],
  'GET agenda/medicos/disponibilidad': [
    booked.HorariosMedicosPayloadSchema,
    `${cardiology}&fechaSeleccionada=${fechaSeleccionada}&fechaSeleccionadaFin=${fechaSeleccionada}`,
  ],
  'GET tratamientos/obtener_tratamiento_compatible': [
    CompatibleTreatmentPayloadSchema,
    'idPaciente=1001&codigoPrestacion=1003',
  ],
  'POST agenda/precio': [booked.PostPricePayloadSchema, `idIntervalos=${hour(480)}&esOnline=N`, {}],
  'POST agenda/lista/precio': [
    booked.PostPriceListPayloadSchema,
    '',
    [{ idIntervalos: hour(480), codigoReserva: 502 }],
  ],
  'POST agenda/reservar': [booked.PostReservePayloadSchema, '', { ...booking, idIntervalos: hour(480) }],
  'POST agenda/reservarPrecio': [booked.PostReservePricePayloadSchema, '', { ...booking, idIntervalos: hour(510) }],
  'POST agenda/validacionReservas': [
    booked.PostValidationReservePayloadSchema,
    '',
    { listaCita: [{ codigoReserva: 502 }] },
  ],
  'GET agenda/citasVigentes': [anything, `codigoUsuario=${user}`],
  'GET agenda/reservas/ingresos': [anything, 'idPaciente=1001'],
  'POST facturacion/crear_pretransaccion': [
    anything,
    '',
    { idPaciente: 1001, tipoServicio: 'CITA', listaCitas: [{ codigoReserva: 502 }] },
  ],
  'PUT agenda/eliminarReserva': [anything, 'codigoReserva=502'],
  'PUT agenda/lista/eliminarCita': [booked.DeleteAppointmentsPayloadSchema, 'codigoReserva=501,503'],
};

test('the app can read every answer', async () => {
  const unread: string[] = [];
  for (const [address, [schema, query = '', body, headers]] of Object.entries(walk)) {
    const [method, path] = address.replace(':idRelacion', '2').split(' ') as [string, string];
    const { text, status, ...answer } = await ask(method, `${path}?${query}`, body, headers);
    const read = v.safeParse(schema, answer);
    if (!answer.success) unread.push(`${address} was refused: ${answer.message}`);
    else if (!read.success) unread.push(`${address}\n${v.summarize(read.issues)}`);
  }
  expect(unread).toEqual([]);
});
