import { get, put } from '@/core/endpoint';
import { once } from '@/core/once';
import type { DetailTreatmentPerformed } from './records';
import { DtoToPMedicalRecipePayload, DtoToUpdateMedicalRecipePayload } from './records';

export const MedicalRecipeRepository = {
  getmedicalrecipe$: get('recetas/detallereceta', 'codigoReceta:secuenciaReceta', DtoToPMedicalRecipePayload),
};
export class MedicalRecipeUseCase {
  invokeMedicalrecipe = MedicalRecipeRepository.getmedicalrecipe$;
}
export const MedicalRecipeUseCaseSingleton = {
  getInstanceMedicalRecipeUseCase: once(() => new MedicalRecipeUseCase()),
};

export const UpdateMedicalRecipeRepository = {
  updateMedicalRecipe$: put(
    'tratamientos/detalle_tratamiento_realizado',
    'origenTransaccion?',
    DtoToUpdateMedicalRecipePayload,
    { channel: false },
  ),
};
/** Marks lines of any kind of service as done, not just prescriptions. */
export class UpdateMedicalRecipeUseCase {
  invokeUpdateMedicalrecipe = (record: DetailTreatmentPerformed) =>
    UpdateMedicalRecipeRepository.updateMedicalRecipe$(record, record);
}
export const UpdateMedicalRecipeUseCaseSingleton = {
  getInstanceUpdateMedicalRecipeUseCase: once(() => new UpdateMedicalRecipeUseCase()),
};

export const services = {
  medicalRecipeService: MedicalRecipeUseCaseSingleton.getInstanceMedicalRecipeUseCase,
  UpdatemedicalRecipeService: UpdateMedicalRecipeUseCaseSingleton.getInstanceUpdateMedicalRecipeUseCase,
};
