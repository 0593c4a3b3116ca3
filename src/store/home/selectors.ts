import type { RootState } from '../root';

export const selectConfigurationsState = (state: RootState) => state.configurations;
export const selectConfiguration = (state: RootState) => state.configurations.configuration;
export const selectNotificationsState = (state: RootState) => state.notifications;
export const selectAppointmentNotificationSelected = (state: RootState) =>
  state.notifications.selectAppointmentNotification;
export const selectIsDirectPaymentForAppointment = (state: RootState) =>
  state.notifications.isDirectPaymentForAppointment;
