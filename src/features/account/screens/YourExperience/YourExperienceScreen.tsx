import { TU_EXPERIENCIA_URL } from '@/core/settings';
import { OutsidePage } from '@/ui/frames/OutsidePage';

export default function YourExperienceScreen() {
  return <OutsidePage address={TU_EXPERIENCIA_URL} title="Cuéntanos tu experiencia" />;
}
