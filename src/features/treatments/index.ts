export { bookLine, payLine } from './bookLine';
export { openTreatment, openTreatmentPayment } from './handOver';
export { type LineButton, LineCard, type LineRow, type LineView } from './parts/LineCard';
export { ModalMessage } from './parts/ModalMessage';
