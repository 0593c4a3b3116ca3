import type { Configuration, ConfigurationsParams } from '@/core/configuration';
import type { NotificationData } from '@/features/notifications/data/records';
import { reducer, reset } from '../kit';
import { idle, notLoading } from '../shapes';
import { ConfigurationsActions, NavbarActions, NotificationsActions, type Tab } from './actions';

export const initialConfigurationsState = {
  ...notLoading,
  configuration: null as Configuration | null,
  /** What a screen that is about to open has to ask for. */
  params: null as ConfigurationsParams | null,
};
const startFlow = (_: object, params: ConfigurationsParams) => ({ ...initialConfigurationsState, params });

export const ConfigurationsReducer = reducer(
  initialConfigurationsState,
  ConfigurationsActions,
  {
    InitiateConfigurations: reset,
    InitiateFlowUpdateApp: startFlow,
    InitiateFlowCloseAppSession: startFlow,
    ResetConfigurations: { loading: false, params: null, configuration: null },
  },
  {
    GetConfigurations: {
      data: 'configuration',
      clear: { configuration: null },
      done: { params: null },
      failed: { params: null, configuration: null },
    },
  },
);

export const initialNavbarState = { where: 'RiVuzur' as Tab };
export const NavbarReducer = reducer(initialNavbarState, NavbarActions, { Navbar: 'where' });

export const initialNotificationsState = {
  ...idle,
  selectAppointmentNotification: null as NotificationData | null,
  /** The appointment is reserved already and goes straight to its payment. */
  isDirectPaymentForAppointment: false,
};
export const NotificationsReducer = reducer(initialNotificationsState, NotificationsActions, {
  SelectAppointmentNotification: 'selectAppointmentNotification',
  SetIsDirectPaymentForAppointment: 'isDirectPaymentForAppointment',
});
