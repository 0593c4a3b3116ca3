import { DeliveryCitiesEpic, DeliveryLaboratoryEpic, DeliveryPharmacyEpic } from './homeServices';
import { LaboratoryTreatmenCitiesEpic, LaboratoryTreatmentEpic } from './laboratoryTreatment';

export const effects = [
  DeliveryPharmacyEpic,
  DeliveryCitiesEpic,
  DeliveryLaboratoryEpic,
  LaboratoryTreatmentEpic,
  LaboratoryTreatmenCitiesEpic,
];
