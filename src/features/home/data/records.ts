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
