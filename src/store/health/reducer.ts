import type {
  Goal,
  Indicators,
  LastIndicators,
  MonthlyIndicators,
  WeeklyIndicators,
} from '@/features/health/data/records';
import { reducer } from '../kit';
import { notLoading } from '../shapes';
import { HealthSynchronizationActions } from './actions';

export const initialHealthSynchronizationState = {
  ...notLoading,
  indicators: [] as Indicators[],
  goals: [] as Goal[],
  weeklyIndicator: null as WeeklyIndicators | null,
  monthlyIndicators: null as MonthlyIndicators | null,
  hasAcceptedPermissions: false,
  currentIndicator: {
    id: 0,
    nombre: '',
    offline: false,
    valorTotal: '',
    meta: { id: 0, descripcion: '', valor: 0 },
    porcentajeMeta: 0,
  } as Indicators,
  currentGoal: 0 as number | string,
  lastSynchroDataIndicators: null as LastIndicators | null,
};

const waiting = { start: { loading: true } };

// What is uploaded passes through to the effect and is never kept here.
export const HealthSynchronizationReducer = reducer(
  initialHealthSynchronizationState,
  HealthSynchronizationActions,
  {
    GoogleFitPermissionsDenied: { status: 'idle', hasAcceptedPermissions: false },
    GoogleFitPermissionsAuthorized: { status: 'success', hasAcceptedPermissions: true },
    SetCurrentGoal: (_, currentGoal) => ({ status: 'success', currentGoal }),
    SetCurrentIndicator: (_, currentIndicator) => ({ status: 'success', currentIndicator }),
  },
  {
    Indicators: { ...waiting, data: 'indicators', bySubject: 'indicators' },
    IndicatorsWeekly: { ...waiting, data: 'weeklyIndicator', bySubject: 'weeklyIndicator' },
    IndicatorsMonthly: { ...waiting, data: 'monthlyIndicators', bySubject: 'monthlyIndicators' },
    IndicatorsGoals: { ...waiting, data: 'goals', bySubject: 'goals' },
    SpecificPatientGoal: waiting,
    SynchroPatientIndicators: waiting,
    SynchroGarminIndicators: waiting,
    SynchroLastIndicators: { ...waiting, data: 'lastSynchroDataIndicators' },
  },
);
