import { withoutRemainder } from '@/core/amounts';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { Breakdown } from '../../parts/Breakdown';

const written = (amount: number | null | undefined) =>
  amount == null ? 'No disponible' : `$${withoutRemainder(amount)}`;

/** The exams as the treatment's order lists them, for billing data that name none. */
export default function ValuesScreen() {
  const { detailsOrders, codigoPreTransaccion } = useSelector(selectPayment);
  const order = Array.isArray(detailsOrders) ? null : detailsOrders;
  const stays = useParamsGuard(!!order && !!codigoPreTransaccion);
  const lines = (order?.listaOrdenesDetalle ?? []).map((line) => ({
    name: line.nombrePrestacion,
    price: written(line.subtotal),
    covered: written(line.cubreEmpresa),
    tax: written(line.montoIva),
    total: written(line.total),
  }));
  return stays && <Breakdown groups={[{ patient: order?.nombrePaciente, lines }]} />;
}
