// What a build can be told from outside. Each variable is written out in full, because the bundler replaces it by its value.
// Without any, a browser talks to the backend that served the page, and a phone in development to the one beside it.
const page = (globalThis as { location?: { origin?: string } }).location?.origin;
const beside = `http://${process.env.EXPO_OS === 'ios' ? 'localhost' : '10.0.2.2'}:4000`; // as a simulator calls this machine
const server = process.env.EXPO_PUBLIC_SERVER_URL || (page && page !== 'null' ? page : beside);
const outside = `${server}/outside`;
const contactCentre = process.env.EXPO_PUBLIC_CONTACT_CENTRE || '046009600';

/** The settings of the running app. Only `platform`, `appVersion` and `deviceID` change while it runs. */
export const Constant = {
  /** Codes under which the backend itself says what went wrong. Some payment and treatment screens tell nothing of others. */
  errorServer: { 0: 0, 400: 400, 401: 401, 404: 404, 500: 500 } as Record<number, number>,
  platform: '',
  version: 'v1',
  /** The version of the app, as the device reports it. */
  appVersion: '',
  deviceID: '',

  messageUserError: 'No se encontrarón los parametros necesarios de inicio de sesión',
  messageParameterError: 'No existen los parámetros necesarios para continuar de pantalla.',
  messageUbicationError:
    'No se ha podido obtener la ubicación del usuario por favor revise si esta activo su ubicación',
  messageErrorCatch: 'Opps.. algo ha sucedido con la aplicación ',
  messageNoSelectPacient: 'No se ha seleccionado un paciente para consultar convenios.',
  messagePermission: 'No se pudo obtener los permisos requeridos',
  noPermissionPay: 'Método de pago desactivado',

  baseNewURI: process.env.EXPO_PUBLIC_DIGITAL_URL || `${server}/digitales/v1`,
  baseURI: process.env.EXPO_PUBLIC_EXTERNAL_SERVICES_URL || server,
  baseNewTwoURI: process.env.EXPO_PUBLIC_REPORTS_URL || `${server}/reporteshistoriaclinica/`,
  baseURIKushki: process.env.EXPO_PUBLIC_KUSHKI_URL || `${outside}/kushki/`,
  /** Nuvei's host, which serves the library of its card form, and the jQuery that this library needs. */
  baseURINuvei: process.env.EXPO_PUBLIC_NUVEI_URL || `${outside}/nuvei/`,
  urlJQuery: process.env.EXPO_PUBLIC_JQUERY_URL || `${outside}/nuvei/jquery-1.11.3.min.js`,
  baseURIPaymentez: '',
  Public_Merchant_Id: process.env.EXPO_PUBLIC_KUSHKI_PUBLIC_ID || '00000000000000000000000000000000',
  /** Anybody can read what a client is built with, so there is none unless a build asks for it. */
  Private_Merchant_Id: process.env.EXPO_PUBLIC_KUSHKI_PRIVATE_ID || '',
  PAYMENTEZ_TYPE: 'prod',
  PAYMENTEZ_URL: '',
  PAYMENTEZ_KEY: '',

  /** The same for every user; only the request that adds a favourite doctor carries it. */
  favoriteDoctorCredential: process.env.EXPO_PUBLIC_FAVORITES_CREDENTIAL || 'favoritos',

  typeApp: 'APP_QTA',
  tipoAmbiente: 'PROD',
  linkGoogleMap: process.env.EXPO_PUBLIC_MAP_LINK || `${outside}/mapa?q=`,
  mapsApi: process.env.EXPO_PUBLIC_MAPS_API || `${outside}/maps/api`,
  mapsApiKey: process.env.EXPO_PUBLIC_MAPS_API_KEY || '',
  /** Only a browser needs them: phones bring their own map. */
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES || `${outside}/maps/tiles/{z}/{x}/{y}`,
  garminBroker: process.env.EXPO_PUBLIC_GARMIN_BROKER_URL || `${outside}/broker/`,
  /** As texts give it. */
  contactCentre,
  /** As "Llamar" dials it, where a short number in the texts isn't all that a phone needs. */
  contactCentreLine: process.env.EXPO_PUBLIC_CONTACT_CENTRE_LINE || contactCentre,

  keyUxCam: process.env.EXPO_PUBLIC_UXCAM_KEY || '',
  AMPLITUDES_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_KEY || '',
  appKeyIndigitall: process.env.EXPO_PUBLIC_INDIGITALL_KEY || '',
  senderIdIndigitall: process.env.EXPO_PUBLIC_INDIGITALL_SENDER_ID || '',
  deviceApiIndigitall: process.env.EXPO_PUBLIC_INDIGITALL_DEVICE_API || '',
  isProductionIndigitall: true,

  urlStoreApp: process.env.EXPO_PUBLIC_STORE_URL || `${outside}/tienda`,
  urlStoreAndroid: process.env.EXPO_PUBLIC_PLAY_STORE_URL || `${outside}/tienda/android?id=com.mihalbo.app`,
  urlStoreIos: process.env.EXPO_PUBLIC_APP_STORE_URL || `${outside}/tienda/ios`,
};

export const TYPE_APP = Constant.typeApp;
export const PLAY_STORE_URL = Constant.urlStoreAndroid;
export const APP_STORE_URL = Constant.urlStoreIos;
/** Where this phone gets a newer app. */
export const storePage = () => (Constant.platform === 'ios' ? APP_STORE_URL : PLAY_STORE_URL);
export const TU_EXPERIENCIA_URL = process.env.EXPO_PUBLIC_SURVEY_URL || `${outside}/experiencia`;
export const POLITICA_DATOS_URL = process.env.EXPO_PUBLIC_POLICY_URL || `${outside}/politicas/`;
export const URL_TERMS_AND_CONDITIONS = process.env.EXPO_PUBLIC_TERMS_URL || `${outside}/terminos-y-condiciones/`;

/** Kinds of biometric sensor, as the device names them and as the lock stores them. */
export enum BiometricType {
  Biometrics = 'Biometrics',
  FaceID = 'Face ID',
  TouchID = 'Touch ID',
  None = 'None',
}

/** Whether a reservation that waits for its payment still holds. */
export enum EstadoType {
  DISPONIBLE = 'Disponible',
  CADUCADO = 'Caducado',
  CANCELADO = 'Cancelado',
}
