import { reduxState } from '@/store/access';
import { HealthSynchroIndicators, HealthSynchroSetCurrentIndicator } from '@/store/health/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

const chooseSteps = async () => {
  const [steps] = await request(HealthSynchroIndicators('0900000001'));
  reduxState.dispatch(HealthSynchroSetCurrentIndicator(steps!));
  return undefined;
};

export const contexts: Contexts = {
  HealthSynchronizationStatsScreen: chooseSteps,
  HealthSynchronizationGoalsScreen: chooseSteps,
  GarminAuthWebView: () => ({ authUrl: 'https://example.com/garmin' }),
};
