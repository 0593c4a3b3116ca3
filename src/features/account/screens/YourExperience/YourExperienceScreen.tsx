import { TU_EXPERIENCIA_URL } from '@/core/settings';
import { OutsidePage } from '../../parts/OutsidePage';

export default function YourExperienceScreen() {
  return <OutsidePage address={TU_EXPERIENCIA_URL} title="Cuéntanos tu experiencia" />;
}
