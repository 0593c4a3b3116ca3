import { answerOf, isSuccess, RequestError, somethingWrong } from '@/core/answer';
import { BiometricType } from '@/core/settings';
import { biometrics } from '@/platform/biometrics';
import { data, effect } from '../kit';
import * as to from './actions';

const { SignInActions, VersionControlActions, ForgotPasswordActions, NewPasswordActions } = to;
const { RegisterActions, SettingsActions, SettingsBiometricType } = to;

export const signInEpic = effect(
  SignInActions.SignIn,
  (credentials, { signInService }) => signInService.invokeSignIn(credentials),
  // an answer without a user is no account that waits for its activation
  ({ data }) => {
    if (!data?.numeroIdentificacion) throw new RequestError(somethingWrong);
    return to.signInSuccess(data);
  },
  to.signInFailure,
);
export const getVersionControlEpic = effect(
  VersionControlActions.GetVersionControl,
  (args, { signInService }) => signInService.invokeGetVersionControl(args),
  data(to.getVersionControlSuccess),
  to.getVersionControlFailure,
);
export const putUpdateTourVersionEpic = effect(
  VersionControlActions.PutUpdateTourVersion,
  (seen, { signInService }) => signInService.invokePutUpdateTourVersion(seen),
  to.putUpdateTourVersionSuccess,
  to.putUpdateTourVersionFailure,
);

export const forgotPasswordEpic = effect(
  ForgotPasswordActions.RequestForgotPasswordCode,
  (args, { signInService }) => signInService.invokeRequestResetPassword(args),
  to.forgotPasswordSuccess,
  to.forgotPasswordFailure,
);
export const newPasswordEpic = effect(
  NewPasswordActions.RequestNewPassword,
  (args, { signInService }) => signInService.invokeRequestNewPassword(args),
  to.NewPasswordSuccess,
  to.NewPasswordFailure,
  { whole: true },
);
export const newPasswordMailEpic = effect(
  NewPasswordActions.RequestMail,
  (_, { registerService }, { forgotPassword: { tipoIdentificacion, identificacion } }) =>
    registerService.invokeGetUserAccount(tipoIdentificacion, identificacion),
  ({ data }) => to.RequestMailSuccess(data?.mail ?? ''),
  to.RequestMailError,
  { newest: true },
);

const noAccount = { code: 200, success: true, message: '', data: null };
/** The servers may count "no account yet" as a search that has failed. */
export const getUserAccountEpic = effect(
  RegisterActions.GetUserAccount,
  async ({ tipoIdentificacion, numeroIdentificacion }, { registerService }) => {
    const lookUp = registerService.invokeGetUserAccount(tipoIdentificacion, numeroIdentificacion);
    const answer = await lookUp.catch((error: unknown) => {
      if (answerOf(error)?.code === 404) return noAccount;
      throw error;
    });
    if (answer.code === 404) return noAccount;
    const searched = { ...answer, success: true };
    return isSuccess(searched) ? searched : answer;
  },
  to.getUserAccountSuccess,
  to.getUserAccountFailure,
  { newest: true },
);
export const getCountriesEpic = effect(
  RegisterActions.GetCountries,
  (_, { registerService }) => registerService.invokeGetCountries(),
  data(to.getCountriesSuccess),
  to.getCountriesFailure,
);
export const getProvincesEpic = effect(
  RegisterActions.GetProvinces,
  ({ countryId }, { registerService }) => registerService.invokeGetProvinces(countryId),
  data(to.getProvincesSuccess),
  to.getProvincesFailure,
  { newest: true },
);
export const getCityEpic = effect(
  RegisterActions.GetCitiesByProvince,
  ({ countryId, provinceId }, { registerService }) => registerService.invokeGetCitiesByProvince(countryId, provinceId),
  data(to.getCitiesByProvinceSuccess),
  to.getCitiesByProvinceFailure,
  { newest: true },
);
export const registerAccountEpic = effect(
  RegisterActions.RequestRegisterAccount,
  (account, { registerService }) => registerService.invokeRequestRegisterAccount(account),
  to.requestRegisterAccountSuccess,
  to.requestRegisterAccountFailure,
);
export const registerCodeEpic = effect(
  RegisterActions.RequestRegisterCode,
  (activation, { registerService }) => registerService.invokeRequestRegisterCode(activation),
  to.requestRegisterCodeSuccess,
  to.requestRegisterCodeFailure,
);
export const postResendActivationCodeEpic = effect(
  RegisterActions.PostResendActivationCode,
  (args, { registerService }) => registerService.invokeRequestResendActivationCode(args),
  to.postResendActivationCodeSuccess,
  to.postResendActivationCodeFailure,
);

const support = (kind: BiometricType) =>
  to.setBiometricSupport({
    supportsBiometrics: kind !== BiometricType.None,
    supportsTouchId: kind === BiometricType.TouchID,
    supportsFaceId: kind === BiometricType.FaceID,
  });
export const checkBiometricSupportEpics = effect(
  SettingsActions.CheckBiometricSupport,
  async () => ({ success: true, ...(await biometrics.query()) }),
  ({ kind }) => support(kind),
  () => support(BiometricType.None),
);

const notRecognised = 'Error al autenticar';
const recognise = async ({ biometricType }: { biometricType: to.SettingsBiometricType }) => {
  const free = biometricType === SettingsBiometricType.None;
  const outcome = free ? 'success' : await biometrics.prompt({ title: 'Autentícate para confirmar' });
  return { success: outcome === 'success', refused: outcome === 'cancel' || outcome === 'fallback' };
};
export const handleBiometricConfEpics = effect(
  SettingsActions.InitiateBiometricConf,
  recognise,
  (_, { biometricType }) =>
    biometricType === SettingsBiometricType.None
      ? to.biometricConfSuccess(biometricType)
      : to.biometricConfSuccessSuccess(biometricType),
  () => to.biometricConfFailure(notRecognised),
);
export const handleBiometricAuthEpics = effect(
  SettingsActions.InitiateBiometricAuth,
  recognise,
  ({ success, refused }, _, { settings }) => {
    if (success) return to.biometricAuthSuccess();
    const { biometricType } = settings;
    return refused ? to.initiateBiometricAuth({ biometricType }) : to.biometricAuthFailure(notRecognised);
  },
  () => to.biometricAuthFailure(notRecognised),
  { newest: true, whole: true },
);

export const effects = [
  signInEpic,
  getVersionControlEpic,
  putUpdateTourVersionEpic,
  forgotPasswordEpic,
  newPasswordEpic,
  newPasswordMailEpic,
  getUserAccountEpic,
  getCountriesEpic,
  getProvincesEpic,
  getCityEpic,
  registerAccountEpic,
  registerCodeEpic,
  postResendActivationCodeEpic,
  checkBiometricSupportEpics,
  handleBiometricConfEpics,
  handleBiometricAuthEpics,
];
