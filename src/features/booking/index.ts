export { serviceOf } from './modality';
export { CentreCard } from './parts/CentreCard';
export { PickerSheet } from './parts/PickerSheet';
export { default as SelectionButton } from './screens/AppointmentData/SelectionButton';
export { chooseTherapiesAgain } from './screens/ChooseDoctor/leaving';
export { chooseWithoutForm, leaveBooking, startBooking } from './start';
