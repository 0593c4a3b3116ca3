import { reduxState } from '@/store/access';
import { MedicalRecipeAppointment } from '@/store/prescriptions/list';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  DescripcionMedicalRecipe: () =>
    void reduxState.dispatch(
      MedicalRecipeAppointment.updateSelectedDetailTreatment({ secuenciaReceta: 70110, secuenciaAtencion: 701 }),
    ),
  DescriptionPrescription: () => ({ data: { secuenciaReceta: '70110', secuenciaAtencion: '701', modalidad: null } }),
};
