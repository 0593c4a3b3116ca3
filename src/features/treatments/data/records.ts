export type MyTreatment = { codigoTratamiento: number | null };
/** A page of a list. Without `tienePermisoAdmin` the user may not see this patient's treatments. */
export type TreatmentsPage<T> = { tienePermisoAdmin: boolean; cantidadItems: number; items: T[] };

/** One service that a doctor has ordered. */
export type TreatmentDetails = {
  codigoTratamiento: number | null;
  lineaDetalleTratamiento: number | null;
  tipoServicio: string | null;
};
export type MyTreatmentDetailsByService = MyTreatment & { detallesTratamiento: TreatmentDetails[] | null };
export type MyTreatmentDetailsById = MyTreatment & {
  idPaciente: number | null;
  aplicaPromocion: string | null;
  pendientes: TreatmentDetails[];
  realizados: TreatmentDetails[];
};
/** A line under which several therapies stand. */
export type GroupedTherapy = TreatmentDetails & {
  detallesServicios: TreatmentDetails[] | null;
  cantidadMaximaAgenda: number | null;
  permiteReserva: string | null;
  mensajeBloqueoReserva: string | null;
};
export type TreatmentHeader = {
  nombreEspecialidad: string | null;
  nombrePaciente: string | null;
  nombreMedico: string | null;
  fechaTratamiento: string | null;
  nombreConvenio: string | null;
  porcentajeAvanceTratamiento: number | null;
  totalTratamientoRealizados: number | null;
  totalTratamientoEnviados: number | null;
};

/** A treatment to which an appointment could belong. */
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
export type CompatibleTreatmentParams = {
  codigoEmpresa: number;
  idPaciente: string | number | null;
  codigoPrestacion: string | number | null;
  codigoServicio: string | number | null;
  codigoConvenio: string | number | null;
  idPacienteFiltrar: string | number | null;
  esOdonto: string;
};

export type ServiceValuationBody = {
  codigoPreTransaccion: number | null;
  canalOrigenDigital: string;
  beneficio?: { codigoEmpresaConvenio: number; codigoConvenio: number; secuenciaAfiliado: number };
};
export type PutServiceValuationBody = {
  canalOrigenDigital: string;
  codigoPreTransaccion: number | null;
  esIncremento: boolean;
  cantidadModificada: number;
  detalleAgrupacionPreTran: object[];
  aplicaControlCantidad: boolean | null;
};
export type ServiceValuation = {
  codigoPreTransaccion: number | null;
  aplicaPromocion: string | null;
  mensajeAplicaPromocion: string | null;
  porcentajeDescuentoPromocion: number | null;
};

export type TreatmentDetailsDoneBody = {
  codigoTratamiento: number | null;
  lineaDetalleTratamiento: number | null;
  ordenes: object[] | null;
  recetas: { secuenciaReceta: number | null; esCompraExterna: boolean; fechaRealizado: string | null }[] | null;
  generarSolicitud: null;
  datosSolicitud: object | null;
  usuario: string | null;
  fechaRealizado: string;
};

/** What a page of orders of one kind of service is asked with. */
export type TreatmentsByServicesParams = {
  codigoEmpresa: number;
  perPage: number;
  esResumen: string;
  tipoServicio: string;
  cantidadDetalles: string;
  aplicaNuevoControl: boolean;
  plataforma: string;
  tieneResultados: string;
  version: string;
  page: number;
  estadoTratamiento: string;
  esDetalleRealizado: string;
  idPaciente?: number;
  idPacienteFiltrar?: string | number;
  fechaInicio?: string;
  fechaFin?: string;
};
