import type { Answer } from '@/core/answer';
import type {
  MedicalRecordDoctor,
  MedicalRecordDoctorsParams,
  MedicalRecordSpeciality,
  MedicalRecordSpecialityParams,
  PostParamsSolicitude,
} from '@/features/results/data/records';
import { act, creator, effect, type Failure, failure, is, merge, reducer, reset, types } from '../kit';
import { notLoading } from '../shapes';

// Asking for a copy of the medical record takes three steps: a specialty, its doctors, the request.

export const MedicalRecordActions = types('medicalrecord', {
  InitiateMedicalRecordSpeciality: is<object>('INITIAL_MEDICAL_RECORD'),
  MedicalRecordSpeciality: is<MedicalRecordSpecialityParams>('MEDICAL_RECORD'),
  MedicalRecordSpecialitySuccess: is<{ SpecialityList: MedicalRecordSpeciality[] | null }>('MEDICAL_RECORD_SUCCESS'),
  MedicalRecordSpecialityError: is<Failure>('MEDICAL_RECORD_ERROR'),
  InitiateMedicalRecordDoctors: is<object>('INITIAL_MEDICAL_RECORD_DOCTORS'),
  MedicalRecordDoctors: is<MedicalRecordDoctorsParams>(),
  MedicalRecordDoctorsSuccess: is<{ doctorsList: MedicalRecordDoctor[] | null }>(),
  MedicalRecordDoctorsError: is<Failure>(),
  KeepSpeciality: is<{ speciality: number; online: string }>(),
  InitiateMedicalRecordSolicitude: is<object>('INITIAL_MEDICAL_RECORD_SOLICITUDE'),
  MedicalRecordSolicitude: is<PostParamsSolicitude>(),
  MedicalRecordSolicitudeSuccess: is<Answer<string | null>>(),
  MedicalRecordSolicitudeError: is<Failure>(),
});
const T = MedicalRecordActions;

export const InitiateMedicalRecordSpeciality = () => act(T.InitiateMedicalRecordSpeciality, {});
export const MedicalRecordGetSpeciality = creator(T.MedicalRecordSpeciality);
export const MedicalRecordSpecialitySuccess = creator(T.MedicalRecordSpecialitySuccess);
export const MedicalRecordSpecialityFailure = failure(T.MedicalRecordSpecialityError);
export const InitiateDoctorsAviable = () => act(T.InitiateMedicalRecordDoctors, {});
export const MedicalRecordGetDoctors = creator(T.MedicalRecordDoctors);
export const MedicalRecordDoctosSuccess = creator(T.MedicalRecordDoctorsSuccess);
export const MedicalRecordDoctosFailure = failure(T.MedicalRecordDoctorsError);
export const KeepSpeciatySelected = ({ speciality, online }: { speciality: number; online: string }) =>
  act(T.KeepSpeciality, { speciality, online });
export const InitiateMedicalRecordSolicitude = () => act(T.InitiateMedicalRecordSolicitude, {});
export const MedicalRecordSolicitude = creator(T.MedicalRecordSolicitude);
export const MedicalRecordSolicitudeSuccess = creator(T.MedicalRecordSolicitudeSuccess);
export const MedicalRecordSolicitudeError = failure(T.MedicalRecordSolicitudeError);

export const initialMedicalRecordSpecialityState = {
  ...notLoading,
  specialitySelected: 0,
  SpecialityList: [] as MedicalRecordSpeciality[] | null,
  /** "S" or "N" once a specialty has been chosen. */
  online: false as string | false,
};
export const MedicalRecordSpecialityReducer = reducer(
  initialMedicalRecordSpecialityState,
  T,
  {
    // the choice survives the way back to the list
    InitiateMedicalRecordSpeciality: { ...notLoading, SpecialityList: [] },
    KeepSpeciality: (_, { speciality, online }) => ({ specialitySelected: speciality, online }),
  },
  { MedicalRecordSpeciality: { data: merge, bySubject: 'SpecialityList' } },
);

export const initialMedicalRecordDoctorsState = { ...notLoading, doctorsList: [] as MedicalRecordDoctor[] | null };
export const MedicalRecordDoctorsReducer = reducer(
  initialMedicalRecordDoctorsState,
  T,
  { InitiateMedicalRecordDoctors: reset },
  { MedicalRecordDoctors: { data: merge, bySubject: 'doctorsList' } },
);

export const initialMedicalRecordSolicitudeState = {
  ...notLoading,
  code: 0,
  success: false,
  message: '',
  data: null as string | null,
};
export const MedicalRecordSolicitudeReducer = reducer(
  initialMedicalRecordSolicitudeState,
  T,
  { InitiateMedicalRecordSolicitude: reset },
  { MedicalRecordSolicitude: { data: merge } },
);

export const MedicalRecordSpecialityEpic = effect(
  T.MedicalRecordSpeciality,
  (args, { medicalRecordService }) => medicalRecordService.invokeSpecialityMedicalRecord(args),
  ({ data }) => MedicalRecordSpecialitySuccess({ SpecialityList: data }),
  MedicalRecordSpecialityFailure,
  { newest: true, cancelledBy: [T.InitiateMedicalRecordSpeciality] },
);
export const MedicalRecordaDoctorsEpic = effect(
  T.MedicalRecordDoctors,
  (args, { medicalRecordService }) => medicalRecordService.invokeDoctorsMedicalRecord(args),
  ({ data }) => MedicalRecordDoctosSuccess({ doctorsList: data }),
  MedicalRecordDoctosFailure,
  { newest: true, cancelledBy: [T.InitiateMedicalRecordDoctors] },
);
export const MedicalRecordSolicitudeEpic = effect(
  T.MedicalRecordSolicitude,
  (args, { medicalRecordService }) => medicalRecordService.invokeSolicitudeMedicalRecord(args),
  MedicalRecordSolicitudeSuccess,
  MedicalRecordSolicitudeError,
);
