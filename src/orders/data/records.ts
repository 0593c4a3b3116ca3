/** The patient whose external orders are listed. */
export type ExternalOrderParams = {
  user: object;
  ciSelected: string;
  nameSelected: string;
  /**
   * Text or number: 5 and '5' are not equal under `===`, so convert before comparing.
   */
  typeIdentification: string | number;
  numberPacient: string | number;
};
export type ExternalOrderLocation = {
  reference: string | null;
  codigoCiudad: string | number | null;
  latitud: number | null;
  longitud: number | null;
};
/**
 * Each field may be null but none may be left out.
 */
export type ExternalOrderConvention = {
  codigoEmpConvenio: string | number | null;
  codigoConvenio: string | number | null;
  convention: object | null;
  aplicaPagoDigitalObligatorio: string | null;
  secuenciaAfiliado: number | null;
  aplicaVerificacionConvenio: string | null;
  idCliente: string | number | null;
};
/**
 * `size` and `mime` may be missing, so check them before use.
 */
export type OrderPhoto = { name: string; type: string; uri: string; size?: number; mime?: string };
