import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { startBooking } from '@/features/booking';
import type { Convention } from '@/features/booking/data/records';
import { choosePatient } from '@/features/family';
import { PatientGrid } from '@/features/family/parts/PatientGrid';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { saveTipoFlujo } from '@/store/account/actions';
import { selectUserId } from '@/store/account/selectors';
import {
  IntelligentSchedulingConvention,
  IntelligentSchedulingRelatives,
  IntelligentSchedulingSetConvention,
  IntelligentSchedulingSetRelative,
} from '@/store/assistant/actions';
import { orDefault } from '@/store/booking/agreements';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { gap } from '@/ui/theme/styles';
import type { Relative } from '../../data/records';
import { AssistantBackground, AssistantHeading } from '../../parts/frames';
import { TypewriterTextBox } from '../../parts/TypewriterTextBox';
import { flow } from '../../steps';

/** For whom the appointment is, and with which of his agreements. */
export default function IntelligentSchedulingScreen() {
  const { relatives, query, task, choice, cancel, addPatient, handlePatientCLick, handleSelectConvention } =
    useIntelligentSchedulingActions();
  return (
    <AssistantBackground>
      <PatientGrid
        header={
          <View style={styles.header}>
            <AssistantHeading />
            <TypewriterTextBox text="Por favor elige para quién es la cita médica." />
          </View>
        }
        people={relatives}
        query={query}
        onChoose={handlePatientCLick}
        onAdd={addPatient}
      />
      <TaskStatus task={task} />
      <ModalActions
        type="convention"
        isVisible={!!choice}
        convention={choice?.conventions}
        onSelectConvention={(convention) => choice && handleSelectConvention(choice.relative, convention)}
        nameButtom="Cancelar"
        onPressFunction={cancel}
      />
    </AssistantBackground>
  );
}

function useIntelligentSchedulingActions() {
  useScreenTracking('Agendamiento Inteligente - escoger paciente');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const user = useSelector(selectUserId);
  const codigoRastreo = useSelector(({ versionControl }) => versionControl.codigoRastreo);
  const relatives = useSelector(({ intelligentScheduling }) => intelligentScheduling.relatives);
  const task = useTask();
  const [choice, setChoice] = useState<{ relative: Relative; conventions: Convention[] } | null>(null);

  const query = useQuery(
    [user],
    () => {
      dispatch(saveTipoFlujo(flow));
      return request(IntelligentSchedulingRelatives(user, 'S'));
    },
    { refetchOnFocus: true },
  );

  const handleSelectConvention = (relative: Relative, convention: Convention) => {
    setChoice(null);
    if (relative.aplicaFlujoIA !== 'S') {
      startBooking({ kind: 'new', patient: relative, codigoConvenio: convention.codigoConvenio }, { flow });
      return navigation.navigate('AppointmentData');
    }
    choosePatient(relative);
    dispatch(IntelligentSchedulingSetRelative(relative));
    dispatch(IntelligentSchedulingSetConvention(convention));
    navigation.navigate('IntelligentSpecialty');
  };

  const handlePatientCLick = (relative: Relative) =>
    task.run(async () => {
      const { numeroIdentificacion: number, tipoIdentificacion: kind } = relative;
      const conventions = orDefault(
        await request(IntelligentSchedulingConvention(number, kind, 1, 'CREDITO_SERVICIOS', 'N', 'N', codigoRastreo)),
      );
      if (conventions.length > 1) setChoice({ relative, conventions });
      else if (conventions[0] && navigation.isFocused()) handleSelectConvention(relative, conventions[0]);
    });

  return {
    relatives,
    query: { ...query, loading: query.loading && !relatives.length },
    task,
    choice,
    cancel: () => setChoice(null),
    addPatient: () =>
      navigation.navigate('LoadingScreen', {
        message: 'Te enviaré a la sección donde\npodrás agregar un familiar o amigo.',
        nextScreen: 'FamilyGroup',
      }),
    handlePatientCLick,
    handleSelectConvention,
  };
}

const styles = StyleSheet.create({ header: { gap } });
