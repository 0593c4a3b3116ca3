import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { PhysicalTherapy } from '@/store/orders/lists';
import { bookableActions } from '../../lineActions';
import { type BookableAction, bookableView, completedView } from '../../lineViews';
import { OrderList } from '../../parts/OrderList';
import type { OrderListSettings } from '../../parts/settings';
import { therapyLines } from './therapyLines';

const settings: OrderListSettings<BookableAction> = {
  route: 'PhysicalTherapy',
  list: PhysicalTherapy,
  title: 'Terapia Física',
  completedTitle: 'Realizados',
  flow: 'agenda/tratamiento/terapias',
  pullToRefresh: true,
  empty: () => ({
    drawing: 'NoTreatements',
    title: 'No tienes órdenes de terapia',
    text: 'En esta sección podrás revisar tus órdenes de terapia',
  }),
  linesOf: therapyLines,
  viewOf: (line, tab) => (tab === 'PENDING' ? bookableView(line) : completedView(line)),
  actions: bookableActions(() => 'terapias'),
};

function PhysicalTherapyScreen() {
  return <OrderList settings={settings} />;
}
export default withOwnFilter(PhysicalTherapyScreen);
