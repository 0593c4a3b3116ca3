import type { Answer } from '@/core/answer';
import type { DataForTypeExam, ResultExamsParams } from '@/features/results/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

export const ResultExamsActions = types('resultsexams', {
  InitiateResultsExams: is<object>('INITIAL_RESULTS_EXAMS'),
  ResultsExams: is<ResultExamsParams>(),
  ResultsExamsSuccess: is<Answer<DataForTypeExam | null>>(),
  ResultsExamsError: is<Failure>(),
  ResultsExamsClear: is<unknown>(),
  KeepTypeExam: is<{ typeExam?: string }>(),
  ResetErrorMessage: is<object>('RESET_ERROR_MESSAGE_RESULTS_EXAMS'),
});

export const initiateResultExams = () => act(ResultExamsActions.InitiateResultsExams, {});
export const resultExams = creator(ResultExamsActions.ResultsExams);
export const resultExamsSuccess = creator(ResultExamsActions.ResultsExamsSuccess);
export const resultExamsFailure = failure(ResultExamsActions.ResultsExamsError);
export const keepTypeExam = named(ResultExamsActions.KeepTypeExam, 'typeExam');
export const resetErrorMessage = () => act(ResultExamsActions.ResetErrorMessage, {});
