import type { RootState } from '../root';

export const selectSignInState = (state: RootState) => state.signIn;
export const selectVersionControl = (state: RootState) => state.versionControl;
export const selectSettingsState = (state: RootState) => state.settings;
export const selectBiometricType = (state: RootState) => state.settings.biometricType;
export const selectForgotPasswordState = (state: RootState) => state.forgotPassword;
export const selectcodestatus = (state: RootState) => state.forgotPassword.code ?? null;
export const selectSuccess = (state: RootState) => state.forgotPassword.success ?? null;
export const selectNewPasswordState = (state: RootState) => state.newPassword;
export const selectMailStatus = (state: RootState) => state.newPassword.mail !== '';
export const selectRegister = (state: RootState) => state.register;
/** The identification number of whoever is signed in. */
export const selectUserId = (state: RootState) => state.signIn.numeroIdentificacion ?? '';
