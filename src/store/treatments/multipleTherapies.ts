import type { OrderPage, TreatmentsByServicesParams } from '@/features/orders/data/records';
import type { GroupedTherapy, TreatmentDetails } from '@/features/treatments/data/records';
import type { SelectedTherapy } from '../booking/source';
import { act, creator, data, effect, type Failure, failure, is, named, reducer, types } from '../kit';
import { idle, noError } from '../shapes';
import { type UpdateNotice, upToDate, withUpdateNotice } from '../updateNotice';

// Several therapies of one order, ticked together and then booked one after the other.

type Page = OrderPage;
type ListType = 'TREATMENT' | 'PROMOTION' | '';

export const MultipleTherapiesActions = types('multipleTherapies', {
  SelectTreatmentTherapies: is<GroupedTherapy | null>(),
  SetTreatmentTherapies: is<GroupedTherapy | null>(),
  SetTherapiesSelected: is<SelectedTherapy[] | null>(),
  SetSizeTheapiesSelected: is<number | null>('SET_SIZE_THERAPIES_SELECTED'),
  SetPositionListTheraiesSelected: is<number | null>('SET_POSITION_LIST_THERAPIES_SELECTED'),
  SetTherapySelected: is<TreatmentDetails | null>(),
  SetReservePriceBody: is<object | null>(),
  MultiTherapiesClearAll: is<null>(),
  SelectPromotionTherapies: is<object | null>(),
  SetTherapyListType: is<ListType | null>(),
  SetMaximumAgendaQuantity: is<number>(),
  GetTherapyTreatments: is<TreatmentsByServicesParams>(),
  GetTherapyTreatmentsSuccess: is<Page | null>(),
  GetTherapyTreatmentsError: is<Failure>(),
  UpdateShowModalUpdateApp: is<UpdateNotice>(),
  ResetErrorMessage: is<object>(),
  TherapyTreatmentsClear: is<object>(),
});
const T = MultipleTherapiesActions;

export const selectTreatmentTherapies = creator(T.SelectTreatmentTherapies);
export const selectPromotionTherapies = creator(T.SelectPromotionTherapies);
export const setTreatmentTherapies = creator(T.SetTreatmentTherapies);
export const setTherapiesSelected = creator(T.SetTherapiesSelected);
export const multiTherapiesClearAll = () => act(T.MultiTherapiesClearAll, null);
export const setTherapySelected = creator(T.SetTherapySelected);
export const setReservePriceBody = creator(T.SetReservePriceBody);
export const setSizeTheapiesSelected = creator(T.SetSizeTheapiesSelected);
export const setPositionListTheraiesSelected = creator(T.SetPositionListTheraiesSelected);
export const setTherapyListType = creator(T.SetTherapyListType);
export const setMaximumAgendaQuantity = creator(T.SetMaximumAgendaQuantity);
export const getTherapyTreatments = creator(T.GetTherapyTreatments);
export const getTherapyTreatmentsSuccess = creator(T.GetTherapyTreatmentsSuccess);
export const getTherapyTreatmentsError = failure(T.GetTherapyTreatmentsError);
export const updateShowModalUpdateApp = named(T.UpdateShowModalUpdateApp, 'showModal', 'isVersionUpdate');
export const resetErrorMessage = () => act(T.ResetErrorMessage, {});
export const therapyTreatmentsClear = () => act(T.TherapyTreatmentsClear, {});

const nothingSelected = {
  treatmentTherapiesSelected: null as GroupedTherapy | null,
  therapiesSelected: null as SelectedTherapy[] | null,
  therapySelected: null as TreatmentDetails | null,
  /** How many are ticked, and which of them is being booked. Null counts as 0. */
  sizeTheapiesSelected: null as number | null,
  positionListTheraiesSelected: null as number | null,
  reservePriceBody: null as object | null,
};
export const initialMultipleTherapiesState = {
  ...idle,
  ...nothingSelected,
  promotionTherapiesSelected: null as object | null,
  therapyListType: '' as ListType,
  /** How many may be ticked at once. */
  maximumAgendaQuantity: 5,
  therapyTreatmentsData: null as Page | null,
  ...upToDate,
};

export const MultipleTherapiesReducer = reducer(initialMultipleTherapiesState, T, {
  SelectTreatmentTherapies: 'treatmentTherapiesSelected',
  SetTreatmentTherapies: 'treatmentTherapiesSelected',
  SetTherapiesSelected: 'therapiesSelected',
  SetSizeTheapiesSelected: (_, size) => ({ sizeTheapiesSelected: size || null }),
  SetPositionListTheraiesSelected: (_, position) => ({ positionListTheraiesSelected: position || null }),
  SetTherapySelected: 'therapySelected',
  SetReservePriceBody: 'reservePriceBody',
  MultiTherapiesClearAll: { ...noError, ...nothingSelected },
  SelectPromotionTherapies: 'promotionTherapiesSelected',
  SetTherapyListType: (_, type) => ({ therapyListType: type ?? '' }),
  SetMaximumAgendaQuantity: 'maximumAgendaQuantity',
  GetTherapyTreatments: { ...noError, therapyTreatmentsData: null },
  GetTherapyTreatmentsSuccess: 'therapyTreatmentsData',
  GetTherapyTreatmentsError: (_, { error }) => ({ error, therapyTreatmentsData: null }),
  UpdateShowModalUpdateApp: withUpdateNotice,
  ResetErrorMessage: noError,
  TherapyTreatmentsClear: { therapyTreatmentsData: null },
});

export const GetTherapyTreatmentsEpic = effect(
  T.GetTherapyTreatments,
  (args, { physicalTherapyService }, { versionControl, signIn }) =>
    physicalTherapyService.invokePhysicalTherapy(args, versionControl.codigoRastreo ?? '', signIn.tipoFlujo),
  data(getTherapyTreatmentsSuccess),
  getTherapyTreatmentsError,
  { newest: true, update: updateShowModalUpdateApp },
);
