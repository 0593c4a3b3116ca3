import { HalboButton } from '@/ui/buttons/HalboButton';
import { ResultPage } from '@/ui/frames/ResultPage';
import { openCards } from '../../navigation';

export default function HealthSynchronizationWelcome() {
  return (
    <ResultPage
      picture="HealthyWalk"
      title="Bienestar Halbo"
      text="Aquí encontrarás todo lo que necesitas para tener un estilo de vida saludable"
      buttons={<HalboButton text="Entiendo" handleButtonClick={openCards} />}
    />
  );
}
