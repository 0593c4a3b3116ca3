import { base64 } from '@/core/digests';
import { get, post, put } from '@/core/endpoint';
import { canalOrigen, HttpClient } from '@/core/http';
import { once } from '@/core/once';
import { Constant } from '@/core/settings';
import {
  type AccountActivation,
  CodeResetToDto,
  type Credentials,
  CredentialsToDto,
  DtoToCityDetails,
  DtoToCodeDetails,
  DtoToCountryDetails,
  DtoToProvinceDetails,
  DtoToUserAccountDetails,
  DtoToVersionControlPayload,
  type GetVersionControlParams,
  NewPassToDto,
  type PutUpdateTourVersionParams,
  type RegisterAccount,
  type RequestResendActivationCode,
} from './records';

export const SignInRepository = {
  /** The only request that carries an authorisation. */
  signIn$: async (credentials: Credentials, timeout?: number) => {
    const basic = base64(`${credentials.identificacion}:${credentials.password}`);
    const body = CredentialsToDto(credentials);
    return DtoToUserAccountDetails(await new HttpClient().post('seguridad/login', body, basic, canalOrigen, timeout));
  },
  requestResetPassword$: post('seguridad/codigoreset', '', DtoToCodeDetails, { toDto: CodeResetToDto, channel: false }),
  requestNewPassword$: put('seguridad/cuenta/clave', '', DtoToCodeDetails, { toDto: NewPassToDto, channel: false }),
  getVersionControl$: get('seguridad/controlVersion', 'codigoUsuario plataforma version', DtoToVersionControlPayload),
  putUpdateTourVersion$: put('seguridad/actualizaTourVersion', '', DtoToCodeDetails),
};

export class SignInUseCase {
  invokeSignIn = SignInRepository.signIn$;
  invokeRequestResetPassword = SignInRepository.requestResetPassword$;
  invokeRequestNewPassword = SignInRepository.requestNewPassword$;
  invokeGetVersionControl = (params: GetVersionControlParams) =>
    SignInRepository.getVersionControl$({ ...params, version: Constant.appVersion });
  invokePutUpdateTourVersion = (tour: PutUpdateTourVersionParams) => SignInRepository.putUpdateTourVersion$(tour);
}

export const RegisterRepository = {
  getUserAccount$: get('seguridad/cuenta', 'tipoIdentificacion numeroIdentificacion', DtoToUserAccountDetails),
  getCountries$: get('seguridad/paises', '', DtoToCountryDetails),
  getProvinces$: get('seguridad/provincias', 'codigoPais', DtoToProvinceDetails),
  getCitiesByProvince$: get('seguridad/ciudades', 'codigoPais codigoProvincia', DtoToCityDetails),
  requestRegisterAccount$: post('seguridad/cuenta', '', DtoToCodeDetails, { channel: false }),
  requestRegisterCode$: post('seguridad/cuenta/activacion', '', DtoToCodeDetails),
  requestResendActivationCode$: post('seguridad/reenviarCodigoActivacion', '', DtoToCodeDetails),
};

export class RegisterUseCase {
  invokeGetUserAccount = (tipoIdentificacion: number, numeroIdentificacion: string) =>
    RegisterRepository.getUserAccount$({ tipoIdentificacion, numeroIdentificacion });
  invokeGetCountries = RegisterRepository.getCountries$;
  invokeGetProvinces = (codigoPais: number) => RegisterRepository.getProvinces$({ codigoPais });
  invokeGetCitiesByProvince = (codigoPais: number, codigoProvincia: number) =>
    RegisterRepository.getCitiesByProvince$({ codigoPais, codigoProvincia });
  invokeRequestRegisterAccount = (account: RegisterAccount) =>
    RegisterRepository.requestRegisterAccount$({ ...account, canalOrigenDigital: canalOrigen });
  invokeRequestRegisterCode = (activation: AccountActivation) => RegisterRepository.requestRegisterCode$(activation);
  invokeRequestResendActivationCode = (account: RequestResendActivationCode) =>
    RegisterRepository.requestResendActivationCode$(account);
}

export const SignInUseCaseSingleton = { getInstanceSignInUseCase: once(() => new SignInUseCase()) };
export const RegisterUseCaseSingleton = { getInstanceRegisterUseCase: once(() => new RegisterUseCase()) };

export const services = {
  signInService: SignInUseCaseSingleton.getInstanceSignInUseCase,
  registerService: RegisterUseCaseSingleton.getInstanceRegisterUseCase,
};
