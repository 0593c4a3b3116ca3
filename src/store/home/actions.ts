import type { Configuration, ConfigurationsParams } from '@/core/configuration';
import type { NotificationData } from '@/features/notifications/data/records';
import { act, creator, type Failure, failure, is, types } from '../kit';

/** The screens that ask for a newer app: one leads to the store, the other also out of the session. */
export const FLOW_UPDATE_APP = { codigoFlujoProceso: 6, codigoPantalla: 13 };
export const FLOW_CLOSE_APP_SESSION = { codigoFlujoProceso: 6, codigoPantalla: 14 };

export const ConfigurationsActions = types('configurations', {
  InitiateConfigurations: is<object>(),
  InitiateFlowUpdateApp: is<ConfigurationsParams>(),
  InitiateFlowCloseAppSession: is<ConfigurationsParams>(),
  GetConfigurations: is<ConfigurationsParams>(),
  GetConfigurationsSuccess: is<Configuration | null>(),
  GetConfigurationsError: is<Failure>(),
  ResetConfigurations: is<object>(),
});

export const initiateConfigurations = () => act(ConfigurationsActions.InitiateConfigurations, {});
export const initiateFlowUpdateApp = creator(ConfigurationsActions.InitiateFlowUpdateApp);
export const initiateFlowCloseAppSession = creator(ConfigurationsActions.InitiateFlowCloseAppSession);
export const getConfigurations = creator(ConfigurationsActions.GetConfigurations);
export const getConfigurationsSuccess = creator(ConfigurationsActions.GetConfigurationsSuccess);
export const getConfigurationsFailure = failure(ConfigurationsActions.GetConfigurationsError);
export const resetConfigurations = () => act(ConfigurationsActions.ResetConfigurations, {});

export type Tab = 'RiVuzur' | 'Meeting' | 'ResultExams' | 'Tratamientos' | 'Delivery';
export const NavbarActions = types('navbar', { Navbar: is<Tab>() });

export const setNavbar = creator(NavbarActions.Navbar);

export const NotificationsActions = types('notifications', {
  SelectAppointmentNotification: is<NotificationData | null>(),
  SetIsDirectPaymentForAppointment: is<boolean>(),
});

/** The entry of the inbox from which a booking or a payment begins; null for every other one. */
export const selectAppointmentNotification = creator(NotificationsActions.SelectAppointmentNotification);
export const setIsDirectPaymentForAppointment = creator(NotificationsActions.SetIsDirectPaymentForAppointment);
