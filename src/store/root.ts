import { combineReducers } from 'redux';
import type { RegisterUseCase, SignInUseCase } from '@/account/data/useCases';
import type { MyAppointmentsUseCase } from '@/appointments/data/useCases';
import type { IntelligentSchedulingUseCase, KYUUseCase } from '@/assistant/data/useCases';
import type { FavoritesDoctorsUseCase, SearchDoctorsUseCase, SpecialtiesDoctorsUseCase } from '@/doctors/data/useCases';
import type { HealthSynchronizationUseCase } from '@/health/data/useCases';
import type { ConfigurationsUseCase, LocationsUseCase } from '@/home/data/useCases';
import type { DeliveryUseCase, MedicalRecipeUseCase, UpdateMedicalRecipeUseCase } from '@/prescriptions/data/useCases';
import type { MedicalRecordUseCase, ResultExamsUseCase } from '@/results/data/useCases';
import type { AppointmentsTypeUseCase, MyTreatmentsUseCase, PhysicalTherapyUseCase } from '@/treatments/data/useCases';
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
  resultExamsService: ResultExamsUseCase;
  registerService: RegisterUseCase;
  favoritesDoctorsInService: FavoritesDoctorsUseCase;
  searchDoctorsInService: SearchDoctorsUseCase;
  specialtiesDoctorsInService: SpecialtiesDoctorsUseCase;
  myTreatmentsInService: MyTreatmentsUseCase;
  medicalRecordService: MedicalRecordUseCase;
  configurationsService: ConfigurationsUseCase;
  physicalTherapyService: PhysicalTherapyUseCase;
  medicalRecipeService: MedicalRecipeUseCase;
  deliveryService: DeliveryUseCase;
  myAppointmentsService: MyAppointmentsUseCase;
  UpdatemedicalRecipeService: UpdateMedicalRecipeUseCase;
  appointementLaboratoryService: AppointmentsTypeUseCase;
  KYUInService: KYUUseCase;
  LocationsService: LocationsUseCase;
  healthSynchronizationInService: HealthSynchronizationUseCase;
  intelligentSchedulingInService: IntelligentSchedulingUseCase;
};
