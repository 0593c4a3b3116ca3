import type { Familiar } from '@/features/family/data/records';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { RegisterExternalOrder } from './RegisterExternalOrder';
import { useRegisterExternalOrderAction } from './useRegisterExternalOrderAction';

export default function RegisterExternalOrderScreen() {
  const patient = useSelector((state) => state.externalOrder.settedFamiliar);
  useParamsGuard(!!patient);
  return patient && <Form patient={patient} />;
}

function Form({ patient }: { patient: Familiar }) {
  return <RegisterExternalOrder {...useRegisterExternalOrderAction(patient)} />;
}
