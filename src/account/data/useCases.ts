import type { Answer } from '@/core/answer';
import type {
  AccountActivation,
  CityDetails,
  CodeDetails,
  CodeReset,
  CountryDetails,
  Credentials,
  GetVersionControlParams,
  NewPass,
  ProvinceDetails,
  PutUpdateTourVersionParams,
  RegisterAccount,
  RequestResendActivationCode,
  UserAccountPayload,
  VersionControlPayload,
} from './records';

export interface SignInUseCase {
  invokeSignIn(asked: Credentials): Promise<UserAccountPayload>;
  invokeRequestResetPassword(asked: CodeReset): Promise<CodeDetails>;
  invokeRequestNewPassword(asked: NewPass): Promise<CodeDetails>;
  invokeGetVersionControl(asked: GetVersionControlParams): Promise<VersionControlPayload>;
  invokePutUpdateTourVersion(asked: PutUpdateTourVersionParams): Promise<Answer>;
}

export interface RegisterUseCase {
  invokeGetUserAccount(tipoIdentificacion: number, numeroIdentificacion: string): Promise<UserAccountPayload>;
  invokeGetCountries(): Promise<Answer<CountryDetails[]>>;
  invokeGetProvinces(codigoPais: number): Promise<Answer<ProvinceDetails[]>>;
  invokeGetCitiesByProvince(codigoPais: number, codigoProvincia: number): Promise<Answer<CityDetails[]>>;
  invokeRequestRegisterAccount(account: RegisterAccount): Promise<CodeDetails>;
  invokeRequestRegisterCode(activation: AccountActivation): Promise<CodeDetails>;
  invokeRequestResendActivationCode(asked: RequestResendActivationCode): Promise<CodeDetails>;
}
