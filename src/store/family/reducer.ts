import type { Familiar, Kinship, OneFamiliar } from '@/features/family/data/records';
import { merge, reducer, reset } from '../kit';
import { idle, notLoading } from '../shapes';
import { FamilyGroupActions, FilterPacienceActions, type PatientFilter, type SelectedPatient } from './actions';

export const initialFamilyGroupState = {
  ...notLoading,
  familiarList: [] as Familiar[],
  gettedFamiliar: [] as OneFamiliar[],
  parentescos: [] as Kinship[],
  settedFamiliar: null as SelectedPatient | null,
  newVariable: '',
  updateSelectFamiliar: {} as SelectedPatient,
  message: '',
};

export const FamilyGroupReducer = reducer(
  initialFamilyGroupState,
  FamilyGroupActions,
  {
    FamilyGroupClear: reset,
    DelFamilyGroup: {},
    DelFamilyGroupSuccess: 'message',
    EmptyGetFamiliar: { gettedFamiliar: [] },
    SetFamiliar: 'settedFamiliar',
    UpdateNewVariable: 'newVariable',
    UpdateSelectFamiliar: 'updateSelectFamiliar',
  },
  {
    FamilyGroup: { start: { loading: true }, data: merge },
    GetFamiliar: { start: {}, data: merge, busy: null },
    GetKinships: { start: {}, data: merge, busy: null },
  },
);

export const initialFilterPacienceState = {
  ...idle,
  ...({
    numeroIdentificacion: '',
    desde: '',
    hasta: '',
    paciente: '',
    tipoIdentificacion: 2,
    numeroPaciente: '',
    parentesco: '',
    familiar: null,
  } as PatientFilter),
  guardado: false,
};

const filterReducer = reducer(initialFilterPacienceState, FilterPacienceActions, {
  InitiateFilterPacience: reset,
  KeepDataFilterPacience: (_, filter) => ({ ...filter, guardado: true, status: 'success', error: null }),
});

/** A relative who has left the group leaves the filter too. */
export const FilterPacienceReducer: typeof filterReducer = (state, action) => {
  const chosen = state?.familiar?.numeroIdentificacion;
  const hasLeft =
    chosen &&
    action.type === FamilyGroupActions.FamilyGroupSuccess &&
    !action.payload.familiarList.some((one: Familiar) => one.numeroIdentificacion === chosen);
  return filterReducer(hasLeft ? undefined : state, action);
};
