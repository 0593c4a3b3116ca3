export type ConfigurationsParams = {
  codigoFlujoProceso: number;
  codigoPantalla: number | string | null;
  tipoFiltro?: string | null;
  valorFiltro?: string | number | null;
  porcentajeDescuento?: number | null;
};
/** Texts and pictures that the network sets for the screens of one flow. */
export type Configuration = {
  codigoFlujoDigital: number;
  nombreFlujoDigital: string;
  canalOrigen: string;
  pantallas: {
    codigoPantalla: number;
    nombrePantalla: string;
    configuraciones: {
      numeroTipoObjeto: number;
      codigoTipoObjeto: number;
      nombreTipoObjeto: string;
      valor: string;
    }[];
  }[];
};

export type LocationsParams = { cercanos: string; longitudUbicacion: number; latitudUbicacion: number };
export type MedicalCenter = { nombreSucursal: string | null; latitud: string | null; longitud: string | null };

/** What an entry of the inbox is about. */
export type NotificationData = {
  nombrePaciente?: string | null;
  tipoIdentificacion?: number | null;
  numeroIdentificacion?: string | null;
  idPaciente?: number | null;
  codigoEmpresa?: number | null;
  codigoConvenio?: string | null;
  nombreConvenio?: string | null;
  permitePago?: string | null;
  esOnline?: string | null;
  esPagada?: string | null;
  codigoEspecialidad?: number | null;
  nombreEspecialidad?: string | null;
  codigoPrestacion?: number | null;
  codigoServicio?: number | null;
  numeroOrden?: number | null;
  lineaDetalleOrden?: number | null;
  codigoSucursal?: number | null;
  nombreSucursal?: string | null;
  fechaReserva?: string | null;
  horaInicio?: string | null;
  horaFin?: string | null;
  nombreMedico?: string | null;
  valor?: number | null;
  valorCanalVirtual?: number | null;
  porcentajeDescuento?: number | null;
  mensajeDescuento?: string | null;
  mensajeAlerta?: string | null;
  mensajeReserva?: string | null;
  codigoReserva?: number | null;
};
