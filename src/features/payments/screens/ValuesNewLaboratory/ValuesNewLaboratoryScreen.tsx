import { normaliseValue } from '@/core/amounts';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { Breakdown } from '../../parts/Breakdown';

/** The exams as the billing data list them, by patient. */
export default function ValuesNewLaboratoryScreen() {
  const { detailsOrders, codigoPreTransaccion } = useSelector(selectPayment);
  const patients = Array.isArray(detailsOrders) ? detailsOrders : [];
  const stays = useParamsGuard(patients.length > 0 && !!codigoPreTransaccion);
  const groups = patients.map(({ nombrePaciente, detalleExamenes }) => ({
    patient: nombrePaciente,
    lines: (detalleExamenes ?? []).map((line) => ({
      name: line.nombrePrestacion || line.nombreExamen,
      price: normaliseValue(line.valorVenta),
      covered: normaliseValue(line.valorCubreEmpresa),
      tax: normaliseValue(line.iva),
      total: normaliseValue(line.valorPaciente),
    })),
  }));
  return stays && <Breakdown groups={groups} />;
}
