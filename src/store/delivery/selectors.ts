import type { RootState } from '../root';

export const selectDeliveryPharmacy = (state: RootState) => state.deliveryPharmacy;
export const selectDeliveryCities = (state: RootState) => state.deliveryCities;
export const selectDeliveryLaboratory = (state: RootState) => state.deliveryLaboratory;
export const selectLaboratoryTreatment = (state: RootState) => state.laboratoryTreatment;
export const selectLaboratoryTreatmentCities = (state: RootState) => state.laboratoryCities;
