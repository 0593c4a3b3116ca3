import { base64 } from '@/core/digests';
import { canalOrigen, HttpClient } from '@/core/http';
import { once } from '@/core/once';
import { query } from '@/core/query';
import { Constant } from '@/core/settings';
import {
  type CodeReset,
  CodeResetToDto,
  type Credentials,
  CredentialsToDto,
  DtoToCodeDetails,
  DtoToUserAccountDetails,
  DtoToVersionControlPayload,
  type GetVersionControlParams,
  type NewPass,
  NewPassToDto,
  type PutUpdateTourVersionParams,
} from './records';
import type { SignInUseCase as Service } from './useCases';

/** What an account asks of the servers' "seguridad" addresses. */
export class SignInRepository {
  _iHttpService = new HttpClient();

  async signIn$(credentials: Credentials) {
    const basic = base64(`${credentials.identificacion}:${credentials.password}`);
    return DtoToUserAccountDetails(
      await this._iHttpService.post('seguridad/login', CredentialsToDto(credentials), basic, canalOrigen),
    );
  }
  async requestResetPassword$(asked: CodeReset) {
    return DtoToCodeDetails(await this._iHttpService.post('seguridad/codigoreset', CodeResetToDto(asked)));
  }
  async requestNewPassword$(asked: NewPass) {
    return DtoToCodeDetails(await this._iHttpService.put('seguridad/cuenta/clave', NewPassToDto(asked)));
  }
  async getVersionControl$({ codigoUsuario, plataforma }: GetVersionControlParams) {
    const asked = query({ codigoUsuario, plataforma, version: Constant.appVersion });
    return DtoToVersionControlPayload(await this._iHttpService.get(`seguridad/controlVersion?${asked}`, true));
  }
  async putUpdateTourVersion$(asked: PutUpdateTourVersionParams) {
    return DtoToCodeDetails(await this._iHttpService.put('seguridad/actualizaTourVersion', asked, null, canalOrigen));
  }
}

export class SignInUseCase implements Service {
  _signInRepository = new SignInRepository();

  invokeSignIn = (asked: Credentials) => this._signInRepository.signIn$(asked);
  invokeRequestResetPassword = (asked: CodeReset) => this._signInRepository.requestResetPassword$(asked);
  invokeRequestNewPassword = (asked: NewPass) => this._signInRepository.requestNewPassword$(asked);
  invokeGetVersionControl = (asked: GetVersionControlParams) => this._signInRepository.getVersionControl$(asked);
  invokePutUpdateTourVersion = (asked: PutUpdateTourVersionParams) =>
    this._signInRepository.putUpdateTourVersion$(asked);
}

export const SignInUseCaseSingleton = { getInstanceSignInUseCase: once(() => new SignInUseCase()) };
