import type { Tab } from '@/store/orders/paged';
import type { OrderTreatment } from '../../data/records';

/** The servers send grouped therapies twice: as one line and one by one. Only one of the two forms is shown. */
export const therapyLines = ({ detallesTratamiento, mostrarTerapiasAgrupadas }: OrderTreatment, tab: Tab) => {
  const lines = detallesTratamiento ?? [];
  if (tab === 'COMPLETED' || mostrarTerapiasAgrupadas !== 'S') {
    return lines.filter((line) => line.tipoAgenda === 'TERAPIA_FISICA');
  }
  const groups = lines.filter((line) => line.tipoAgenda === 'TERAPIA_FISICA_AGRUPADA');
  return lines.filter(
    (line) =>
      groups.includes(line) ||
      (line.tipoAgenda === 'TERAPIA_FISICA' &&
        !!line.idOrden &&
        !groups.some((group) => group.idOrden === line.idOrden)),
  );
};
