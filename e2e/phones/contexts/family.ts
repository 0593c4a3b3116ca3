import { reduxState } from '@/store/access';
import { setFamiliar } from '@/store/family/actions';
import type { Contexts } from '../context';

export const contexts: Contexts = {
  EditFamiliar: () => void reduxState.dispatch(setFamiliar(reduxState.getState().familyGroup.familiarList[1]!)),
  FilterPacience: () => ({ screen: 'ListExams' }),
};
