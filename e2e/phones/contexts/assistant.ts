import { searching } from '@/features/assistant/steps';
import { IntelligentSchedulingSuggestedAvailabilities } from '@/store/assistant/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  LoadingScreen: () => searching,
  IntelligentSuggestion: async () => {
    await request(IntelligentSchedulingSuggestedAvailabilities('1', '1001', 1, 'S', 10, 1001, false, null));
    return undefined;
  },
};
