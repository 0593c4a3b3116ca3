import type {
  CityDetails,
  CountryDetails,
  Credentials,
  ProvinceDetails,
  RegisterAccount,
  UserAccountDetails,
  VersionControl,
} from '@/features/account/data/records';
import { merge, reducer, reset } from '../kit';
import { type ActionStatus, notLoading, pending } from '../shapes';
import {
  ForgotPasswordActions,
  NewPasswordActions,
  RegisterActions,
  SettingsActions,
  SettingsBiometricType,
  SignInActions,
  VersionControlActions,
} from './actions';

const account: UserAccountDetails = {
  idUsuario: '',
  numeroPaciente: '',
  nombre: '',
  primerNombre: '',
  segundoNombre: '',
  primerApellido: '',
  segundoApellido: '',
  codigoTipoIdentificacion: 0,
  numeroIdentificacion: '',
  codigoActivacion: null,
  mail: '',
  edad: '',
  sexo: '',
  telefonoMovil: '',
  telefonoFijo: null,
  fotoPerfil: null,
  codigoPais: 0,
  codigoProvincia: 0,
  codigoRegion: 0,
  codigoCiudad: 0,
  fechaNacimiento: '',
  direccionDomicilio: null,
  latitudDomicilio: null,
  longitudDomicilio: null,
  codigoEstadoCivil: null,
  tokenPush: null,
  deviceID: null,
  clave: '',
  cuentaActiva: null,
};

export const initialSignInState = {
  ...notLoading,
  identificacion: '',
  password: '',
  ...account,
  /** Null before an answer, false for an account that still has to be activated. */
  isLoginOK: null as boolean | null,
  /** Says to the servers by which way the user came to what he is doing. */
  tipoFlujo: '',
  credentials: null as Credentials | null,
  tipoServicio: '',
};

export const SignInReducer = reducer(
  initialSignInState,
  SignInActions,
  {
    InitiateSignIn: reset,
    SignInSave: 'credentials',
    // `loading` stays until the screen that goes on from here says `SignInLoading`
    SignInSuccess: (_, user) => ({
      ...user,
      status: 'success',
      error: null,
      isLoginOK: user?.codigoActivacion === null,
    }),
    SignInLoading: { loading: false },
    InitiateNewPassword: (_, fields) => ({ status: 'success', ...fields }),
    SaveTipoFlujo: 'tipoFlujo',
    SaveTipoServicio: 'tipoServicio',
  },
  // Refused credentials go at once.
  { SignIn: { keep: merge, clear: { isLoginOK: null }, failed: { identificacion: '', password: '' } } },
);

export const initialVersionControlState = {
  ...notLoading,
  codigoUsuario: '',
  ...({
    loginActivo: '',
    esVersionCorrecta: '',
    mensajeVersion: null,
    version: null,
    nemonicoTour: null,
    tieneTourPendiente: '',
    idActualizacion: null,
    codigoRastreo: null,
    mostrarAgendaIA: null,
    requiereCalificaTienda: false,
  } as VersionControl),
  /** Whether a newer version may still be announced. */
  showUpdateAppScreen: true,
};

/** A new check forgets the last answer, but not that the user has seen the update screen. */
const checkAgain = ({ showUpdateAppScreen }: typeof initialVersionControlState) => ({
  ...initialVersionControlState,
  status: 'pending' as const,
  showUpdateAppScreen,
});

export const VersionControlReducer = reducer(
  initialVersionControlState,
  VersionControlActions,
  { InititateVersionControl: checkAgain, GetVersionControl: checkAgain, SetShowUpdateAppScreen: 'showUpdateAppScreen' },
  { GetVersionControl: { data: merge } },
);

const noCode = { code: 0, success: false, message: '', data: null as string | null };

export const initialForgotPasswordState = { ...notLoading, ...noCode, identificacion: '', tipoIdentificacion: 0 };

export const ForgotPasswordReducer = reducer(
  initialForgotPasswordState,
  ForgotPasswordActions,
  {
    InitiateForgotPasswordCode: reset,
    RequestForgotPasswordCode: (_, { numeroIdentificacion, tipoIdentificacion }) => ({
      ...pending,
      identificacion: numeroIdentificacion,
      tipoIdentificacion,
    }),
    KeepIdentification: (_, payload) => ({
      identificacion: payload?.identification ?? '',
      status: 'success',
      error: null,
    }),
  },
  { RequestForgotPasswordCode: { data: merge } },
);

export const initialNewPasswordState = { ...notLoading, ...noCode, mail: '' };

export const NewPasswordReducer = reducer(
  initialNewPasswordState,
  NewPasswordActions,
  { InitNewPassword: reset, MailClear: { mail: '' } },
  {
    RequestNewPassword: { data: merge, clear: { code: 0 }, failed: { code: 400 } },
    RequestMail: { data: 'mail' },
  },
);

const listsAtRest = { countries: false, provinces: false, cities: false };

export const initialRegisterState = {
  ...notLoading,
  numeroIdentificacion: '',
  tipoIdentificacion: 0,
  mail: '',
  fechaNacimiento: '',
  telfMovil: '',
  pass: '',
  primerNombre: '',
  primerApellido: '',
  segundoApellido: '',
  genero: '',
  codigoProv: 0 as RegisterAccount['codigoProv'],
  codigoCiudad: 0 as RegisterAccount['codigoCiudad'],
  codPais: 0,
  codigoEstadoCivil: 0 as number | null,
  canalOrigenDigital: '',
  paises: [] as CountryDetails[],
  provincias: [] as ProvinceDetails[],
  ciudades: [] as CityDetails[],
  userExists: null as 'S' | 'N' | null,
  loadingLocations: listsAtRest,
  success: null as boolean | null,
  successRegisterCode: null as boolean | null,
  errorRegisterCode: null as string | null,
  successResendCode: null as boolean | null,
  errorResendCode: null as string | null,
};
type Register = typeof initialRegisterState;

/** A step of one of the three location lists. */
const places = (
  status: ActionStatus,
  { loadingLocations }: Register,
  flag: Partial<typeof listsAtRest>,
  found: Partial<Register> = {},
) => ({ status, loadingLocations: { ...loadingLocations, ...flag }, ...found });

/** The password is needed until the account is made, and not a moment longer. */
const forgetPassword = { pass: '', claveIgual: '' };

export const RegisterReducer = reducer(
  initialRegisterState,
  RegisterActions,
  {
    InitiateRegister: reset,
    GetUserAccountSuccess: (_, { data }) => ({
      userExists: data === null ? 'N' : 'S',
      loading: false,
      status: 'success',
    }),
    GetUserAccountError: (_, { error }) => ({ loading: false, error }),
    InitiateRegisterTwo: (_, form): Partial<Register> => ({
      ...form,
      paises: [],
      provincias: [],
      ciudades: [],
      success: null,
      status: 'success',
    }),
    GetCountries: (now) => places('pending', now, { countries: true }),
    GetCountriesSuccess: (now, paises) => places('success', now, { countries: false }, { paises: paises ?? [] }),
    GetCountriesError: (now) => places('error', now, { countries: false }, { paises: [] }),
    GetProvinces: (now) => places('pending', now, { provinces: true }),
    GetProvincesSuccess: (now, found) => places('success', now, { provinces: false }, { provincias: found ?? [] }),
    GetProvincesError: (now) => places('error', now, { provinces: false }),
    GetCitiesByProvince: (now) => places('pending', now, { cities: true }),
    GetCitiesByProvinceSuccess: (now, found) => places('success', now, listsAtRest, { ciudades: found ?? [] }),
    GetCitiesByProvinceError: (now) => places('error', now, { cities: false }),
    InitiateRegisterCode: { successRegisterCode: null, error: null, status: 'success' },
  },
  {
    GetUserAccount: { keep: merge, clear: { userExists: null } },
    RequestRegisterAccount: {
      keep: merge,
      clear: { success: null },
      done: { success: true, ...forgetPassword },
      failed: { success: false },
    },
    RequestRegisterCode: {
      error: 'errorRegisterCode',
      clear: { successRegisterCode: null },
      done: { successRegisterCode: true },
      failed: { successRegisterCode: false },
    },
    PostResendActivationCode: {
      error: 'errorResendCode',
      keep: merge,
      clear: { successResendCode: null },
      done: { successResendCode: true },
      failed: { successResendCode: false },
    },
  },
);

export const initialSettingsState = {
  error: null as string | null,
  biometricType: SettingsBiometricType.None,
  supportsBiometrics: false,
  supportsTouchId: false,
  supportsFaceId: false,
  aproved: false,
  initiated: false,
  negated: false,
  activacionExitosa: false,
  /** A value of `BiometricType`: the lock that the user has switched on. */
  tipoBiometria: '',
  biometriaDisponible: false,
};

/** Confirming the kind that is set switches it off. */
const switched = (now: typeof initialSettingsState, { biometricType }: Pick<typeof now, 'biometricType'>) =>
  biometricType === now.biometricType ? SettingsBiometricType.None : biometricType;

export const SettingsReducer = reducer(initialSettingsState, SettingsActions, {
  SetBiometricType: merge,
  CheckBiometricSupport: {},
  SetBiometricSupport: merge,
  InitiateBiometricConf: {},
  BiometricConfSuccess: (now, kind) => ({ biometricType: switched(now, kind) }),
  BiometricConfSuccessSuccess: (now, kind) => ({ biometricType: switched(now, kind), aproved: true }),
  BiometricConfFailure: (_, { error }) => ({ error }),
  InitiateBiometricAuth: (_, { biometricType }) => ({ biometricType, initiated: true }),
  BiometricAuthSuccess: { initiated: false },
  BiometricAuthFailure: (_, { error }) => ({ error }),
  checkBiometricApprovedFalse: { aproved: false },
  SetNegated: 'negated',
  SetActivacionExitosa: 'activacionExitosa',
  SetTipoBiometria: 'tipoBiometria',
  SetBiometriaDisponible: 'biometriaDisponible',
});
