import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { Routes } from '@/session/routes';
import { selectSignInState } from '@/store/account/selectors';
import { initiateFilterPacience, keepFilterPacience, type PatientFilter } from '@/store/family/actions';
import { filterOf } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { KYU } from '@/store/priority/actions';
import { choosePatient } from '../../patient';
import { useFamily } from '../../useFamily';
import { FilterPacience } from './FilterPacience';

const withoutDates = ['MedicalRecord', 'MyPurchasedPromotions', 'BuyPromotionsSuggested', 'MyTreatmentsScreen'];

/** Chooses whose records a list shows, and of which days. Nothing changes before one of its two buttons is pressed. */
export default function FilterPacienceScreen() {
  const { screen } = useRoute<RouteProp<Routes, 'FilterPacience'>>().params ?? {};
  return <FilterPacience family={useFamily()} hasDates={!withoutDates.includes(screen ?? '')} {...useFilterAction()} />;
}

function useFilterAction() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const himself = filterOf(useSelector(selectSignInState));

  const show = (filter: PatientFilter) => {
    choosePatient(filter.familiar ?? undefined);
    dispatch(KYU(filter.numeroPaciente));
    dispatch(initiateFilterPacience());
    dispatch(keepFilterPacience(filter));
    navigation.goBack();
  };
  return {
    applyFilter: (chosen: Partial<PatientFilter>) => show({ ...himself, ...chosen }),
    deleteFilter: () => show(himself),
  };
}
