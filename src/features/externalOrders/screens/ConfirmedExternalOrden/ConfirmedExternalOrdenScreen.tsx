import { useParamsGuard } from '@/session/useParamsGuard';
import type { ChosenVisit } from '../../data/records';
import { hasVisitParams } from '../../visitParams';
import { ConfirmedExternalOrden } from './ConfirmedExternalOrden';
import { useConfirmedExternalOrdenAction } from './useConfirmedExternalOrdenAction';

export default function ConfirmedExternalOrdenScreen({ route: { params } }: { route: { params: ChosenVisit } }) {
  return useParamsGuard(hasVisitParams(params) && !!params.dataDisponibilidad) && <Step visit={params} />;
}

function Step({ visit }: { visit: ChosenVisit }) {
  return <ConfirmedExternalOrden {...useConfirmedExternalOrdenAction(visit)} />;
}
