import type { Answer } from '@/core/answer';
import type { DataForTypeExam } from '@/features/results/data/records';
import { reducer } from '../kit';
import { noError, notLoading } from '../shapes';
import { ResultExamsActions } from './actions';

export const initialResultExamsState = {
  ...notLoading,
  /** From the start, so that the list's screen waits for the first answer. */
  loading: true,
  /** "LAB" or "PROC,IMG". */
  typeExam: '',
  dataForTypeExamPayload: null as Answer<DataForTypeExam | null> | null,
};
export const ResultExamsReducer = reducer(
  initialResultExamsState,
  ResultExamsActions,
  {
    InitiateResultsExams: ({ typeExam }) => ({ ...initialResultExamsState, typeExam }),
    KeepTypeExam: (_, { typeExam = '' }) => ({ ...noError, typeExam, loading: false, status: 'success' }),
    ResetErrorMessage: noError,
  },
  { ResultsExams: { data: 'dataForTypeExamPayload', bySubject: 'dataForTypeExamPayload' } },
);
