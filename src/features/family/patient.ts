import { reduxState } from '@/store/access';
import { type SelectedPatient, setFamiliar, updateSelectFamiliar } from '@/store/family/actions';
import { selectFilteredPatient, selectHimself } from '@/store/family/selectors';
import { useSelector } from '@/store/hooks';
import { saveSelectFamiliar } from '@/store/payments/actions';

/** Whose records a list shows, and of which days: what the patient filter chose, or all of the user's. */
export const useFilteredPatient = () => useSelector(selectFilteredPatient);

/** From now on bookings and payments are for this person; without one, for the user himself. */
export const choosePatient = (person: SelectedPatient = selectHimself(reduxState.getState())) => {
  for (const choose of [setFamiliar, saveSelectFamiliar, updateSelectFamiliar]) reduxState.dispatch(choose(person));
};
