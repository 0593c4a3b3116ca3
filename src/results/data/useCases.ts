import type { Answer } from '@/core/answer';
import type {
  DataForTypeExam,
  DetailExam,
  DetailExamParams,
  MedicalRecordDoctor,
  MedicalRecordDoctorsParams,
  MedicalRecordSpeciality,
  MedicalRecordSpecialityParams,
  PostParamsSolicitude,
  ResultExamsParams,
} from './records';

export interface ResultExamsUseCase {
  invokeResultExams(asked: ResultExamsParams): Promise<Answer<DataForTypeExam>>;
  invokeDetailExam(
    numeroOrden: DetailExamParams['numeroOrden'],
    codigoOrdenApoyo: DetailExamParams['codigoOrdenApoyo'],
  ): Promise<Answer<DetailExam[] | null>>;
}

export interface MedicalRecordUseCase {
  invokeSpecialityMedicalRecord(
    asked: MedicalRecordSpecialityParams,
  ): Promise<Answer<MedicalRecordSpeciality[] | null>>;
  invokeDoctorsMedicalRecord(asked: MedicalRecordDoctorsParams): Promise<Answer<MedicalRecordDoctor[] | null>>;
  invokeSolicitudeMedicalRecord(asked: PostParamsSolicitude): Promise<Answer<string | null>>;
}
