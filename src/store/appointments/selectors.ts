import type { RootState } from '../root';

export const selectMyAppointmentsState = (state: RootState) => state.myAppointments;
export const selectUpcomingAppointments = (state: RootState) => state.myAppointments.upcomingAppointments;
export const selectUpcomingAppointmentsForHome = (state: RootState) =>
  state.myAppointments.myUpcomingAppointmentListForHome;
export const selectAppointmentsHistory = (state: RootState) => state.myAppointments.appointmentsHistory;
export const selectFileDocumentData = (state: RootState) => state.myAppointments.fileDocumentData;
export const selectChangeOfAppointmentModality = (state: RootState) => state.myAppointments.changeOfAppointmentModality;
export const selectDeliveryPreviousPreparation = (state: RootState) => state.myAppointments.deliveryPreviousPreparation;
export const selectAppointmentHistorySelected = (state: RootState) => state.myAppointments.appointmentHistorySelected;
export const selectUpcomintAppointmentSelected = (state: RootState) => state.myAppointments.upcomingAppointmentSelected;
export const selectConsultSessionDetails = (state: RootState) => state.myAppointments.consultSessionDetails;
export const selectValidationConvention = (state: RootState) => state.myAppointments.validationConvention;
