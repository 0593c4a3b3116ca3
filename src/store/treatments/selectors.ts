import type { RootState } from '../root';

export const selectMyTreatments = (state: RootState) => state.myTreatments;
export const selectMyTreatmentsList = (state: RootState) => state.myTreatments.myTreatmentsList;
export const selectMyTreatmentsDoneList = (state: RootState) => state.myTreatments.myTreatmentsDoneList;
export const selectMyTreatmentsPendingList = (state: RootState) => state.myTreatments.myTreatmentsPendingList;
export const selectMyTreatmentsPendingListForHome = (state: RootState) =>
  state.myTreatments.myTreatmentsPendingListForHome;
export const selectMyTreatmentDetailsById = (state: RootState) => state.myTreatments.myTreatmentDetailsById;
export const selectUpdatedServiceValuation = (state: RootState) => state.myTreatments.updatedServiceValuation;

export const selectphysicalTherapyStateOld = (state: RootState) => state.physicalTherapyOld;

export const selectMultipleTherapiesState = (state: RootState) => state.multipleTherapies;
export const selectTreatmentTherapiesSelected = (state: RootState) =>
  state.multipleTherapies.treatmentTherapiesSelected;
export const selectTherapiesSelected = (state: RootState) => state.multipleTherapies.therapiesSelected;
export const selectPromotionTherapiesSelected = (state: RootState) =>
  state.multipleTherapies.promotionTherapiesSelected;
export const selectTherapyTreatmentsData = (state: RootState) => state.multipleTherapies.therapyTreatmentsData;
