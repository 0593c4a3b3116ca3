import { readDay, today } from '@/core/dates';
import { Constant } from '@/core/settings';
import { type Endpoints, refuse } from '../server/api';
import { gynaecology, specialtyOf } from '../world/agenda';
import { fullName, type Person, patientOf, personOf } from '../world/world';

type Refusal = { message: string; call?: boolean; online?: boolean; codigoEspecialidad?: number };
type Rules = {
  covers: number;
  payNow?: boolean;
  asksInsurer?: boolean;
  daysAhead?: number;
  refuses?: Refusal;
  /** A specialty that needs the insurer's leave. */
  authorises?: number;
  payAtDesk?: boolean;
};

const agreement = (codigoConvenio: string, nombreConvenio: string, rules: Rules) => ({
  codigoConvenio,
  nombreConvenio,
  idCliente: `70${codigoConvenio}`,
  ...rules,
});
/** Insurance plans. `covers` is what the insurer pays, in hundredths of the price. */
export const agreements = [
  agreement('15', 'PLAN FAMILIAR', { covers: 75 }),
  agreement('22', 'SEGURO ANDINO', {
    covers: 100,
    asksInsurer: true,
    daysAhead: 5,
    authorises: 4,
    refuses: { codigoEspecialidad: 2, message: 'Tu seguro no cubre citas de dermatología.' },
  }),
  agreement('31', 'SEGURO PACÍFICO', {
    covers: 50,
    payNow: true,
    refuses: { online: true, call: true, message: 'Para agendar una cita virtual con tu seguro, llámanos.' },
  }),
  agreement('40', 'PLAN ANTERIOR', { covers: 0, refuses: { message: 'Tu plan ya no está vigente.' } }),
  agreement('45', 'CONVENIO EMPRESA', { covers: 20, payAtDesk: true }),
];
type Agreement = (typeof agreements)[number];

export const agreementOf = (code: unknown) => agreements.find((one) => one.codigoConvenio === String(code));

const record = (person: Person, { codigoConvenio, nombreConvenio, idCliente, refuses, ...rules }: Agreement) => {
  const refusesAll = !!refuses && !refuses.online && !refuses.codigoEspecialidad;
  return {
    secuenciaAfiliado: Number(`${person.numeroPaciente}${codigoConvenio}`),
    codigoCliente: Number(idCliente),
    nombreCliente: nombreConvenio,
    codigoConvenio,
    codigoEmpresa: 1,
    nombreConvenio,
    nombreConvenioUsuarioFinal: nombreConvenio,
    codigoTipoContrato: 1,
    nombreTipoContrato: 'INDIVIDUAL',
    codigoTipoProducto: 1,
    nombreTipoProducto: 'SALUD',
    codigoTipoConvenio: 1,
    nombreTipoConvenio: 'SEGURO',
    numeroContrato: `C-${codigoConvenio}`,
    fechaInicioConvenio: '01/01/2020',
    fechaFinConvenio: '31/12/2099',
    titularDependiente: 'T',
    esTitular: true,
    descripcionTitularDependiente: 'TITULAR',
    sincronizado: true,
    fechaUltimaSincronizacion: '01/01/2020',
    esProductoMasivo: false,
    requiereAutorizacionAgendamiento: false,
    requiereAutorizacionFacturacion: false,
    nemonicoTipoCredito: 'CREDITO_SERVICIOS',
    carencia: false,
    comisiona: false,
    mora: false,
    grupoFamiliar: [],
    titularConvenio: fullName(person),
    codigoNivelCobertura: '1',
    nombreNivelCobertura: 'NACIONAL',
    region: 'ECUADOR',
    producto: nombreConvenio,
    permiteAgendamientoVirtual: true,
    permiteReservaVideoconsulta: true,
    permitePagoVirtual: true,
    permitePagoVideoconsulta: true,
    permitePagoLab: true,
    aplicaAutorizacionCanal: false,
    aplicaCobertura: 'S',
    permiteReserva: refusesAll ? 'N' : 'S',
    mensajeBloqueoReserva: refusesAll ? refuses.message : 'Puedes reservar con este convenio.',
    lsCanalesDTO: [
      { codigoCanalFacturacion: 1, origenInvocacion: 'APP', status: 'A', activo: true, permitePagoLab: true },
    ],
    permitePago: rules.payAtDesk ? 'N' : 'S',
    mensajeBloqueoPago: rules.payAtDesk ? 'Con este convenio pagas en caja.' : 'Puedes pagar con este convenio.',
    mostrarEnvioLink: 'S',
    rutaImagenConvenio: `/outside/imagenes/seguro-${codigoConvenio}.png`,
    aplicaPagoDigitalObligatorio: rules.payNow ? 'S' : 'N',
    idCliente,
    aplicaVerificacionConvenio: rules.asksInsurer ? 'S' : 'N',
    permiteReservaImagenes: 'S',
    permitePagoImagenes: 'S',
    informacionExternaPlan: null,
    esPlanStar: false,
  };
};

/** What stands last in an insured patient's list, for booking as a private one. */
const privateRecord = (person: Person) => ({
  ...record(person, agreement('', 'NINGUNO', { covers: 0, payNow: true })),
  secuenciaAfiliado: null,
  codigoCliente: null,
  codigoConvenio: null,
  idCliente: null,
  numeroContrato: null,
  aplicaCobertura: null,
  rutaImagenConvenio: null,
});

/** Some insurers take appointments of the next days only, in this channel. */
const dayRefused = (agreement: Agreement | undefined, day: unknown) =>
  !!agreement?.daysAhead && !!readDay(String(day))?.isAfter(today().add(agreement.daysAhead, 'day'));

export const insurance = {
  'GET comercial/paciente/convenios': (world, { query }) => {
    const person = personOf(world, query.numeroIdentificacion) ?? refuse(404, 'No encontramos al paciente.');
    const plans = person.agreements.map((code) => record(person, agreementOf(code)!));
    return query.excluyeNinguno === 'S' || !plans.length ? plans : [...plans, privateRecord(person)];
  },
  'GET comercial/validaCondicionConvenio': (_, { query }) => {
    const refusal = agreementOf(query.codigoConvenio)?.refuses;
    const refused =
      !!refusal &&
      (!refusal.online || query.tipoModalidad === 'ONLINE') &&
      (!refusal.codigoEspecialidad ||
        refusal.codigoEspecialidad === specialtyOf(query.codigoPrestacion)?.codigoEspecialidad);
    return {
      permitePago: refused ? 'N' : 'S',
      permiteReserva: refused ? 'N' : 'S',
      permitePagoSinCredito: !refused,
      mensaje: refused ? refusal.message : null,
      mensajeReserva: refused ? refusal.message : null,
      mensajePago: null,
      numeroContactCenter: refused && refusal.call ? Constant.contactCentre : null,
    };
  },
  'POST comercial/validacionFecha': (_, { body: { fechaSeleccionada, idCliente, estaPagada } }) => {
    const refused =
      estaPagada !== 'S' &&
      dayRefused(
        agreements.find((one) => one.idCliente === String(idCliente)),
        fechaSeleccionada,
      );
    return {
      mensajeValidacion1: refused ? 'Tu seguro solo permite citas de los próximos días.' : null,
      mensajeValidacion2: null,
      numeroContactCenter: refused ? Constant.contactCentre : null,
      aplicaCondicionesSeguro: refused,
      secuenciaTransaccion: null,
      numeroAutorizacion: null,
    };
  },
  'POST comercial/validacionConvenio': (world, { body: { codigoEspecialidad, idPaciente } }) => ({
    requiereControlEmbarazo: Number(codigoEspecialidad) === gynaecology && patientOf(world, idPaciente)?.genero === 'F',
  }),
} satisfies Endpoints;
