import { data, effect } from '../kit';
import * as to from './actions';
import { forCarousel } from './reducer';

const { PromotionsActions } = to;

export const getPackagesEpic = effect(
  PromotionsActions.GetPackages,
  ({ params }, { promotionsService }) => promotionsService.invokeGetPackages(params),
  ({ data }, { packageType }) => to.getPackagesSuccess(data, packageType),
  to.getPackagesFailure,
  { newest: ({ packageType }) => packageType },
);
export const getSuggestedPackagesEpic = effect(
  PromotionsActions.GetSuggestedPackages,
  (asked, { promotionsService }) => promotionsService.invokeGetPackages(asked),
  data(to.getSuggestedPackagesSuccess),
  to.getSuggestedPackagesFailure,
  { newest: forCarousel },
);
export const getAvailablePackagesEpic = effect(
  PromotionsActions.GetAvailablePackages,
  (asked, { promotionsService }) => promotionsService.invokeGetPackages(asked),
  data(to.getAvailablePackagesSuccess),
  to.getAvailablePackagesFailure,
  { newest: true },
);
export const getDetailsPackageEpic = effect(
  PromotionsActions.GetDetailsPackage,
  (asked, { promotionsService }, { signIn }) => promotionsService.invokeGetDetailsPackage(asked, signIn.tipoFlujo),
  data(to.getDetailsPackageSuccess),
  to.getDetailsPackageFailure,
  { newest: true },
);
export const getPackageCategoriesEpic = effect(
  PromotionsActions.GetPackageCategories,
  (asked, { promotionsService }) => promotionsService.invokeGetPackageCategories(asked),
  data(to.getPackageCategoriesSuccess),
  to.getPackageCategoriesFailure,
);
export const putArchivePackageEpic = effect(
  PromotionsActions.PutArchivePackage,
  ({ params }, { promotionsService }) => promotionsService.invokePutArchivePackage(params),
  ({ message }) => to.putArchivePackageSuccess(message),
  to.putArchivePackageFailure,
);

export const effects = [
  getPackagesEpic,
  getSuggestedPackagesEpic,
  getAvailablePackagesEpic,
  getDetailsPackageEpic,
  getPackageCategoriesEpic,
  putArchivePackageEpic,
];
