/** Codes come as numbers or as their texts, and go back as they came. */
export type Code = string | number | null;

/** An agreement: the plan under which a patient books and pays. "NINGUNO" is that of a private patient. */
export type Convention = {
  secuenciaAfiliado: number | null;
  codigoCliente: number | null;
  nombreCliente: string | null;
  codigoConvenio: Code;
  codigoEmpresa: number | null;
  nombreConvenio: string | null;
  nombreConvenioUsuarioFinal: string | null;
  codigoTipoContrato: number | null;
  nombreTipoContrato: string | null;
  codigoTipoProducto: number | null;
  nombreTipoProducto: string | null;
  codigoTipoConvenio: number | null;
  nombreTipoConvenio: string | null;
  numeroContrato: string | null;
  fechaInicioConvenio: string | null;
  fechaFinConvenio: string | null;
  titularDependiente: string | null;
  esTitular: boolean | null;
  descripcionTitularDependiente: string | null;
  sincronizado: boolean | null;
  fechaUltimaSincronizacion: string | null;
  esProductoMasivo: boolean | null;
  requiereAutorizacionAgendamiento: boolean | null;
  requiereAutorizacionFacturacion: boolean | null;
  nemonicoTipoCredito: string | null;
  carencia: boolean | null;
  comisiona: boolean | null;
  mora: boolean | null;
  grupoFamiliar: object[] | null;
  titularConvenio: string | null;
  codigoNivelCobertura: string | null;
  nombreNivelCobertura: string | null;
  region: string | null;
  producto: string | null;
  permiteAgendamientoVirtual: boolean | null;
  permiteReservaVideoconsulta: boolean | null;
  permitePagoVirtual: boolean | null;
  permitePagoVideoconsulta: boolean | null;
  permitePagoLab: boolean | null;
  aplicaAutorizacionCanal: boolean | null;
  aplicaCobertura: string | null;
  permiteReserva: string | null;
  mensajeBloqueoReserva: string | null;
  lsCanalesDTO: object[] | null;
  permitePago: string | null;
  mostrarEnvioLink: string | null;
  rutaImagenConvenio: string | null;
  aplicaPagoDigitalObligatorio: string | null;
  idCliente: Code;
  aplicaVerificacionConvenio: string | null;
  informacionExternaPlan: object | string | null;
  esPlanStar: boolean | null;
};
/** Whether an agreement allows to book and to pay. */
export type ConventionValidate = {
  permitePago: string | null;
  permiteReserva: string | null;
  permitePagoSinCredito: boolean | null;
  mensaje: string | null;
  mensajeReserva: string | null;
  mensajePago: string | null;
  numeroContactCenter: string | null;
};
/** What an agreement says to a day; without messages the day may be booked. */
export type ValidateDate = {
  mensajeValidacion1: string | null;
  mensajeValidacion2: string | null;
  numeroContactCenter: string | null;
  aplicaCondicionesSeguro: boolean | null;
  secuenciaTransaccion: number | null;
  numeroAutorizacion: number | null;
};

export type Specialty = {
  codigoEspecialidad: number;
  nombre: string;
  imagen: string;
  esOnline: string;
  codigoServicio: number;
  codigoPrestacion: number;
  codigoTipoAtencion: string;
  esOdonto: string;
};
export type ChooseSpeciality = Specialty & { requiereOrden: string };
/** The service under which a specialty is booked in one modality. */
export type ModalityService = {
  codigoServicio: number;
  nombreServicio: string;
  codigoPrestacion: number;
  nombrePrestacion: string;
};
export type SpecialtyList = {
  codigoEspecialidad: number;
  nombreEspecialidad: string;
  imagen: string;
  codigoTipoAtencion: string;
  esOdonto: string;
  requiereOrden: string;
  modalidadPrestacionAgenda: { presencial: ModalityService | null; online: ModalityService | null };
};

export type ReserveCity = {
  codigoPais: number;
  codigoProvincia: number;
  codigoRegion: number | null;
  codigoCiudad: number;
  nombrePais: string;
  nombreProvincia: string;
  nombreCiudad: string;
  codigoTipoSucursal: string;
  nombreTipoSucursal: string;
};
export type City = ReserveCity & { idCiudadCompuesto: string; esDefault: boolean };

type Centre = {
  idCentro: string | null;
  codigoEmpresa: number | null;
  codigoSucursal: number | null;
  nombreSucursal: string | null;
  direccion: string | null;
  permiteReserva: string | null;
  codigoCiudad: Code;
  descripcionCiudad: string | null;
  centroMedico: boolean | null;
  codigoTipoSucursal: string | null;
  nombreTipoSucursal: string | null;
  sucursalSinAgenda: boolean | null;
  esPreferida: string | null;
};
type Place = {
  nombre_foto: string | null;
  latitud: string | null;
  longitud: string | null;
  distancia: Code;
  codigoPais: Code;
  codigoProvincia: Code;
  numeroLocalidad: Code;
};
export type Center = Centre & Place & { linkMap: string | null };
export type MedicalCenter = Centre & Place;
export type MedicalCenterList = Centre & {
  nombreFoto: string | null;
  urlUbicacion: string | null;
  horariosAtencion: { dias: string | null; horario: string | null }[] | null;
};

/** A price or a reservation is asked for with some values in the address and the rest in the body. */
export type Asked<B = object> = { params: Record<string, unknown>; body: B };

type Amounts = {
  porcentajeDescuento: number | null;
  valor: number | null;
  valorCanalVirtual: number | null;
  valorDescuento: number | null;
  esExentoACaja: string | null;
  mensajeValidacion: string | null;
  mensajeValidacion2: string | null;
  mensajeDescuento: string | null;
  mensajeAlerta: string | null;
  mensajeAlerta2: string | null;
  mensajeReserva: string | null;
};
type InsurerConditions = {
  aplicaCondicionesSeguro: boolean | null;
  numeroContactCenter: string | null;
  mostraOpcionLlamar: boolean | null;
};
export type PostPriceData = Amounts &
  InsurerConditions & { secuenciaTransaccion: number | null; numeroAutorizacion: number | null };
export type PostPriceListData = Amounts & {
  detalleValores:
    | {
        codigoReserva: number | null;
        secuenciaTransaccion: number | null;
        porcentajeDescuento: number | null;
        valorDescuento: number | null;
        valorTotalVenta: number | null;
        valorTotalCliente: number | null;
        valorTotalCopago: number | null;
      }[]
    | null;
};
export type PostValidationReserveData = {
  aplicaProntoPago: string | null;
  permitePago: string | null;
  citasEnPPA: string | null;
  listaCita: { codigoReserva: number | null; estado: string | null; mensajeEstado: string | null }[] | null;
};
export type PostReserveData = {
  codigoReserva: number | null;
  nombrePaciente: string | null;
  mensaje: string | null;
  aplicaProntoPago: string | null;
  mensajeReserva: string | null;
  linkPago: { mensaje: string | null; kushki: string | null } | null;
  secuenciaTransaccion: number | null;
  permitePago: string | null;
  mensajeBloqueoPago: string | null;
  informacionSeguro:
    | (InsurerConditions & {
        mensajeValidacion1: string | null;
        mensajeValidacion2: string | null;
        valorCita: number | null;
      })
    | null;
};
export type PostReservePriceData = PostReserveData & PostPriceData;

/** A free slot of a doctor. */
export type HorariosMedicos = {
  idIntervalo: string | null;
  horaInicio: string | null;
  horaFin: string | null;
  idMedico: string | null;
  nombreMedico: string | null;
  dia: string | null;
  dia2: string | null;
  nombreSucursal: string | null;
  idSurcursal: number | null;
  porcentajeDescuento: number | null;
  textoPorcentaje: string | null;
  mensajePricing: string | null;
};
export type ChooseDoctor = {
  codigoMedico: number | null;
  nombreMedico: string | null;
  disponibilidad: string | null;
  dia: string | null;
  horario: string | null;
  imagen: string | null;
};

/** A treatment under way to which an appointment could belong; without `codigoTratamiento` there is none. */
export type CompatibleTreatment = {
  codigoTratamiento: number | null;
  codigoEspecialidad: number | null;
  nombreEspecialidad: string | null;
  fechaTratamiento: string | null;
  totalTratamientoRealizados: number | null;
  totalTratamientoEnviados: number | null;
  porcentajeAvanceTratamiento: number | null;
  lineaDetalleTratamiento: number | null;
  codigoEmpresaOrden: number | null;
  numeroOrden: number | null;
  lineaDetalleOrden: number | null;
  esSeleccion: string | null;
  nombrePaciente: string | null;
  nombreMedico: string | null;
  nombreConvenio: string | null;
  secuenciaAtenciones: number | null;
};
export type CompatibleTreatmentQuery = {
  codigoEmpresa: Code;
  idPaciente: Code;
  codigoPrestacion: Code;
  codigoServicio: Code;
  codigoConvenio: Code;
  esOdonto: string;
};
