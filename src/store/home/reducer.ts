import type { Configuration, ConfigurationsParams } from '@/core/configuration';
import type { MedicalCenter } from '@/features/home/data/records';
import type { NotificationData } from '@/features/notifications/data/records';
import { merge, reducer, reset } from '../kit';
import { idle, notLoading } from '../shapes';
import { ConfigurationsActions, LocationsActions, NavbarActions, NotificationsActions, type Tab } from './actions';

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

export const initialLocationsState = {
  cercanos: '',
  longitudUbicacion: 0,
  latitudUbicacion: 0,
  centers: [] as MedicalCenter[],
};
export const LocationsReducer = reducer(initialLocationsState, LocationsActions, {
  GetLocations: merge,
  GetLocationsSuccess: merge,
});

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
