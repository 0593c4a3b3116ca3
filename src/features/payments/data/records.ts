/** A request with some of its values in the address and the rest in the body. */
export type Asked = { params: Record<string, unknown>; body: object };

export type BillingParams = {
  idPreTransaccion: number;
  virusu: string;
  codigoTipoIdentificacion?: number;
  numeroIdentificacion?: string;
};
/** Who pays, and by which gateways he may ("S" or "N"). */
export type BillingPerson = {
  codigoUsuario: string | null;
  codigoTipoIdentificacion: number | null;
  nombreCliente: string | null;
  primerNombre: string | null;
  primerApellido: string | null;
  segundoApellido: string | null;
  direccion: string | null;
  email: string | null;
  telefonoCelular: string | null;
  permiteKushki: string | null;
  permitePlaceToPay: string | null;
  permiteNuvei: string | null;
};
export type BillingData = {
  datosFactura: BillingPerson | null;
  totales: {
    subtotal: number | null;
    creditoConvenio: number | null;
    descuentoAplicado: number | null;
    iva: number | null;
    total: number | null;
  } | null;
  detalleServicio: {
    citas: object[] | null;
    detalleOrdenes: object[] | null;
    detallePaquetes: object[] | null;
    detallePacientes: object[] | null;
  } | null;
};

export type PreTransaction = {
  codigoPreTransaccion: number | null;
  mensajeValidacion1: string | null;
  mensajeValidacion2: string | null;
  aplicaCondicionesSeguro: boolean | null;
};
export type VirtualTransaction = {
  codigoTransaccion: number | null;
  linkPagoPTP: string | null;
  reference: string | null;
  orderReference: string | null;
  applicationCode: string | null;
  applicationKey: string | null;
  urlBase: string | null;
};

/** What the gateway says to a card or a payment: "APPROVED", "PENDING" until a code confirms it, or a refusal. */
export type GatewayAnswer = {
  codigoTarjetaSuscrita: number | null;
  tokenNuvei: string | null;
  estado: string | null;
  mensajeNuvei: string | null;
  datosFactura: object | null;
};
export type NuveiPayment = GatewayAnswer & { idPreTransaccion: number | null };
export type SavedCard = {
  codigoTarjetaSuscrita: number | null;
  numeroIdentificacion: string | null;
  codigoSuscripcion: number | null;
  tipoBoton: string | null;
  marca: string | null;
  nemonicoMarca: string | null;
  urlIconoMarca: string | null;
  fechaExpiracion: string | null;
  tarjetaVencida: boolean | null;
  cuatroUltimosDigitos: string | null;
  tokenNuvei: string | null;
  statusNuvei: string | null;
  transactionReferenceNuvei: string | null;
  binNuvei: string | null;
};
export type VerifyCardBody = {
  virusu: string;
  codigoTransaccion: number | null;
  valorOTP: string;
  datosTarjetaSuscrita: object | null;
  canalOrigenDigital: string;
};

/** Kinds of checkout. */
export type ReserveType = 'C' | 'P' | 'Pl' | 'L' | 'MultipleTherapy';
export type SuccessCiteType = 'presential' | 'online' | 'exemptCite' | 'promotion' | 'plan' | 'MultipleTherapy' | 'L';
export type SuccessData = { typeCite: SuccessCiteType; message?: string | null; codeReservation?: number | null };
