import { is, types } from '../kit';
import { AppointementLaboratoryPendingEpic, AppointementLaboratoryReleaseEpic } from './laboratoryOld';
import { pagedEffects, pagedList, pagedSlice, pagedTypes } from './paged';
import { PhysicalTherapyEpic } from './physicalTherapyOld';

// The lists of what doctors have ordered, by kind of service. That of prescriptions stands with its feature.

export const LaboratoryActions = types('laboratory', { InitiateLaboratory: is<object>(), ...pagedTypes });
const laboratory = {
  actions: LaboratoryActions,
  start: LaboratoryActions.InitiateLaboratory,
  tipoServicio: 'LABORATORIO',
  error: 'laboratoryError',
} as const;
export const { initialState: initialLaboratoryState, reducer: LaboratoryReducer } = pagedSlice(laboratory);
export const Laboratory = pagedList(laboratory, (state) => state.laboratory);
export const { initiate: initiatePLaboratory, select: selectLaboratory } = Laboratory;
export const [
  getPendingTreatmentsLaboratoryEpic,
  getCompletedTreatmentsLaboratoryEpic,
  putDetailTreatmentPerformedLaboratoryEpic,
  getDetailExamLaboratoryEpic,
] = pagedEffects(LaboratoryActions, Laboratory);

export const ImagesProceduresActions = types('imagesProcedures', {
  InitiateImagesProcedures: is<object>(),
  ...pagedTypes,
});
const imagesProcedures = {
  actions: ImagesProceduresActions,
  start: ImagesProceduresActions.InitiateImagesProcedures,
  tipoServicio: 'IMAGENES,PROCEDIMIENTOS',
  error: 'imagesProceduresError',
} as const;
export const { reducer: ImagesProceduresReducer } = pagedSlice(imagesProcedures);
export const ImagesProcedures = pagedList(imagesProcedures, (state) => state.imagesProcedures);
export const { initiate: initiateImagesProcedures, select: selectImagesProceduresState } = ImagesProcedures;
export const [
  getPendingTreatmentsByServicesEpic,
  getCompletedTreatmentsByServicesEpic,
  putDetailTreatmentPerformedEpic,
  getDetailExamEpic,
] = pagedEffects(ImagesProceduresActions, ImagesProcedures, { tracked: true });

export const PhysicalTherapyActions = types('physicalTherapy', {
  InitiatePhysicalTherapy: is<object>(),
  ...pagedTypes,
});
const physicalTherapy = {
  actions: PhysicalTherapyActions,
  start: PhysicalTherapyActions.InitiatePhysicalTherapy,
  tipoServicio: 'TERAPIA',
  error: 'physicalTherapyError',
} as const;
export const { reducer: PhysicalTherapyReducer } = pagedSlice(physicalTherapy);
export const PhysicalTherapy = pagedList(physicalTherapy, (state) => state.physicalTherapy);
export const { initiate: initiatePhysicalTherapy, select: selectphysicalTherapyState } = PhysicalTherapy;
export const [
  getPendingTreatmentsPhysicalTherapyEpic,
  getCompletedTreatmentsPhysicalTherapyEpic,
  putDetailTreatmentPerformedPhysicalTherapyEpic,
  getDetailExamPhysicalTherapyEpic,
] = pagedEffects(PhysicalTherapyActions, PhysicalTherapy, { tracked: true });

export const effects = [
  getPendingTreatmentsLaboratoryEpic,
  getCompletedTreatmentsLaboratoryEpic,
  putDetailTreatmentPerformedLaboratoryEpic,
  getDetailExamLaboratoryEpic,
  getPendingTreatmentsByServicesEpic,
  getCompletedTreatmentsByServicesEpic,
  putDetailTreatmentPerformedEpic,
  getDetailExamEpic,
  getPendingTreatmentsPhysicalTherapyEpic,
  getCompletedTreatmentsPhysicalTherapyEpic,
  putDetailTreatmentPerformedPhysicalTherapyEpic,
  getDetailExamPhysicalTherapyEpic,
  PhysicalTherapyEpic,
  AppointementLaboratoryPendingEpic,
  AppointementLaboratoryReleaseEpic,
];
