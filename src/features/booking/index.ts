export { chooseTherapiesAgain, keepTherapies, releaseTherapies, reservationCodes, therapiesOf } from './heldTherapies';
export { checkInsurer, insurerValidation } from './insurer';
export { serviceOf } from './modality';
export { CentreCard } from './parts/CentreCard';
export { PickerSheet } from './parts/PickerSheet';
export { default as SelectionButton } from './screens/AppointmentData/SelectionButton';
export { bookingPatient, patientOfSource } from './source';
export { chooseCentreOnMap, chooseWithoutForm, leaveBooking, startBooking, startPendingPayment } from './start';
export { orderRequired, perhapsReserved } from './texts';
