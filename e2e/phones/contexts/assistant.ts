import { searching } from '@/features/assistant/steps';
import { reduxState } from '@/store/access';
import * as assistant from '@/store/assistant/actions';
import { SchedulingSpecialitiesList } from '@/store/booking/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

const chooseAna = async () => {
  const [ana] = await request(assistant.IntelligentSchedulingRelatives('0900000001', 'S'));
  reduxState.dispatch(assistant.IntelligentSchedulingSetRelative(ana!));
  return undefined;
};

export const contexts: Contexts = {
  LoadingScreen: () => searching,
  IntelligentSpecialty: chooseAna,
  IntelligentSuggestion: async () => {
    const [cardiology] = await request(SchedulingSpecialitiesList(1, 'TODAS', null));
    reduxState.dispatch(assistant.IntelligentSchedulingSetSpecialty(cardiology!));
    await request(assistant.IntelligentSchedulingSuggestedAvailabilities('1', '1001', 1, 'S', 10, 1001, false, null));
    return chooseAna();
  },
};
