import type { Answer } from '@/core/answer';
import type {
  DeliveryCity,
  DeliveryPreviousPreparation,
  DetailTreatmentPerformed,
  MedicalRecipeParams,
  Medicine,
  PostParamsDeliveryLaboratory,
  PostParamsDeliveryPharmacy,
} from './records';

export interface MedicalRecipeUseCase {
  invokeMedicalrecipe(asked: MedicalRecipeParams): Promise<Answer<Medicine[] | null>>;
}

export interface UpdateMedicalRecipeUseCase {
  invokeUpdateMedicalrecipe(done: DetailTreatmentPerformed): Promise<Answer<string | null>>;
}

export interface DeliveryUseCase {
  invokeDeliveryPharmacy(asked: PostParamsDeliveryPharmacy): Promise<Answer<string | null>>;
  invokeDeliveryCities(): Promise<Answer<DeliveryCity[] | null>>;
  invokeDeliveryLaboratory(asked: PostParamsDeliveryLaboratory): Promise<Answer<string | null>>;
  invokeDeliveryPreviousPreparation(codigoSolicitud: number): Promise<Answer<DeliveryPreviousPreparation[] | null>>;
}
