import { pendingFrame, seeOrder } from '@/features/orders';
import type { OrderLine } from '@/features/orders/data/records';
import type { LineView } from '@/features/treatments/parts/LineCard';

export type PrescriptionAction = 'document' | 'askBought' | 'requestDelivery' | 'see';

export const pendingView = (line: OrderLine): LineView<PrescriptionAction> => {
  const toBuy = line.esPagada === 'N';
  return {
    ...pendingFrame(line),
    rows:
      toBuy && line.fechaCaducidad
        ? [{ text: 'Orden válida hasta: ', value: line.fechaCaducidad, tone: 'danger' }]
        : [],
    link: toBuy ? { text: '¿Ya compraste esta receta?', action: 'askBought' } : undefined,
    buttons: [seeOrder, { text: 'Solicitar', action: 'requestDelivery', filled: true }],
  };
};

export const boughtView = (line: OrderLine): LineView<PrescriptionAction> => ({
  ...pendingFrame(line),
  status: { text: 'Comprado', tone: 'success', check: true },
  rows: [],
  buttons: [{ text: 'Ver receta', action: 'see', filled: true }],
});
