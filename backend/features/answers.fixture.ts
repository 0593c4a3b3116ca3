import { today, writeDay } from '@/core/dates';
import { idOf, iso } from '../world/agenda';
import { digest, rightCode } from '../world/world';

const user = '0900000001';
const waiting = '0900000043';
const credentials = { identificacion: user, password: digest('Clave123') };
const authorised = { Authorization: `Basic ${btoa(`${user}:${credentials.password}`)}` };

const tomorrow = today().add(1, 'day');
const fechaSeleccionada = writeDay(tomorrow);
const hour = (from: number) => idOf({ codigoMedico: 101, day: iso(tomorrow), from, to: from + 30 });
const booking = { numeroIdentificacion: user, usuarioLogin: user, codigoEspecialidad: 1, esOnline: 'N' };
const cardiology = 'online=N&codigoEspecialidad=1&codigoSucursal=1';

// biome-ignore lint/suspicious/noExplicitAny: answers as they come
export type Data = any;
type Sample = [query?: string, body?: unknown, headers?: Record<string, string>];
/** The data of an earlier answer. */
type Earlier = (address: string) => Data;

const bill = (answer: Earlier) =>
  `idPreTransaccion=${answer('POST facturacion/crear_pretransaccion').codigoPreTransaccion}`;
const payer = (answer: Earlier) => ({
  virusu: user,
  numeroIdentificacion: user,
  codigoTransaccion: answer('POST facturacion/crear_transaccion_virtual').codigoTransaccion,
});

/** How to get an answer for each reader of the app, in an order in which all can succeed. */
export const walk: Record<string, Sample | ((answer: Earlier) => Sample)> = {
  'POST seguridad/login': ['', credentials, authorised],
  'GET seguridad/cuenta': [`tipoIdentificacion=2&numeroIdentificacion=${user}`],
  'GET seguridad/paises': [],
  'GET seguridad/provincias': ['codigoPais=1'],
  'GET seguridad/ciudades': ['codigoPais=1&codigoProvincia=9'],
  'GET seguridad/controlVersion': [`codigoUsuario=${user}&plataforma=WEB&version=1.0.0`],
  'PUT seguridad/actualizaTourVersion': ['', { codigoUsuario: user }],
  'POST seguridad/cuenta': [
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
  'POST seguridad/reenviarCodigoActivacion': ['', { numeroIdentificacion: waiting }],
  'POST seguridad/cuenta/activacion': ['', { numeroIdentificacion: waiting, codigoActivacion: rightCode }],
  'POST seguridad/codigoreset': ['', { numeroIdentificacion: user }],
  'PUT seguridad/cuenta/clave': [
    '',
    { codigoUsuario: user, nuevaClave: 'Otra1234', codigoAutorizacion: String(rightCode) },
  ],

  'GET perfil/migrupo': [`codigoUsuario=${user}&incluyeUsuarioSesion=S`],
  'GET perfil/personas': [`numeroIdentificacion=${waiting}`],
  'GET perfil/tiposparentesco': [],
  'POST perfil/migrupo': ['', { codigoUsuario: user, numeroIdentificacion: waiting, codigoParentesco: 9 }],
  'PUT perfil/migrupo': ['', { idRelacion: '2', codigoParentesco: '4', esAdmin: 'S' }],
  'DELETE perfil/migrupo/2': [],

  'GET configuraciones': ['codigoFlujoProceso=6&codigoPantalla=13'],
  'GET notificaciones/cantidad': [`codigoUsuario=${user}`],

  'GET comercial/paciente/convenios': [`numeroIdentificacion=${user}&tipoIdentificacion=2`],
  'GET comercial/validaCondicionConvenio': ['codigoConvenio=31&tipoModalidad=ONLINE'],
  'POST comercial/validacionFecha': ['', { fechaSeleccionada, idCliente: '7015', estaPagada: '' }],
  'POST comercial/validacionConvenio': ['', { codigoEspecialidad: 3, idPaciente: 1001 }],

  'GET agenda/ciudades': ['excluyeVirtual=false'],
  'GET agenda/especialidades': ['online=N'],
  'GET agenda/listado/especialidades': ['modalidad=TODAS'],
  'GET agenda/centrosmedicos': ['codigoEspecialidad=1'],
  'GET agenda/listado/centrosMedicos': ['codigoCiudad=1-9-901'],
  'GET agenda/fechasdisponibles': [cardiology],
  'GET agenda/medicos/horarios': [`${cardiology}&fechaSeleccionada=${fechaSeleccionada}`],
  'GET agenda/medicos/disponibilidad': [
    `${cardiology}&fechaSeleccionada=${fechaSeleccionada}&fechaSeleccionadaFin=${fechaSeleccionada}`,
  ],
  'GET tratamientos/obtener_tratamiento_compatible': ['idPaciente=1001&codigoPrestacion=1003'],
  'POST agenda/precio': [`idIntervalos=${hour(480)}&esOnline=N`, {}],
  'POST agenda/lista/precio': ['', [{ idIntervalos: hour(480), codigoReserva: 502 }]],
  'POST agenda/reservar': ['', { ...booking, idIntervalos: hour(480) }],
  'POST agenda/reservarPrecio': ['', { ...booking, idIntervalos: hour(510) }],
  'POST agenda/validacionReservas': ['', { listaCita: [{ codigoReserva: 502 }] }],

  'GET agenda/citasVigentes': [`codigoUsuario=${user}&numeroIdentificacion=${user}&adicionaSolicitudes=S`],
  'GET agenda/historialCitas': [`numeroIdentificacion=${user}`],
  'GET agenda/reservas/ingresos': ['idPaciente=1001'],
  'GET agenda/disponibilidadSugerida': ['idPaciente=1001&codigoEspecialidad=1&aplicaOnline=N'],
  'GET agenda/reserva/502': [],
  'GET agenda/archivoReserva/502': [],
  'PUT agenda/confirmaTurno': ['', { idReserva: 502 }],
  'POST agenda/cambiarModalidadCita': ['', { codigoReserva: 504 }],
  'GET hc/archivos/documentos': ['secuenciaAtencion=501'],
  'GET tratamientos/consultaDetalleSesion': (answer) => {
    const { idCita, secuenciaPlanTto } = answer('GET agenda/citasVigentes').find((one: Data) => one.secuenciaPlanTto);
    return [`codigoReserva=${idCita}&secuenciaPlanTto=${secuenciaPlanTto}`];
  },

  'GET tratamientos': ['idPaciente=1001'],
  'GET tratamientos/detallesPorServicio': ['idPaciente=1001'],
  'GET tratamientos/terapias': ['idPaciente=1001'],
  'GET tratamientos/701': [],
  'GET tratamientos/702': [],
  'GET tratamientos/704': [],
  'GET tratamientos/notificaciones': [`valorFiltro=1&virusu=${user}`],
  'POST tratamientos/701/valorizacion_servicio': [],
  'PUT tratamientos/701/actualizar_servicio': (answer) => {
    const { codigoPreTransaccion, serviciosIncluyeCompra } = answer('POST tratamientos/701/valorizacion_servicio');
    const service = serviciosIncluyeCompra.find((one: Data) => one.esEditable);
    return [
      '',
      {
        ...service,
        codigoPreTransaccion,
        esIncremento: false,
        cantidadModificada: service.cantidadMaximaPermitida - 1,
      },
    ];
  },
  'GET recetas/detallereceta': ['codigoReceta=70102'],

  'GET comercial/paquetes': ['idPaciente=1001&tipoFiltro=ASIGNADO'],
  'GET comercial/detallePaquete': ['secuenciaPaquetePaciente=801'],
  'GET comercial/categoriasPaquete': [],

  'GET domicilio/laboratorio/ciudades': [],
  'GET domicilio/laboratorio/listaSolicitudes': [`codigoUsuario=${user}&numeroIdentificacion=${user}&esExterna=S`],
  'GET domicilio/laboratorio/coberturaServicio': ['latitud=-2.14&longitud=-79.9'],
  'GET domicilio/laboratorio/preparacionPrevia': ['codigoSolicitud=615'],
  'GET domicilio/laboratorio/disponibilidad': [`codigoSolicitud=615&fecha=${fechaSeleccionada}`],
  'POST domicilio/laboratorio/reserva': (answer) => [
    '',
    {
      ...answer('GET domicilio/laboratorio/disponibilidad')[0].horario[0],
      codigoSolicitud: 615,
      fecha: fechaSeleccionada,
    },
  ],

  'GET perfil/doctores': [`codigoUsuario=${user}`],
  'GET perfil/doctores/favoritos': [`codigoUsuario=${user}`],
  'GET perfil/especialidades': [`codigoUsuario=${user}`],
  'GET perfil/pedienteCalificaciones': [`numeroIdentificacion=${user}&secuenciaAtencion=501`],
  'GET notificaciones/bandeja': [`codigoUsuario=${user}`],
  [`GET politicas/usuarios/${user}`]: [],

  'GET examenes/resultadosPorTipo': [`codigoUsuario=${user}&numeroIdentificacion=${user}&tipoServicio=PROC,IMG`],
  'GET examenes/detalleexamen': ['codigoOrdenApoyo=8105'],
  'GET hc/especialidadesAtendidas': [`numeroIdentificacion=${user}`],
  'GET hc/doctores': (answer) => {
    const { codigoEspecialidad, esOnline } = answer('GET hc/especialidadesAtendidas')[0];
    return [`numeroIdentificacion=${user}&codigoEspecialidad=${codigoEspecialidad}&esOnline=${esOnline}`];
  },

  [`GET fit/indicadores/paciente/${user}`]: [],
  [`GET fit/indicadores/3/paciente/${user}/semanal`]: [`fecha=${writeDay(today())}`],
  [`GET fit/indicadores/3/paciente/${user}/mensual`]: [`fecha=${writeDay(today())}`],
  'GET fit/indicadores/3/metas': [],
  [`GET fit/pacientes/${user}/ultimaSincronizacion`]: [],

  'POST facturacion/crear_pretransaccion': [
    '',
    { idPaciente: 1001, tipoServicio: 'CITA', listaCitas: [{ codigoReserva: 502 }] },
  ],
  'GET facturacion/consultar_datos_factura': (answer) => [`${bill(answer)}&virusu=${user}`],
  'GET facturacion/tarjetas': [`virusu=${user}`],
  'POST facturacion/crear_transaccion_virtual': (answer) => [
    bill(answer),
    { codigoUsuario: user, numeroIdentificacion: user, nombreFactura: 'A', emailFactura: 'a@b.ec', tipoBoton: 'NUVEI' },
  ],
  'POST facturacion/registrar_pago_nuvei': (answer) => {
    const { tokenNuvei } = answer('GET facturacion/tarjetas').find((one: Data) => one.cuatroUltimosDigitos === '0003');
    return [bill(answer), { ...payer(answer), tokenNuvei }];
  },
  'POST facturacion/tarjetas/verificacion': (answer) => ['', { ...payer(answer), valorOTP: '123456' }],

  'PUT agenda/eliminarReserva': ['codigoReserva=502'],
  'PUT agenda/lista/eliminarCita': ['codigoReserva=501,503'],
};
