import { device } from '@/platform/device';
import type { DetailTreatmentPerformed } from '@/prescriptions/data/records';
import type { DetailExam, DetailExamParams } from '@/results/data/records';
import type {
  MyTreatmentDetailsByService,
  TreatmentDetails,
  TreatmentsByServicesParams,
  TreatmentsPage,
} from '@/treatments/data/records';
import {
  type Action,
  act,
  creator,
  data,
  effect,
  type Failure,
  failure,
  is,
  merge,
  named,
  reducer,
  type Type,
  type types,
} from './kit';
import type { RootState } from './root';
import type { ActionStatus } from './shapes';
import { noticed, type UpdateNotice, upToDate } from './updateNotice';

// Imaging, laboratory, therapies and prescriptions: four lists of orders that differ in little more than their names.
// Each has its own types, slice and effects; creators and selectors bear the same names in all four.

export const CODIGO_EMPRESA = 1;

type Page = TreatmentsPage<MyTreatmentDetailsByService>;
type Tab = 'PENDING' | 'COMPLETED';
type Asked = TreatmentsByServicesParams;

/** The rows that a table of types needs beside the one that starts its slice afresh. */
export const pagedTypes = {
  UpdateSelectedTab: is<{ selectedTab: Tab }>(),
  GetPendingTreatmentsByServices: is<Asked>(),
  GetPendingTreatmentsByServicesSuccess: is<Page | null>(),
  GetCompletedTreatmentsByServices: is<Asked>(),
  GetCompletedTreatmentsByServicesSuccess: is<Page | null>(),
  // both lists fail into this one
  GetTreatmentsByServicesError: is<Failure>('GET_PENDING_TREATMENTS_BY_SERVICES_ERROR'),
  PutDetailTreatmentPerformed: is<DetailTreatmentPerformed>(),
  PutDetailTreatmentPerformedSuccess: is<{ message: string }>(),
  PutDetailTreatmentPerformedError: is<Failure>(),
  GetDetailExam: is<DetailExamParams>(),
  GetDetailExamSuccess: is<DetailExam[] | null>(),
  GetDetailExamError: is<Failure>(),
  UpdateSelectedDetailTreatment: is<Partial<TreatmentDetails>>(),
  UpdateIdPacienteFiltrar: is<{ idPacienteFiltrar: number | null }>(),
  ResetErrorMessage: is<object>(),
  UpdateShowModalUpdateApp: is<UpdateNotice>(),
};

type Member<E extends string> = {
  actions: ReturnType<typeof types<typeof pagedTypes>>;
  start: Type<object>;
  tipoServicio: string;
  /** The field that holds the words of a failure. */
  error: E;
};

/** What a list holds after an answer, and whether there is more of it to ask for. */
export const turnPage = (held: Page | null, page: Page | null, asked: Pick<Asked, 'page' | 'perPage'>) => {
  const later = asked.page > 1;
  if (!page) return later ? { held, more: false } : { held: page, more: true };
  const { items, cantidadItems } = page;
  return {
    held: later && held ? { ...held, items: [...held.items, ...items] } : page,
    more: items.length === asked.perPage && cantidadItems > items.length,
  };
};

const beginning = (tipoServicio: string) => {
  const asked = {
    codigoEmpresa: CODIGO_EMPRESA,
    perPage: 10,
    esResumen: 'N',
    tipoServicio,
    cantidadDetalles: '',
    aplicaNuevoControl: true,
    plataforma: device.platform.toUpperCase(),
    tieneResultados: '',
    version: '',
    page: 1,
  };
  return {
    status: 'idle' as ActionStatus,
    loading: false,
    successMessage: null as string | null,
    selectedTab: 'PENDING' as Tab,
    dataTreatmentPending: null as Page | null,
    dataTreatmentCompleted: null as Page | null,
    hasMorePendingItems: false,
    hasMoreCompletedItems: false,
    dataTreatmentPendingParams: { ...asked, estadoTratamiento: 'PENDIENTE', esDetalleRealizado: 'N' } as Asked,
    dataTreatmentCompletedParams: { ...asked, estadoTratamiento: 'TODOS', esDetalleRealizado: 'S' } as Asked,
    /** The line that is being booked, paid or moved; empty when the booking began elsewhere. */
    treatmentSelected: null as Partial<TreatmentDetails> | null,
    idPacienteFiltrar: null as number | null,
    detailExam: null as DetailExam[] | null,
    ...upToDate,
  };
};
type PagedState<E extends string> = ReturnType<typeof beginning> & Record<E, string | null>;

export const pagedSlice = <E extends string>({ actions, start, tipoServicio, ...member }: Member<E>) => {
  const error = member.error as 'error';
  const initialState = { ...beginning(tipoServicio), [error]: null as string | null };
  const succeeded = { status: 'success', loading: false } as const;

  const paged = reducer(
    initialState,
    actions,
    {
      UpdateSelectedTab: merge,
      // an answer is read by the page that it was asked for, whatever has been asked since
      GetPendingTreatmentsByServicesSuccess: (now, page, asked = now.dataTreatmentPendingParams) => {
        const { held, more } = turnPage(now.dataTreatmentPending, page, asked);
        return { ...succeeded, dataTreatmentPending: held, hasMorePendingItems: more };
      },
      GetCompletedTreatmentsByServicesSuccess: (now, page, asked = now.dataTreatmentCompletedParams) => {
        const { held, more } = turnPage(now.dataTreatmentCompleted, page, asked);
        return { ...succeeded, dataTreatmentCompleted: held, hasMoreCompletedItems: more };
      },
      GetTreatmentsByServicesError: (_, payload) => ({ status: 'error', loading: false, [error]: payload.error }),
      PutDetailTreatmentPerformedSuccess: (_, { message }) => ({ ...succeeded, successMessage: message }),
      UpdateSelectedDetailTreatment: 'treatmentSelected',
      UpdateIdPacienteFiltrar: merge,
      ResetErrorMessage: { [error]: null },
      UpdateShowModalUpdateApp: (now, notice) => ({ ...succeeded, ...noticed(now, notice) }),
    },
    {
      GetPendingTreatmentsByServices: { keep: 'dataTreatmentPendingParams', error },
      GetCompletedTreatmentsByServices: { keep: 'dataTreatmentCompletedParams', error },
      PutDetailTreatmentPerformed: { error, clear: { successMessage: null } },
      GetDetailExam: { data: 'detailExam', error, clear: { detailExam: null } },
    },
  );
  const begun: typeof paged = (state, action) => paged(action.type === start ? undefined : state, action);
  return { initialState, reducer: begun } as unknown as {
    initialState: PagedState<E>;
    reducer: (state: PagedState<E> | undefined, action: Action) => PagedState<E>;
  };
};

/** What screens use of a list. */
export const pagedList = <E extends string>(
  { actions, start, error }: Member<E>,
  select: (state: RootState) => PagedState<E>,
) => ({
  initiate: () => act(start, {}),
  updateSelectedTab: named(actions.UpdateSelectedTab, 'selectedTab'),
  getPendingTreatmentsByServices: creator(actions.GetPendingTreatmentsByServices),
  getPendingTreatmentsByServicesSuccess: creator(actions.GetPendingTreatmentsByServicesSuccess),
  getCompletedTreatmentsByServices: creator(actions.GetCompletedTreatmentsByServices),
  getCompletedTreatmentsByServicesSuccess: creator(actions.GetCompletedTreatmentsByServicesSuccess),
  getTreatmentsByServicesFailure: failure(actions.GetTreatmentsByServicesError),
  putDetailTreatmentPerformed: creator(actions.PutDetailTreatmentPerformed),
  putDetailTreatmentPerformedSuccess: named(actions.PutDetailTreatmentPerformedSuccess, 'message'),
  putDetailTreatmentPerformedFailure: failure(actions.PutDetailTreatmentPerformedError),
  getDetailExam: creator(actions.GetDetailExam),
  getDetailExamSuccess: creator(actions.GetDetailExamSuccess),
  getDetailExamFailure: failure(actions.GetDetailExamError),
  updateSelectedDetailTreatment: creator(actions.UpdateSelectedDetailTreatment),
  updateIdPacienteFiltrar: named(actions.UpdateIdPacienteFiltrar, 'idPacienteFiltrar'),
  resetErrorMessage: () => act(actions.ResetErrorMessage, {}),
  updateShowModalUpdateApp: named(actions.UpdateShowModalUpdateApp, 'showModal', 'isVersionUpdate'),

  select,
  selectError: (state: RootState): string | null => select(state)[error],
  selectDataTreatmentPending: (state: RootState) => select(state).dataTreatmentPending,
  selectDataTreatmentCompleted: (state: RootState) => select(state).dataTreatmentCompleted,
  selectGetTreatmentPendingParams: (state: RootState) => select(state).dataTreatmentPendingParams,
  selectGetTreatmentCompletedParams: (state: RootState) => select(state).dataTreatmentCompletedParams,
  selectTreatmentSelected: (state: RootState) => select(state).treatmentSelected,
  selectDetailExam: (state: RootState) => select(state).detailExam,
});
export type PagedList = ReturnType<typeof pagedList<never>>;

/** Four effects: the list of what is pending, that of what is done, marking as done, and the detail of an exam. */
export const pagedEffects = (actions: Member<string>['actions'], list: PagedList, { tracked = false } = {}) => {
  const ways = { newest: true, update: list.updateShowModalUpdateApp };
  return [
    effect(
      actions.GetPendingTreatmentsByServices,
      (asked, { physicalTherapyService }, { versionControl, signIn }) =>
        tracked
          ? physicalTherapyService.invokePhysicalTherapy(asked, versionControl.codigoRastreo ?? '', signIn.tipoFlujo)
          : physicalTherapyService.invokePhysicalTherapy(asked),
      data(list.getPendingTreatmentsByServicesSuccess),
      list.getTreatmentsByServicesFailure,
      ways,
    ),
    effect(
      actions.GetCompletedTreatmentsByServices,
      (asked, { physicalTherapyService }) => physicalTherapyService.invokePhysicalTherapy(asked),
      data(list.getCompletedTreatmentsByServicesSuccess),
      list.getTreatmentsByServicesFailure,
      ways,
    ),
    effect(
      actions.PutDetailTreatmentPerformed,
      (done, { UpdatemedicalRecipeService }) => UpdatemedicalRecipeService.invokeUpdateMedicalrecipe(done),
      ({ message }) => list.putDetailTreatmentPerformedSuccess(message),
      list.putDetailTreatmentPerformedFailure,
    ),
    effect(
      actions.GetDetailExam,
      ({ numeroOrden, codigoOrdenApoyo }, { resultExamsService }) =>
        resultExamsService.invokeDetailExam(numeroOrden, codigoOrdenApoyo),
      data(list.getDetailExamSuccess),
      list.getDetailExamFailure,
      { newest: true },
    ),
  ] as const;
};
