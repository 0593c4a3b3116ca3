import { effect } from '../kit';
import { ResultExamsActions, resultExamsFailure, resultExamsSuccess } from './actions';
import { MedicalRecordaDoctorsEpic, MedicalRecordSolicitudeEpic, MedicalRecordSpecialityEpic } from './medicalRecord';

export const resultExamsEpic = effect(
  ResultExamsActions.ResultsExams,
  (args, { resultExamsService }) => resultExamsService.invokeResultExams(args),
  resultExamsSuccess,
  resultExamsFailure,
  { newest: true, cancelledBy: [ResultExamsActions.InitiateResultsExams] },
);

export const effects = [
  resultExamsEpic,
  MedicalRecordSpecialityEpic,
  MedicalRecordaDoctorsEpic,
  MedicalRecordSolicitudeEpic,
];
