import { combineReducers } from 'redux';
import type { RegisterUseCase, SignInUseCase } from '@/account/data/useCases';
import { effects as account } from './account/effects';
import {
  ForgotPasswordReducer,
  NewPasswordReducer,
  RegisterReducer,
  SettingsReducer,
  SignInReducer,
  VersionControlReducer,
} from './account/reducer';
import { type Action, type Effect, logoutType } from './kit';

/** The slices, under the keys by which screens and effects read them. */
export const slices = {
  signIn: SignInReducer,
  forgotPassword: ForgotPasswordReducer,
  newPassword: NewPasswordReducer,
  register: RegisterReducer,
  settings: SettingsReducer,
  versionControl: VersionControlReducer,
};

const together = combineReducers(slices);
export type RootState = ReturnType<typeof together>;

/** Leaving takes every slice back to its beginning. */
export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  together(action.type === logoutType ? undefined : state, action);

export const effects: Effect[] = [...account];

/** What effects can call: the use case of each feature, under the name by which effects know it. */
export type Services = {
  signInService: SignInUseCase;
  registerService: RegisterUseCase;
};
