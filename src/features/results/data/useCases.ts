import { get, post } from '@/core/endpoint';
import { once } from '@/core/once';
import {
  type DetailExamParams,
  DtoToDataForTypeExamPayload,
  DtoToDetailExamPayload,
  DtoToMedicalRecordDoctorsPayload,
  DtoToMedicalRecordSolicitudePayload,
  DtoToMedicalRecordSpecialityPayload,
  PostParamsSolicitudeToDto,
} from './records';

export const ResultExamsRepository = {
  getResultExamsForType$: get(
    'examenes/resultadosPorTipo',
    'codigoUsuario numeroIdentificacion tipoIdentificacion desde% hasta% tipoServicio',
    DtoToDataForTypeExamPayload,
  ),
  getDetailExam$: get('examenes/detalleexamen', 'numeroOrden codigoOrdenApoyo', DtoToDetailExamPayload, {
    omitMissing: true,
  }),
};

export class ResultExamsUseCase {
  invokeResultExams = ResultExamsRepository.getResultExamsForType$;
  invokeDetailExam = (
    numeroOrden: DetailExamParams['numeroOrden'],
    codigoOrdenApoyo: DetailExamParams['codigoOrdenApoyo'],
  ) => ResultExamsRepository.getDetailExam$({ numeroOrden, codigoOrdenApoyo });
}

export const MedicalReportRepository = {
  getMedicalReportSpeciality$: get(
    'hc/especialidadesAtendidas',
    'codigoUsuario numeroIdentificacion tipoIdentificacion',
    DtoToMedicalRecordSpecialityPayload,
  ),
  getMedicalReportDoctors$: get(
    'hc/doctores',
    'tipoIdentificacion numeroIdentificacion codigoEspecialidad esOnline',
    DtoToMedicalRecordDoctorsPayload,
  ),
  postMedicalReportSolicitude$: post('hc/solicitud', '', DtoToMedicalRecordSolicitudePayload, {
    toDto: PostParamsSolicitudeToDto,
    channel: false,
  }),
};

export class MedicalRecordUseCase {
  invokeSpecialityMedicalRecord = MedicalReportRepository.getMedicalReportSpeciality$;
  invokeDoctorsMedicalRecord = MedicalReportRepository.getMedicalReportDoctors$;
  invokeSolicitudeMedicalRecord = MedicalReportRepository.postMedicalReportSolicitude$;
}

export const ResultExamsUseCaseSingleton = { getInstanceResultExamsUseCase: once(() => new ResultExamsUseCase()) };
export const MedicalRecordUseCaseSingleton = {
  getInstanceMedicalRecordUseCase: once(() => new MedicalRecordUseCase()),
};

export const services = {
  resultExamsService: ResultExamsUseCaseSingleton.getInstanceResultExamsUseCase,
  medicalRecordService: MedicalRecordUseCaseSingleton.getInstanceMedicalRecordUseCase,
};
