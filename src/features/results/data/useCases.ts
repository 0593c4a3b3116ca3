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
  invokeResultExams(args: ResultExamsParams): Promise<Answer<DataForTypeExam>>;
  invokeDetailExam(
    numeroOrden: DetailExamParams['numeroOrden'],
    codigoOrdenApoyo: DetailExamParams['codigoOrdenApoyo'],
  ): Promise<Answer<DetailExam[] | null>>;
}

export interface MedicalRecordUseCase {
  invokeSpecialityMedicalRecord(args: MedicalRecordSpecialityParams): Promise<Answer<MedicalRecordSpeciality[] | null>>;
  invokeDoctorsMedicalRecord(args: MedicalRecordDoctorsParams): Promise<Answer<MedicalRecordDoctor[] | null>>;
  invokeSolicitudeMedicalRecord(args: PostParamsSolicitude): Promise<Answer<string | null>>;
}
