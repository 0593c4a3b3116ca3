export { askDone, openDocument } from './lineActions';
export { pendingFrame, seeOrder } from './lineViews';
export { OrderList } from './parts/OrderList';
export type { OrderListSettings } from './parts/settings';
