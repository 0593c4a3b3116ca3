import { data, effect } from '../kit';
import * as to from './actions';
import { forCarousel } from './reducer';

const { PromotionsActions } = to;

export const getPackagesEpic = effect(
  PromotionsActions.GetPackages,
  ({ params }, { promotionsService }) => promotionsService.invokeGetPackages(params),
  ({ data }, { packageType }) => to.getPackagesSuccess(data, packageType),
  to.getPackagesFailure,
  { newest: ({ packageType }) => packageType, cancelledBy: [PromotionsActions.InitiateMyPromotions] },
);
export const getSuggestedPackagesEpic = effect(
  PromotionsActions.GetSuggestedPackages,
  (args, { promotionsService }) => promotionsService.invokeGetPackages(args),
  data(to.getSuggestedPackagesSuccess),
  to.getSuggestedPackagesFailure,
  { newest: forCarousel, cancelledBy: [PromotionsActions.InitiateBuyPromotions] },
);
export const getAvailablePackagesEpic = effect(
  PromotionsActions.GetAvailablePackages,
  (args, { promotionsService }) => promotionsService.invokeGetPackages(args),
  data(to.getAvailablePackagesSuccess),
  to.getAvailablePackagesFailure,
  { newest: true, cancelledBy: [PromotionsActions.InitiateBuyPromotions] },
);
export const getDetailsPackageEpic = effect(
  PromotionsActions.GetDetailsPackage,
  (args, { promotionsService }, { signIn }) => promotionsService.invokeGetDetailsPackage(args, signIn.tipoFlujo),
  data(to.getDetailsPackageSuccess),
  to.getDetailsPackageFailure,
  { newest: true },
);
export const getPackageCategoriesEpic = effect(
  PromotionsActions.GetPackageCategories,
  (args, { promotionsService }) => promotionsService.invokeGetPackageCategories(args),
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
