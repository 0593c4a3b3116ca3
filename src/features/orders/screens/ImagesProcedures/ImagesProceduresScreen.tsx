import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { ImagesProcedures } from '@/store/orders/lists';
import { bookableActions } from '../../lineActions';
import { type BookableAction, bookableView, completedView } from '../../lineViews';
import { OrderList } from '../../parts/OrderList';
import type { OrderListSettings } from '../../parts/settings';

const settings: OrderListSettings<BookableAction> = {
  route: 'ImagesProcedures',
  list: ImagesProcedures,
  title: 'Imágenes y procedimientos',
  completedTitle: 'Realizados',
  flow: 'agenda/tratamiento/imagenes',
  pullToRefresh: true,
  empty: () => ({
    drawing: 'EmptyImageProcedure',
    title: 'No tienes imágenes o procedimientos realizados',
    text: 'En esta sección podrás revisar tus imágenes o procedimientos realizados',
  }),
  viewOf: (line, tab) => (tab === 'PENDING' ? bookableView(line) : completedView(line)),
  actions: bookableActions((line) => (line.tipoAgenda === 'IMAGENES' ? 'imagenes' : 'procedimientos')),
};

function ImagesProceduresScreen() {
  return <OrderList settings={settings} />;
}
export default withOwnFilter(ImagesProceduresScreen);
