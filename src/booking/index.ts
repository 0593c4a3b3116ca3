export { serviceOf } from './modality';
export { chooseWithoutForm, leaveBooking, startBooking } from './start';
