import { reduxState } from '@/store/access';
import { keepTypeExam } from '@/store/results/actions';
import { KeepSpeciatySelected } from '@/store/results/medicalRecord';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  ListExams: () => void reduxState.dispatch(keepTypeExam('PROC,IMG')),
  ImageResult: () => ({ url: 'https://example.com/visor' }),
  DoctorsAviable: () => void reduxState.dispatch(KeepSpeciatySelected({ speciality: 1, online: 'N' })),
  MedicalRecordForm: () => ({ doctors: [{ codigoEspecialidad: 1, codigoMedico: 101 }] }),
};
