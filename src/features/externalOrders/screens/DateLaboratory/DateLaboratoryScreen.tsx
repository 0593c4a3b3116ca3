import { useParamsGuard } from '@/session/useParamsGuard';
import type { VisitParams } from '../../data/records';
import { hasVisitParams } from '../../visitParams';
import { DateLaboratory } from './DateLaboratory';
import { useDateLaboratoryAction } from './useDateLaboratoryAction';

export default function DateLaboratoryExternalOrden({ route: { params } }: { route: { params: VisitParams } }) {
  return useParamsGuard(hasVisitParams(params)) && <Step visit={params} />;
}

function Step({ visit }: { visit: VisitParams }) {
  return <DateLaboratory {...useDateLaboratoryAction(visit)} />;
}
