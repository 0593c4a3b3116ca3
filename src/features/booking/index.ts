export { citiesAt, cityKey, placeOf } from './cities';
export { chooseTherapiesAgain, keepsSomeHours, keepTherapies, reservationCodes, therapiesOf } from './heldTherapies';
export { checkInsurer, insurerValidation } from './insurer';
export { serviceOf } from './modality';
export { noteReserved } from './reserved';
export { bookingPatient, findPatient, patientOfSource } from './source';
export {
  chooseCentreOnMap,
  chooseWithoutForm,
  leaveBooking,
  startBooking,
  startBookingFrom,
  startPendingPayment,
} from './start';
export { checkFirst, othersStay, perhapsReserved } from './texts';
export { useQuestion } from './useQuestion';
