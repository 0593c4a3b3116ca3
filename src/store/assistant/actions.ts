import type { Relative, SuggestedAvailability, SuggestedAvailabilityParams } from '@/features/assistant/data/records';
import type { Convention, ConventionValidate, SpecialtyList } from '@/features/booking/data/records';
import type { CompatibleTreatment, CompatibleTreatmentParams } from '@/features/treatments/data/records';
import {
  ComercialConvention,
  ComercialConventionValidate,
  type ConventionQuery,
  type ConventionValidateQuery,
} from '../booking/actions';
import { type Action, act, creator, type Failure, failure, is, named, type Type, types } from '../kit';
import { MytreatmentCompatibleTreatment } from '../treatments/actions';

export type Modality = 'Presencial' | 'Virtual';

export const IntelligentSchedulingActions = types('intelligentScheduling', {
  Relatives: is<{ numeroidentificacion: string; inlcudesUser: string }>(),
  RelativesSuccess: is<Relative[]>(),
  RelativesError: is<Failure>(),
  SuggestedAvailability: is<SuggestedAvailabilityParams>(),
  SuggestedAvailabilitySuccess: is<SuggestedAvailability[] | null>(),
  SuggestedAvailabilityError: is<Failure>(),
  SuggestedAvailabilitiesClear: is<SuggestedAvailability[]>(),
  SetRelative: is<Relative>(),
  SetConvention: is<Convention>(),
  SetSpecialty: is<SpecialtyList>(),
  SetSuggestion: is<SuggestedAvailability>(),
  SuggestionClear: is<null>(),
  SetTabTitle: is<Modality>(),
  SetRouteName: is<string>(),
  SetAgendaTratamiento: is<'S' | 'N'>(),
  convention: is<ConventionQuery>(),
  conventionSuccess: is<Convention[]>(),
  conventionError: is<Failure>(),
  SetConventions: is<Convention[]>(),
  conventionValidate: is<ConventionValidateQuery>(),
  conventionValidateSuccess: is<ConventionValidate>(),
  conventionValidateClear: is<object>(),
  conventionValidateError: is<Failure>(),
  conventionValidateByModality: is<ConventionValidateQuery>(),
  conventionValidateByModalitySuccess: is<ConventionValidate>(),
  conventionValidateByModalityError: is<Failure>(),
  conventionValidateByModalityClear: is<object>(),
  IntelligentSchedulingtreaTreatmentcompatibleTreatment: is<CompatibleTreatmentParams>(
    'TREATMENT_COMPATIBLE_TREATMENT',
  ),
  IntelligentSchedulingtreaTreatmentcompatibleTreatmentSuccess: is<CompatibleTreatment | null>(
    'TREATMENT_COMPATIBLE_TREATMENT_SUCCESS',
  ),
  IntelligentSchedulingtreaTreatmentcompatibleTreatmentError: is<Failure>('TREATMENT_COMPATIBLE_TREATMENT_ERROR'),
  IntelligentSchedulingtreaTreatmentCompatibleTreatmentClear: is<object>('TREATMENT_COMPATIBLE_TREATMENT_CLEAR'),
  IntelligentSchedulingtreaTreatmentSetCompatibleTreatment: is<Partial<CompatibleTreatment>>(
    'TREATMENT_SET_COMPATIBLE_TREATMENT',
  ),
});
const T = IntelligentSchedulingActions;

/** The assistant asks some things as the booking form does, and keeps the answers for itself. */
const alike =
  <P, R, Fields extends unknown[]>(type: Type<P, R>, form: (...fields: Fields) => Action<NoInfer<P>>) =>
  (...fields: Fields) =>
    act(type, form(...fields).payload);

export const IntelligentSchedulingRelatives = named(T.Relatives, 'numeroidentificacion', 'inlcudesUser');
export const IntelligentSchedulingRelativesSuccess = creator(T.RelativesSuccess);
export const IntelligentSchedulingRelativesError = failure(T.RelativesError);
export const IntelligentSchedulingSuggestedAvailabilities = named(
  T.SuggestedAvailability,
  'codigoEmpresa',
  'idPaciente',
  'codigoEspecialidad',
  'aplicaOnline',
  'codigoServicio',
  'codigoPrestacion',
  'esPlanStar',
  'codigoRastreo',
);
export const IntelligentSchedulingSuggestedAvailabilitiesSuccess = creator(T.SuggestedAvailabilitySuccess);
export const IntelligentSchedulingSuggestedAvailabilitiesError = failure(T.SuggestedAvailabilityError);
export const IntelligentSchedulingSuggestedAvailabilitiesClear = () => act(T.SuggestedAvailabilitiesClear, []);
export const IntelligentSchedulingSetRelative = creator(T.SetRelative);
export const IntelligentSchedulingSetConvention = creator(T.SetConvention);
export const IntelligentSchedulingSetSpecialty = creator(T.SetSpecialty);
export const IntelligentSchedulingSetSuggestion = creator(T.SetSuggestion);
export const IntelligentSchedulingSuggestionClear = () => act(T.SuggestionClear, null);
export const IntelligentSchedulingSetTabTitle = creator(T.SetTabTitle);
export const IntelligentSchedulingSetRouteName = creator(T.SetRouteName);
/** Whether the appointment is to belong to the treatment that was found. */
export const IntelligentSchedulingSetAgendaTratamiento = creator(T.SetAgendaTratamiento);

export const IntelligentSchedulingConvention = alike(T.convention, ComercialConvention);
export const IntelligentSchedulingConventionSuccess = creator(T.conventionSuccess);
export const IntelligentSchedulingConventionError = failure(T.conventionError);
export const IntelligentSchedulingSetConventions = creator(T.SetConventions);

export const IntelligentSchedulingConventionValidate = alike(T.conventionValidate, ComercialConventionValidate);
export const IntelligentSchedulingConventionValidateSuccess = creator(T.conventionValidateSuccess);
export const IntelligentSchedulingConventionValidateError = failure(T.conventionValidateError);
export const IntelligentSchedulingConventionValidateClear = () => act(T.conventionValidateClear, {});
export const IntelligentSchedulingConventionValidateByModality = alike(
  T.conventionValidateByModality,
  ComercialConventionValidate,
);
export const IntelligentSchedulingConventionValidateByModalitySuccess = creator(T.conventionValidateByModalitySuccess);
export const IntelligentSchedulingConventionValidateByModalityError = failure(T.conventionValidateByModalityError);
export const IntelligentSchedulingConventionValidateByModalityClear = () =>
  act(T.conventionValidateByModalityClear, {});

export const IntelligentSchedulingtreaTmentCompatibleTreatment = alike(
  T.IntelligentSchedulingtreaTreatmentcompatibleTreatment,
  MytreatmentCompatibleTreatment,
);
export const IntelligentSchedulingTreatmentCompatibleTreatmentSuccess = creator(
  T.IntelligentSchedulingtreaTreatmentcompatibleTreatmentSuccess,
);
export const IntelligentSchedulingTreatmentCompatibleTreatmentError = failure(
  T.IntelligentSchedulingtreaTreatmentcompatibleTreatmentError,
);
/** Changes nothing by itself: an empty record in `IntelligentSchedulingTreatmentSetCompatibleTreatment` forgets the treatment. */
export const IntelligentSchedulingTreatmentCompatibleTreatmentClear = () =>
  act(T.IntelligentSchedulingtreaTreatmentCompatibleTreatmentClear, {});
export const IntelligentSchedulingTreatmentSetCompatibleTreatment = creator(
  T.IntelligentSchedulingtreaTreatmentSetCompatibleTreatment,
);
