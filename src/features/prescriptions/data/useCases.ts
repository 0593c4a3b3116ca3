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
  invokeMedicalrecipe(args: MedicalRecipeParams): Promise<Answer<Medicine[] | null>>;
}

export interface UpdateMedicalRecipeUseCase {
  invokeUpdateMedicalrecipe(done: DetailTreatmentPerformed): Promise<Answer<string | null>>;
}

export interface DeliveryUseCase {
  invokeDeliveryPharmacy(args: PostParamsDeliveryPharmacy): Promise<Answer<string | null>>;
  invokeDeliveryCities(): Promise<Answer<DeliveryCity[] | null>>;
  invokeDeliveryLaboratory(args: PostParamsDeliveryLaboratory): Promise<Answer<string | null>>;
  invokeDeliveryPreviousPreparation(codigoSolicitud: number): Promise<Answer<DeliveryPreviousPreparation[] | null>>;
}
