import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useQuestion } from '@/features/booking';
import type { CompatibleTreatment, SpecialtyList } from '@/features/booking/data/records';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import {
  IntelligentSchedulingSetAgendaTratamiento,
  IntelligentSchedulingSetSpecialty,
  IntelligentSchedulingSetTabTitle,
  IntelligentSchedulingSuggestedAvailabilitiesClear,
  IntelligentSchedulingSuggestionClear,
  IntelligentSchedulingTreatmentSetCompatibleTreatment,
} from '@/store/assistant/actions';
import { SchedulingSpecialitiesList, SetAfterScreenInsurer } from '@/store/booking/actions';
import { defaultConvention } from '@/store/booking/agreements';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { searching, startAssistedBooking } from '../../steps';
import { checkSpecialty, type Outcome } from './checks';

export function useIntelligentSpecialtyActions() {
  useScreenTracking('Agendamiento Inteligente - escoger especialidad');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const codigoRastreo = useSelector(({ versionControl }) => versionControl.codigoRastreo);
  const query = useQuery([], () => request(SchedulingSpecialitiesList(1, 'TODAS', codigoRastreo)));
  const task = useTask();
  const { question, ask } = useQuestion<{ treatment: CompatibleTreatment }>();
  const [outcome, setOutcome] = useState<Outcome | null>(null);

  const handleSelectSpecialty = (specialty: SpecialtyList) =>
    task.run(async () => {
      const { currentRelative, currentConvention } = reduxState.getState().intelligentScheduling;
      const idPaciente = currentRelative?.numeroPaciente ?? null;
      const convention = currentConvention ?? defaultConvention;
      const checked = await checkSpecialty({ idPaciente, convention, specialty, codigoRastreo }, (treatment) =>
        ask({ treatment }),
      );
      setOutcome(checked);
      if (checked.is !== 'allowed' || !navigation.isFocused()) return;

      dispatch(IntelligentSchedulingSetSpecialty(specialty));
      dispatch(IntelligentSchedulingSuggestedAvailabilitiesClear());
      dispatch(IntelligentSchedulingSuggestionClear());
      dispatch(
        IntelligentSchedulingSetTabTitle(specialty.modalidadPrestacionAgenda.presencial ? 'Presencial' : 'Virtual'),
      );
      dispatch(IntelligentSchedulingSetAgendaTratamiento(checked.treatment ? 'S' : 'N'));
      dispatch(IntelligentSchedulingTreatmentSetCompatibleTreatment(checked.treatment ?? {}));
      startAssistedBooking();
      if (!checked.asksPregnancy) return navigation.navigate('LoadingScreen', searching);
      dispatch(SetAfterScreenInsurer('LOADING_INTELLIGENT'));
      navigation.navigate('InsurerInformation');
    });

  return {
    query,
    task: { ...task, busy: task.busy && !question },
    question,
    outcome,
    dismiss: () => setOutcome(null),
    handleSelectSpecialty,
  };
}
