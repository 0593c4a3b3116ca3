import * as v from 'valibot';
import {
  envelope,
  flag,
  list,
  looseObject,
  neededFlag,
  neededNumber,
  neededText,
  number,
  OutcomeSchema,
  object,
  optional,
  reader,
  text,
} from '@/core/schema';

/** A service that a package includes, with what it consists of. */
const PromotionDetailSchema = object({
  nombreServicio: neededText,
  detalles: list(object({ nombreComercial: neededText })),
});
export type PromotionDetail = v.InferOutput<typeof PromotionDetailSchema>;

export const PackageItemSchema = object({
  codigoEmpresaPaquete: number,
  codigoPaquete: neededNumber,
  nombrePaquete: neededText,
  urlImagen: text,
  urlImagenTam2: text,
  descripcionPaquete: text,
  /** The patient for whom it is suggested or was bought. */
  idPaciente: neededNumber,
  nombrePaciente: neededText,
  fechaCaducidad: text,
  esCaducada: flag,
  valorAnteriorPaquete: number,
  porcentajeDescuento: number,
  valorTotalPaquete: number,
  /** Identifies a package once a patient has bought it. */
  secuenciaPaquetePaciente: number,
  nombreComercialPaquete: text,
  esArchivado: flag,
  detallePromocion: list(PromotionDetailSchema),
});
export type PackageItem = v.InferOutput<typeof PackageItemSchema>;

/** One page of a list; `cantidadItems` counts all pages. */
export const PackageDataSchema = object({
  tienePermisoAdmin: neededFlag,
  cantidadItems: neededNumber,
  items: v.array(PackageItemSchema),
});
export type PackageData = v.InferOutput<typeof PackageDataSchema>;
export const PackagesPayloadSchema = envelope(optional(PackageDataSchema));
export const DtoToPackagesPayload = reader(PackagesPayloadSchema);

export const ReserveDetailSchema = object({
  codigoReserva: number,
  estadoReserva: text,
  fechaReserva: text,
  horaReserva: text,
  /** Null for an appointment in person. */
  idTeleconsulta: text,
  codigoMedicoReserva: number,
  nombreMedicoReserva: text,
  habilitaBotonCambio: text,
  mensajeInformacion: text,
  mensajeEstado: text,
  esPricing: text,
  nombreSucursal: text,
  codigoSucursal: number,
  esEmbarazada: text,
  secuenciaTransaccion: number,
  idPais: number,
  idProvincia: number,
  idCiudad: number,
  idCiudadCompuesto: text,
  nombreBotonCambiar: text,
  colorBotonCambiar: text,
  permiteCambiar: text,
  aplicaCambioModalidad: text,
  mensajeCambioModalidad: text,
  mensajeValidacion1: text,
  mensajeValidacion2: text,
});
export type ReserveDetail = v.InferOutput<typeof ReserveDetailSchema>;

/** Goes back whole with the reservation, so it keeps the fields that the app doesn't know. */
const PackageOrderLineSchema = looseObject({ numeroOrden: number, lineaDetalle: number });

/** One service of a bought package. */
export const PatientPackageDetailSchema = object({
  nombreDetalle: neededText,
  cantidad: number,
  estado: neededText,
  numeroOrden: number,
  lineaDetalleOrden: number,
  codigoEmpresaOrden: number,
  itemPaquete: optional(PackageOrderLineSchema),
  detalleReserva: optional(ReserveDetailSchema),
});
export type PatientPackageDetail = v.InferOutput<typeof PatientPackageDetailSchema>;

/** The services of one kind in a bought package. */
export const PatientPackageSchema = object({
  nombreAgrupacion: text,
  codigoServicio: neededNumber,
  nombreServicio: neededText,
  tipoServicio: neededText,
  tipoCard: text,
  tipoAgenda: text,
  codigoPrestacion: neededNumber,
  nombrePrestacion: neededText,
  nombreDetallePromocion: text,
  /** How much of it is used, as the patient reads it. */
  cantidad: neededText,
  urlImagenTipoServicio: text,
  verResultados: neededFlag,
  esAgendable: neededFlag,
  codigoEspecialidad: number,
  nombreEspecialidad: text,
  esOnline: text,
  cantidadMaximaAgenda: number,
  preparacionPrevia: list(object({ valor: neededText })),
  detalles: list(PatientPackageDetailSchema),
});
export type PatientPackage = v.InferOutput<typeof PatientPackageSchema>;

export const DetailPackageSchema = object({
  numeroContactCenter: text,
  pendientes: list(PatientPackageSchema),
  realizados: list(PatientPackageSchema),
  detallePromocion: list(PromotionDetailSchema),
});
export type DetailPackage = v.InferOutput<typeof DetailPackageSchema>;
export const DetailPackagePayloadSchema = envelope(optional(DetailPackageSchema));
export const DtoToDetailPackagePayload = reader(DetailPackagePayloadSchema);

export const PackageCategorySchema = object({
  nombreCategoria: neededText,
  nemonicoCategoria: neededText,
  urlImagenCategoria: text,
  urlImagenCategoriaSel: text,
});
export type PackageCategory = v.InferOutput<typeof PackageCategorySchema>;
export const PackageCategoryPayloadSchema = envelope(list(PackageCategorySchema));
export const DtoToPackageCategoryPayload = reader(PackageCategoryPayloadSchema);

export const ArchivePackagePayloadSchema = OutcomeSchema;
export const DtoToArchivePackagePayload = reader(ArchivePackagePayloadSchema);

export type EnumPackageFilterType = 'POR_ASIGNAR' | 'SUGERIDOS' | 'ASIGNADO' | 'REALIZADAS' | 'ARCHIVADAS';

/** The categories known today; the shop's filter offers those that the servers list. */
export const EnumPackageCategory = {
  MUJERES: 'M',
  HOMBRES: 'H',
  ADOLESCENTES: 'A',
  NIÑOS: 'N',
  ADULTOS_MAYORES: 'AM',
  HALBO_VIRTUAL: 'QZ',
  PROMOCIONES: 'PM',
  ODONTOLOGICOS: 'O',
} as const;

export type GetPackagesParams = {
  codigoEmpresa: number;
  tipoFiltro: EnumPackageFilterType;
  categoria?: string[] | null;
  page?: number;
  perPage?: number;
  idPaciente?: number;
  idPacienteFiltrar?: number | null;
  estaPagado?: boolean;
  buscarPorPromocion?: string | null;
  verDetalle?: string;
  codigoRastreo?: string | null;
};
/** A package on sale is asked for by its code, a bought one by its number. */
export type GetDetailPackageParams = {
  codigoEmpresa: number;
  secuenciaPaquetePaciente?: number | null;
  codigoPaquete?: number | null;
  codigoRastreo?: string | null;
};
export type GetPackageCategoryParams = { codigoRastreo?: string | null };
export type PutArchivePackageParams = { secuenciaPaquetePaciente: number; codigoRastreo?: string | null };
