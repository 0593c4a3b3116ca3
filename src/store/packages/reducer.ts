import {
  type DetailPackage,
  EnumPackageFilterType,
  type GetPackagesParams,
  type PackageCategory,
  type PackageData,
  type PackageItem,
  type PatientPackage,
  type PatientPackageDetail,
} from '@/packages/data/records';
import { merge, reducer, reset } from '../kit';
import type { ActionStatus } from '../shapes';
import { CODIGO_EMPRESA, type PackageType, PromotionsActions } from './actions';

export const initialMyPurchasedPromotionsState = {
  status: 'idle' as ActionStatus,
  myPromotionsError: null as string | null,
  myPromotionDetailError: null as string | null,
  successMessage: null as string | null,
  loading: false,
  selectedTab: 'PURCHASED' as PackageType,
  purchased: null as PackageData | null,
  completed: null as PackageData | null,
  archived: null as PackageData | null,
  putPromotionAction: null as string | null,
  idPacienteFiltrar: null as number | null,
  promotionSelected: null as PackageItem | null,
  detailPromotion: null as DetailPackage | null,
  detailPromotionSelected: null as PatientPackage | null,
  scheduleableDetailPromotionSelected: null as PatientPackage | null,
  scheduleableServiceDetailPromotionSelected: null as PatientPackageDetail | null,
};

type Bought = typeof initialMyPurchasedPromotionsState;
const lists = { PURCHASED: 'purchased', COMPLETED: 'completed', ARCHIVED: 'archived' } as const;

export const MyPurchasedPromotionsReducer = reducer(
  initialMyPurchasedPromotionsState,
  PromotionsActions,
  {
    InitiateMyPromotions: reset,
    UpdateSelectedTab: merge,
    UpdateIdPacienteFiltrar: merge,
    GetPackagesSuccess: (_, { data, packageType }): Partial<Bought> => ({
      [lists[packageType]]: data,
      loading: false,
      status: 'success',
    }),
    PutArchivePackage: (_, { putPromotionAction }) => ({
      putPromotionAction,
      myPromotionsError: null,
      successMessage: null,
      loading: true,
      status: 'pending',
    }),
    PutArchivePackageSuccess: (_, { message }) => ({ successMessage: message, loading: false, status: 'success' }),
    InitiateMyPromotionDetail: (_, promotionSelected) => ({
      promotionSelected,
      detailPromotion: null,
      myPromotionDetailError: null,
    }),
    InitiatePromotionServiceDetail: 'detailPromotionSelected',
    ResetErrorMessage: { myPromotionsError: null, myPromotionDetailError: null },
    InitiatePromotionAppointmentData: (_, booked) => ({
      scheduleableDetailPromotionSelected: booked?.patientPackage ?? null,
      scheduleableServiceDetailPromotionSelected: booked?.patientPackageDetail ?? null,
    }),
  },
  {
    GetPackages: { error: 'myPromotionsError', clear: { successMessage: null, putPromotionAction: null } },
    PutArchivePackage: { error: 'myPromotionsError', failed: { successMessage: null } },
    GetDetailsPackage: { data: 'detailPromotion', error: 'myPromotionDetailError' },
  },
);

const onSale: GetPackagesParams = {
  page: 1,
  perPage: 20,
  codigoEmpresa: CODIGO_EMPRESA,
  tipoFiltro: EnumPackageFilterType.POR_ASIGNAR,
  estaPagado: false,
  buscarPorPromocion: null,
  categoria: null,
};
const suggested: GetPackagesParams = {
  page: 1,
  perPage: 3,
  codigoEmpresa: CODIGO_EMPRESA,
  tipoFiltro: EnumPackageFilterType.SUGERIDOS,
  estaPagado: false,
  categoria: null,
};

export const initialBuyPromotionsState = {
  status: 'idle' as ActionStatus,
  buyPromotionsError: null as string | null,
  suggestedPromotionsError: null as string | null,
  detailPromotionError: null as string | null,
  available: null as PackageData | null,
  suggested: null as PackageData | null,
  suggestedCarousel: null as PackageData | null,
  categories: null as PackageCategory[] | null,
  hasMoreAvailable: true,
  hasMoreSuggested: true,
  availableParams: onSale,
  suggestedParams: suggested,
  promotionSelected: null as PackageItem | null,
  detailPromotion: null as DetailPackage | null,
  idPacienteFiltrar: null as number | null,
  isSuggestedPromotion: false,
  codigoPreTransaccion: null as number | null,
};

/** The packages shown so far and whether there are more, after a page has come. */
export const joinPages = (shown: PackageData | null, page: PackageData | null, asked: GetPackagesParams) => {
  const number = asked.page || 1;
  const perPage = asked.perPage || 20;
  const later = number > 1 && shown;
  if (!page) return later ? { available: shown, hasMoreAvailable: false } : { available: null, hasMoreAvailable: true };
  return {
    available: later ? { ...shown, items: [...shown.items, ...page.items] } : page,
    hasMoreAvailable: page.items.length > 0 && page.cantidadItems > perPage * number,
  };
};

/** Three are for the carousel, any other number for the list. */
export const forCarousel = ({ perPage }: GetPackagesParams) => perPage === 3;

export const BuyPromotionsReducer = reducer(
  initialBuyPromotionsState,
  PromotionsActions,
  {
    InitiateBuyPromotions: reset,
    GetSuggestedPackages: (_, suggestedParams) => ({ suggestedParams, status: 'pending' }),
    GetSuggestedPackagesSuccess: (now, page, asked = now.suggestedParams) => ({
      ...(forCarousel(asked) ? { suggestedCarousel: page, suggested: null } : { suggested: page }),
      status: 'success',
    }),
    GetSuggestedPackagesError: (now, { error }, asked = now.suggestedParams) => ({
      buyPromotionsError: forCarousel(asked) ? error : null,
      suggestedPromotionsError: forCarousel(asked) ? null : error,
      status: 'error',
    }),
    GetAvailablePackages: (_, availableParams) => ({ availableParams, status: 'pending' }),
    GetAvailablePackagesSuccess: (now, page, asked = now.availableParams) => ({
      ...joinPages(now.available, page, asked),
      status: 'success',
    }),
    InitiateBuyPromotionDetail: (_, chosen) => ({
      detailPromotionError: null,
      promotionSelected: chosen?.packageItem ?? null,
      isSuggestedPromotion: chosen?.isSuggestedPromotion ?? false,
    }),
    InitiateBuyPromotionsSuggested: { idPacienteFiltrar: null, suggested: null, suggestedPromotionsError: null },
    UpdateIdPacienteFiltrar: merge,
    SaveCodigoPreTransaccion: 'codigoPreTransaccion',
    ResetErrorMessage: { buyPromotionsError: null, suggestedPromotionsError: null, detailPromotionError: null },
  },
  {
    GetAvailablePackages: { error: 'buyPromotionsError' },
    GetPackageCategories: { data: 'categories', error: 'buyPromotionsError' },
    GetDetailsPackage: { data: 'detailPromotion', error: 'detailPromotionError' },
  },
);
