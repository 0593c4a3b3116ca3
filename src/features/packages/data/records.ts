export type PackageItem = {
  codigoEmpresaPaquete: number | null;
  codigoPaquete: number;
  nombrePaquete: string;
  urlImagen: string | null;
  urlImagenTam2: string | null;
  descripcionPaquete: string | null;
  idPaciente: number;
  nombrePaciente: string;
  fechaCaducidad: string | null;
  esCaducada: boolean | null;
  valorAnteriorPaquete: number | null;
  porcentajeDescuento: number | null;
  valorTotalPaquete: number | null;
  /** What names a package once a patient has bought it. */
  secuenciaPaquetePaciente: number | null;
  nombreComercialPaquete: string | null;
  esArchivado: boolean | null;
  detallePromocion: IncludedService[] | null;
};
export type IncludedService = { nombreServicio: string; detalles: { nombreComercial: string }[] };
/** `cantidadItems` counts all pages. */
export type PackageData = { tienePermisoAdmin: boolean; cantidadItems: number; items: PackageItem[] };

/** One service of a bought package, and the group it stands in. */
export type PatientPackageDetail = {
  nombreDetalle: string;
  cantidad: number | null;
  estado: string;
  numeroOrden: number | null;
  lineaDetalleOrden: number | null;
  codigoEmpresaOrden: number | null;
  itemPaquete: { numeroOrden: number | null; lineaDetalle: number | null } | null;
  detalleReserva: ReserveDetail | null;
};
export type ReserveDetail = {
  codigoReserva: number | null;
  estadoReserva: string | null;
  fechaReserva: string | null;
  horaReserva: string | null;
  nombreMedicoReserva: string | null;
  habilitaBotonCambio: string | null;
  nombreSucursal: string | null;
  codigoSucursal: number | null;
  esEmbarazada: string | null;
  idCiudad: number | null;
};
export type PatientPackage = {
  nombreAgrupacion: string;
  codigoServicio: number;
  nombreServicio: string;
  tipoServicio: string;
  tipoAgenda: string | null;
  codigoPrestacion: number;
  nombrePrestacion: string;
  cantidad: string;
  urlImagenTipoServicio: string | null;
  verResultados: boolean;
  esAgendable: boolean;
  codigoEspecialidad: number | null;
  nombreEspecialidad: string | null;
  esOnline: string | null;
  cantidadMaximaAgenda: number | null;
  preparacionPrevia: { valor: string }[] | null;
  detalles: PatientPackageDetail[] | null;
};
export type DetailPackage = {
  numeroContactCenter: string | null;
  pendientes: PatientPackage[] | null;
  realizados: PatientPackage[] | null;
  detallePromocion: IncludedService[] | null;
};

export type PackageCategory = {
  nombreCategoria: string;
  nemonicoCategoria: string;
  urlImagenCategoria: string | null;
  urlImagenCategoriaSel: string | null;
};

export enum EnumPackageFilterType {
  POR_ASIGNAR = 'POR_ASIGNAR',
  ASIGNADO = 'ASIGNADO',
  REALIZADAS = 'REALIZADAS',
  ARCHIVADAS = 'ARCHIVADAS',
  SUGERIDOS = 'SUGERIDOS',
}
export enum EnumPackageCategory {
  MUJERES = 'M',
  HOMBRES = 'H',
  ADOLESCENTES = 'A',
  NIÑOS = 'N',
  ADULTOS_MAYORES = 'AM',
  HALBO_VIRTUAL = 'QZ',
  PROMOCIONES = 'PM',
  ODONTOLOGICOS = 'O',
}

export type GetPackagesParams = {
  codigoEmpresa: number;
  tipoFiltro: EnumPackageFilterType;
  categoria?: string[] | null;
  page?: number;
  perPage?: number;
  idPaciente?: number | string;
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
