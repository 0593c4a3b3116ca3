import { ComercialConventionEpic, ComercialConventionValidateEpic } from '../booking/effects';
import { data, effect } from '../kit';
import { MyTreatmentCompatibleTreatmentEpic } from '../treatments/effects';
import * as to from './actions';

const { IntelligentSchedulingActions } = to;

export const IntelligentSchedulingRelativesEpic = effect(
  IntelligentSchedulingActions.Relatives,
  ({ numeroidentificacion, inlcudesUser }, { intelligentSchedulingInService }, { versionControl, signIn }) =>
    intelligentSchedulingInService.invokeRelatives({
      codigoUsuario: numeroidentificacion,
      incluyeUsuarioSesion: inlcudesUser,
      codigoRastreo: versionControl.codigoRastreo,
      tipoFlujo: signIn.tipoFlujo,
    }),
  data(to.IntelligentSchedulingRelativesSuccess),
  to.IntelligentSchedulingRelativesError,
  { newest: true },
);
export const IntelligentSchedulingSuggestedEpic = effect(
  IntelligentSchedulingActions.SuggestedAvailability,
  (args, { intelligentSchedulingInService }, { signIn }) =>
    intelligentSchedulingInService.invokeSuggestedAvailability({ ...args, tipoFlujo: signIn.tipoFlujo }),
  data(to.IntelligentSchedulingSuggestedAvailabilitiesSuccess),
  to.IntelligentSchedulingSuggestedAvailabilitiesError,
  { newest: true },
);

// asked as the booking form asks, answered to the assistant
export const IntelligentSchedulingConventionEpic = effect(
  IntelligentSchedulingActions.convention,
  ComercialConventionEpic.call,
  data(to.IntelligentSchedulingConventionSuccess),
  to.IntelligentSchedulingConventionError,
  { newest: true },
);
export const IntelligentSchedulingConventionValidateEpic = effect(
  IntelligentSchedulingActions.conventionValidate,
  ComercialConventionValidateEpic.call,
  data(to.IntelligentSchedulingConventionValidateSuccess),
  to.IntelligentSchedulingConventionValidateError,
  { newest: true },
);
export const IntelligentSchedulingConventionByModalityValidateEpic = effect(
  IntelligentSchedulingActions.conventionValidateByModality,
  ComercialConventionValidateEpic.call,
  data(to.IntelligentSchedulingConventionValidateByModalitySuccess),
  to.IntelligentSchedulingConventionValidateByModalityError,
  { newest: true },
);
export const IntelligentSchedulingTreatmentCompatibleTreatmentEpic = effect(
  IntelligentSchedulingActions.IntelligentSchedulingtreaTreatmentcompatibleTreatment,
  MyTreatmentCompatibleTreatmentEpic.call,
  data(to.IntelligentSchedulingTreatmentCompatibleTreatmentSuccess),
  to.IntelligentSchedulingTreatmentCompatibleTreatmentError,
  { newest: true },
);

export const effects = [
  IntelligentSchedulingRelativesEpic,
  IntelligentSchedulingSuggestedEpic,
  IntelligentSchedulingConventionEpic,
  IntelligentSchedulingConventionValidateEpic,
  IntelligentSchedulingConventionByModalityValidateEpic,
  IntelligentSchedulingTreatmentCompatibleTreatmentEpic,
];
