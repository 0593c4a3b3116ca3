import type { RootState } from '../root';

export const selectResultExams = (state: RootState) => state.resultExams;
export const selectMedicalRecordSpeciality = (state: RootState) => state.medicalRecordSpeciality;
export const selectMedicalRecordDoctors = (state: RootState) => state.medicalRecordDoctors;
export const selectMedicalRecordSolicitude = (state: RootState) => state.medicalRecordSolicitude;
