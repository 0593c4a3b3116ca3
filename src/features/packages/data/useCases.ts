import type { Answer } from '@/core/answer';
import type {
  DetailPackage,
  GetDetailPackageParams,
  GetPackageCategoryParams,
  GetPackagesParams,
  PackageCategory,
  PackageData,
  PutArchivePackageParams,
} from './records';

export interface PromotionsUseCase {
  invokeGetPackages(params: GetPackagesParams): Promise<Answer<PackageData | null>>;
  invokeGetDetailsPackage(params: GetDetailPackageParams, tipoFlujo: string): Promise<Answer<DetailPackage | null>>;
  invokeGetPackageCategories(params: GetPackageCategoryParams): Promise<Answer<PackageCategory[] | null>>;
  invokePutArchivePackage(params: PutArchivePackageParams): Promise<Answer>;
}
