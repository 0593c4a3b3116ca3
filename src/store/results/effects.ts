import { effect } from '../kit';
import { ResultExamsActions, resultExamsFailure, resultExamsSuccess } from './actions';
import { MedicalRecordaDoctorsEpic, MedicalRecordSolicitudeEpic, MedicalRecordSpecialityEpic } from './medicalRecord';

export const resultExamsEpic = effect(
  ResultExamsActions.ResultsExams,
  (asked, { resultExamsService }) => resultExamsService.invokeResultExams(asked),
  resultExamsSuccess,
  resultExamsFailure,
  { newest: true },
);

export const effects = [
  resultExamsEpic,
  MedicalRecordSpecialityEpic,
  MedicalRecordaDoctorsEpic,
  MedicalRecordSolicitudeEpic,
];
