import { get, put } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  DtoToArchivePackagePayload,
  DtoToDetailPackagePayload,
  DtoToPackageCategoryPayload,
  DtoToPackagesPayload,
  type GetDetailPackageParams,
  type GetPackagesParams,
  type PutArchivePackageParams,
} from './records';

export const PromotionsRepository = {
  getPackages$: get(
    'comercial/paquetes',
    'codigoEmpresa tipoFiltro categoria page perPage idPaciente idPacienteFiltrar estaPagado buscarPorPromocion verDetalle codigoRastreo',
    DtoToPackagesPayload,
    { omitMissing: true },
  ),
  getDetailsPackage$: get(
    'comercial/detallePaquete',
    'codigoEmpresa secuenciaPaquetePaciente codigoPaquete codigoRastreo tipoFlujo',
    DtoToDetailPackagePayload,
    { omitMissing: true },
  ),
  getPackageCategories$: get('comercial/categoriasPaquete', 'codigoRastreo?', DtoToPackageCategoryPayload),
  /** Archives a package, or brings an archived one back. */
  putArchivePackage$: put(
    'comercial/paqueteArchivar/{secuenciaPaquetePaciente}',
    'codigoRastreo?',
    DtoToArchivePackagePayload,
  ),
};

export class PromotionsUseCase {
  invokeGetPackages = (params: GetPackagesParams) =>
    PromotionsRepository.getPackages$({ ...params, categoria: params.categoria?.join(',') });
  invokeGetDetailsPackage = (params: GetDetailPackageParams, tipoFlujo: string | null) =>
    PromotionsRepository.getDetailsPackage$({ ...params, tipoFlujo });
  invokeGetPackageCategories = PromotionsRepository.getPackageCategories$;
  invokePutArchivePackage = (params: PutArchivePackageParams) =>
    PromotionsRepository.putArchivePackage$(params, params);
}

export const PromotionsUseCaseSingleton = { getInstancePromotionsUseCase: once(() => new PromotionsUseCase()) };

export const services = { promotionsService: PromotionsUseCaseSingleton.getInstancePromotionsUseCase };
