import type {
  DetailPackage,
  GetDetailPackageParams,
  GetPackageCategoryParams,
  GetPackagesParams,
  PackageCategory,
  PackageData,
  PackageItem,
  PatientPackage,
  PatientPackageDetail,
  PutArchivePackageParams,
} from '@/features/packages/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

export const CODIGO_EMPRESA = 1;

export type PackageType = 'PURCHASED' | 'COMPLETED' | 'ARCHIVED';

// Bought packages and those on sale share these types: some of them change both slices.
export const PromotionsActions = types('promotions', {
  InitiatePromotions: is<object>(),
  InitiateMyPromotions: is<object>(),
  UpdateSelectedTab: is<{ selectedTab: PackageType }>(),
  InitiateBuyPromotions: is<object>(),
  GetPackages: is<{ params: GetPackagesParams; packageType: PackageType }>(),
  GetPackagesSuccess: is<{ data: PackageData | null; packageType: PackageType }>(),
  GetPackagesError: is<Failure>(),
  InitiateMyPromotionDetail: is<PackageItem | null>(),
  GetDetailsPackage: is<GetDetailPackageParams>(),
  GetDetailsPackageSuccess: is<DetailPackage | null>(),
  GetDetailsPackageError: is<Failure>(),
  GetPackageCategories: is<GetPackageCategoryParams>(),
  GetPackageCategoriesSuccess: is<PackageCategory[] | null>(),
  GetPackageCategoriesError: is<Failure>(),
  PutArchivePackage: is<{ params: PutArchivePackageParams; putPromotionAction: 'ARCHIVE' | 'UNARCHIVE' }>(),
  PutArchivePackageSuccess: is<{ message: string }>(),
  PutArchivePackageError: is<Failure>(),
  UpdateIdPacienteFiltrar: is<{ idPacienteFiltrar: number | null }>(),
  InitiatePromotionServiceDetail: is<PatientPackage | null>(),
  GetSuggestedPackages: is<GetPackagesParams>(),
  GetSuggestedPackagesSuccess: is<PackageData | null>(),
  GetSuggestedPackagesError: is<Failure>(),
  GetAvailablePackages: is<GetPackagesParams>(),
  GetAvailablePackagesSuccess: is<PackageData | null>(),
  GetAvailablePackagesError: is<Failure>(),
  InitiateBuyPromotionDetail: is<{ packageItem: PackageItem | null; isSuggestedPromotion: boolean }>(),
  InitiateBuyPromotionsSuggested: is<object>(),
  ResetErrorMessage: is<object>(),
  SaveCodigoPreTransaccion: is<number | null>(),
  InitiatePromotionAppointmentData: is<{
    patientPackage: PatientPackage | null;
    patientPackageDetail: PatientPackageDetail | null;
  }>(),
});
const T = PromotionsActions;

export const initiatePromotions = () => act(T.InitiatePromotions, {});
export const initiateMyPromotions = () => act(T.InitiateMyPromotions, {});
export const updateSelectedTab = named(T.UpdateSelectedTab, 'selectedTab');
export const initiateBuyPromotions = () => act(T.InitiateBuyPromotions, {});
export const getPackages = named(T.GetPackages, 'params', 'packageType');
export const getPackagesSuccess = named(T.GetPackagesSuccess, 'data', 'packageType');
export const getPackagesFailure = failure(T.GetPackagesError);
export const initiateMyPromotionDetail = creator(T.InitiateMyPromotionDetail);
export const getDetailsPackage = creator(T.GetDetailsPackage);
export const getDetailsPackageSuccess = creator(T.GetDetailsPackageSuccess);
export const getDetailsPackageFailure = failure(T.GetDetailsPackageError);
export const getPackageCategories = creator(T.GetPackageCategories);
export const getPackageCategoriesSuccess = creator(T.GetPackageCategoriesSuccess);
export const getPackageCategoriesFailure = failure(T.GetPackageCategoriesError);
export const putArchivePackage = named(T.PutArchivePackage, 'params', 'putPromotionAction');
export const putArchivePackageSuccess = named(T.PutArchivePackageSuccess, 'message');
export const putArchivePackageFailure = failure(T.PutArchivePackageError);
export const updateIdPacienteFiltrar = named(T.UpdateIdPacienteFiltrar, 'idPacienteFiltrar');
export const initiatePromotionServiceDetail = creator(T.InitiatePromotionServiceDetail);
export const getSuggestedPackages = creator(T.GetSuggestedPackages);
export const getSuggestedPackagesSuccess = creator(T.GetSuggestedPackagesSuccess);
export const getSuggestedPackagesFailure = failure(T.GetSuggestedPackagesError);
export const getAvailablePackages = creator(T.GetAvailablePackages);
export const getAvailablePackagesSuccess = creator(T.GetAvailablePackagesSuccess);
export const getAvailablePackagesFailure = failure(T.GetAvailablePackagesError);
export const initiateBuyPromotionDetail = named(T.InitiateBuyPromotionDetail, 'packageItem', 'isSuggestedPromotion');
export const initiateBuyPromotionsSuggested = () => act(T.InitiateBuyPromotionsSuggested, {});
/** What every checkout pays: appointments, treatments and orders too. */
export const saveCodigoPreTransaccion = creator(T.SaveCodigoPreTransaccion);
export const resetErrorMessage = () => act(T.ResetErrorMessage, {});
/** The service of a bought package that is being booked, at no charge; nulls for every other booking. */
export const initiatePromotionAppointmentData = named(
  T.InitiatePromotionAppointmentData,
  'patientPackage',
  'patientPackageDetail',
);
