import type { Familiar } from '@/features/family/data/records';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { ExternalLaboratory } from './ExternalLaboratory';
import { useExternalOrderAction } from './useExternalOrderAction';

export default function ExternalOrderScreen() {
  const patient = useSelector((state) => state.externalOrder.settedFamiliar);
  useParamsGuard(!!patient);
  return patient && <Form patient={patient} />;
}

function Form({ patient }: { patient: Familiar }) {
  return <ExternalLaboratory {...useExternalOrderAction(patient)} />;
}
