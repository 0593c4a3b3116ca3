export { askDone, openDocument } from './lineActions';
export { pendingFrame, seeOrder } from './lineViews';
