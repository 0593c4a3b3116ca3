import { normaliseValue } from '@/core/amounts';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { Breakdown } from '../../parts/Breakdown';

const written = (amount: number | null) => `$${normaliseValue(amount)}`;

/** The exams as the billing data list them, by patient. */
export default function ValuesNewLaboratoryScreen() {
  const { detailsOrders, codigoPreTransaccion } = useSelector(selectPayment);
  const patients = Array.isArray(detailsOrders) ? detailsOrders : [];
  const stays = useParamsGuard(patients.length > 0 && !!codigoPreTransaccion);
  const groups = patients.map(({ nombrePaciente, detalleExamenes }) => ({
    patient: nombrePaciente,
    lines: (detalleExamenes ?? []).map((line) => ({
      name: line.nombrePrestacion || line.nombreExamen,
      price: written(line.valorVenta),
      covered: written(line.valorCubreEmpresa),
      tax: written(line.iva),
      total: written(line.valorPaciente),
    })),
  }));
  return stays && <Breakdown groups={groups} />;
}
