import type { Relative, SuggestedAvailability } from '@/features/assistant/data/records';
import type { Convention, ConventionValidate, SpecialtyList } from '@/features/booking/data/records';
import type { CompatibleTreatment } from '@/features/treatments/data/records';
import { orDefault } from '../booking/agreements';
import { reducer } from '../kit';
import { notLoading } from '../shapes';
import { emptyCompatibleTreatment } from '../treatments/actions';
import { IntelligentSchedulingActions, type Modality } from './actions';

const waiting = { start: { loading: true } };

export const initialIntelligentSchedulingState = {
  ...notLoading,
  /** From the start: the search for suggestions waits until it falls. */
  loading: true,
  loadingConventions: false,
  relatives: [] as Relative[],
  especialidades: [] as object[],
  currentRelative: null as Relative | null,
  currentConvention: null as Convention | null,
  currentSpecialty: null as SpecialtyList | null,
  suggestedAvailability: [] as SuggestedAvailability[],
  currentSuggestion: null as SuggestedAvailability | null,
  currentTabTitle: 'Presencial' as Modality,
  currentRouteName: '',
  conventions: [] as Convention[],
  conventionValidate: {} as Partial<ConventionValidate> | null,
  conventionValidateByModality: {} as Partial<ConventionValidate> | null,
  conventionBySpecialtyValidate: {},
  mensajeConvenioAlerta: {},
  muestraModalConvenio: null as boolean | null,
  /** Empty: not asked for. Without `codigoTratamiento`: there is none. */
  compatibleTreatment: null as Partial<CompatibleTreatment> | null,
  agendaTratamiento: '' as 'S' | 'N' | '',
};

export const IntelligentSchedulingReducer = reducer(
  initialIntelligentSchedulingState,
  IntelligentSchedulingActions,
  {
    SuggestedAvailabilitySuccess: (_, found) => ({
      suggestedAvailability: found ?? [],
      status: 'success',
      loading: false,
    }),
    SuggestedAvailabilitiesClear: { suggestedAvailability: [], status: 'success', loading: false },
    SetRelative: (_, currentRelative) => ({ currentRelative, status: 'idle' }),
    SetConvention: (_, currentConvention) => ({ currentConvention, status: 'idle' }),
    SetSpecialty: (_, currentSpecialty) => ({ currentSpecialty, status: 'idle' }),
    SetSuggestion: (_, currentSuggestion) => ({ currentSuggestion, status: 'idle' }),
    SuggestionClear: { currentSuggestion: null, status: 'success', loading: false },
    SetTabTitle: (_, currentTabTitle) => ({ currentTabTitle, status: 'idle' }),
    SetRouteName: (_, currentRouteName) => ({ currentRouteName, status: 'idle' }),
    SetAgendaTratamiento: (_, agendaTratamiento) => ({ agendaTratamiento, status: 'idle' }),
    conventionSuccess: (_, found) => ({
      conventions: orDefault(found),
      status: 'success',
      loadingConventions: false,
    }),
    SetConventions: (_, conventions) => ({ conventions, status: 'success', loadingConventions: false }),
    conventionValidateClear: { conventionValidate: null },
    conventionValidateByModalityClear: { conventionValidateByModality: null },
    IntelligentSchedulingtreaTreatmentcompatibleTreatmentSuccess: (_, treatment) => ({
      compatibleTreatment: treatment ?? emptyCompatibleTreatment,
      status: 'success',
      loading: false,
    }),
    IntelligentSchedulingtreaTreatmentSetCompatibleTreatment: 'compatibleTreatment',
  },
  {
    Relatives: { ...waiting, data: 'relatives' },
    SuggestedAvailability: { ...waiting, bySubject: 'suggestedAvailability' },
    convention: { bySubject: 'conventions', busy: 'loadingConventions', start: { loadingConventions: true } },
    conventionValidate: { ...waiting, data: 'conventionValidate' },
    conventionValidateByModality: { ...waiting, data: 'conventionValidateByModality' },
    IntelligentSchedulingtreaTreatmentcompatibleTreatment: waiting,
  },
);
