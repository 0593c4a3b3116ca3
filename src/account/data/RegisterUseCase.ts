import { canalOrigen, HttpClient } from '@/core/http';
import { once } from '@/core/once';
import { query } from '@/core/query';
import {
  type AccountActivation,
  DtoToCityDetails,
  DtoToCodeDetails,
  DtoToCountryDetails,
  DtoToProvinceDetails,
  DtoToUserAccountDetails,
  type RegisterAccount,
  type RequestResendActivationCode,
} from './records';
import type { RegisterUseCase as Service } from './useCases';

/** What becoming a user asks of the servers' "seguridad" addresses. */
export class RegisterRepository {
  _iHttpService = new HttpClient();

  _post = async (path: string, record: object) =>
    DtoToCodeDetails(await this._iHttpService.post(`seguridad/${path}`, record, null, canalOrigen));

  async getUserAccount$(tipoIdentificacion: number, numeroIdentificacion: string) {
    const asked = query({ tipoIdentificacion, numeroIdentificacion });
    return DtoToUserAccountDetails(await this._iHttpService.get(`seguridad/cuenta?${asked}`, true));
  }
  async getCountries$() {
    return DtoToCountryDetails(await this._iHttpService.get('seguridad/paises'));
  }
  async getProvinces$(codigoPais: number) {
    return DtoToProvinceDetails(await this._iHttpService.get(`seguridad/provincias?${query({ codigoPais })}`, true));
  }
  async getCitiesByProvince$(codigoPais: number, codigoProvincia: number) {
    const asked = query({ codigoPais, codigoProvincia });
    return DtoToCityDetails(await this._iHttpService.get(`seguridad/ciudades?${asked}`, true));
  }
  requestRegisterAccount$ = (account: RegisterAccount) =>
    this._post('cuenta', { ...account, canalOrigenDigital: canalOrigen });
  requestRegisterCode$ = (activation: AccountActivation) => this._post('cuenta/activacion', activation);
  requestResendActivationCode$ = (asked: RequestResendActivationCode) => this._post('reenviarCodigoActivacion', asked);
}

export class RegisterUseCase implements Service {
  _registerRepository = new RegisterRepository();

  invokeGetUserAccount = (tipoIdentificacion: number, numeroIdentificacion: string) =>
    this._registerRepository.getUserAccount$(tipoIdentificacion, numeroIdentificacion);
  invokeGetCountries = () => this._registerRepository.getCountries$();
  invokeGetProvinces = (codigoPais: number) => this._registerRepository.getProvinces$(codigoPais);
  invokeGetCitiesByProvince = (codigoPais: number, codigoProvincia: number) =>
    this._registerRepository.getCitiesByProvince$(codigoPais, codigoProvincia);
  invokeRequestRegisterAccount = (account: RegisterAccount) =>
    this._registerRepository.requestRegisterAccount$(account);
  invokeRequestRegisterCode = (activation: AccountActivation) =>
    this._registerRepository.requestRegisterCode$(activation);
  invokeRequestResendActivationCode = (asked: RequestResendActivationCode) =>
    this._registerRepository.requestResendActivationCode$(asked);
}

export const RegisterUseCaseSingleton = { getInstanceRegisterUseCase: once(() => new RegisterUseCase()) };
