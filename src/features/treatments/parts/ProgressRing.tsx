import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import type { TreatmentHeader } from '../data/records';

export const ProgressRing = ({ treatment }: { treatment: TreatmentHeader }) => (
  <HalboCircleProgressBar
    size={76}
    strokeWidth={8}
    progress={treatment.porcentajeAvanceTratamiento ?? 0}
    duration={3}
    backgroundColor="#F3F4F5"
    text={`${treatment.totalTratamientoRealizados ?? 0}/${treatment.totalTratamientoEnviados ?? 0}`}
  />
);
