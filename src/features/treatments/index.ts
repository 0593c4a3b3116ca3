export { bookLine, payLine } from './bookLine';
export { openTreatment, openTreatmentPayment } from './handOver';
export { withPatientOf } from './linePatient';
