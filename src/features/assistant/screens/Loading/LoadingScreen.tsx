import { type RouteProp, StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import type { Routes } from '@/session/routes';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import {
  IntelligentSchedulingRelatives,
  IntelligentSchedulingSuggestedAvailabilities,
} from '@/store/assistant/actions';
import { request } from '@/store/request';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { gutter } from '@/ui/theme/styles';
import { H, W } from '@/ui/theme/window';
import { AssistantAvatar } from '../../parts/AssistantAvatar';
import { AssistantBackground } from '../../parts/frames';
import { TypedText, typingMs } from '../../parts/TypedText';
import { nothingFound, resumeAssistedBooking } from '../../steps';

/** The assistant says one thing while it fetches what comes next, and then gives way to that screen. */
export default function LoadingScreen() {
  const { params } = useRoute<RouteProp<Routes, 'LoadingScreen'>>();
  return useParamsGuard(!!params) && <Loading {...params} />;
}

const search = async () => {
  const { intelligentScheduling: assistant, versionControl } = reduxState.getState();
  const { currentRelative, currentSpecialty, currentConvention, agendaTratamiento } = assistant;
  const { presencial, online } = currentSpecialty?.modalidadPrestacionAgenda ?? {};
  const found = await request(
    IntelligentSchedulingSuggestedAvailabilities(
      '1',
      currentRelative?.numeroPaciente ?? '',
      currentSpecialty?.codigoEspecialidad ?? '',
      online && agendaTratamiento !== 'S' ? 'S' : 'N',
      presencial?.codigoServicio ?? '',
      presencial?.codigoPrestacion ?? '',
      currentConvention?.esPlanStar ?? false,
      versionControl.codigoRastreo,
    ),
  );
  return !!found?.some((one) => one.idIntervalo);
};

function Loading({ message, nextScreen, nextScreenParams, especialidad = false }: Routes['LoadingScreen']) {
  useScreenTracking('Agendamiento Inteligente - loading');
  const navigation = useNavigation();
  const focused = useIsFocused();
  const query = useQuery([], search, { enabled: especialidad });
  const replace = (name: keyof Routes, params?: object) => navigation.dispatch(StackActions.replace(name, params));

  useEffect(() => {
    if (nextScreen !== 'IntelligentScheduling') return;
    reduxState.dispatch(IntelligentSchedulingRelatives(selectUserId(reduxState.getState()), 'S'));
  }, [nextScreen]);

  const leave = useEffectEvent(replace);
  const onlySpeaks = nextScreen === 'IntelligentScheduling' || nextScreen === 'FamilyGroup';
  useEffect(() => {
    if (!onlySpeaks || !focused) return;
    const timer = setTimeout(() => leave(nextScreen), typingMs(message));
    return () => clearTimeout(timer);
  }, [onlySpeaks, focused, nextScreen, message]);

  // A search that has failed ends like one that has found nothing: on the way to the form.
  const found = query.error && !query.updateCode ? false : query.data;
  useEffect(() => {
    if (found === undefined || !focused) return;
    if (found) leave('IntelligentSuggestion');
    else leave('LoadingScreen', nothingFound);
  }, [found, focused]);

  const openForm = () => {
    resumeAssistedBooking();
    replace('AppointmentData');
  };

  return (
    <AssistantBackground>
      <ScrollView contentContainerStyle={styles.content}>
        <AssistantAvatar size={Math.min(0.52 * W, 0.26 * H)} />
        <TypedText role="heading" aria-level={1} text={message} bold center tone="assistant" />
        {!!query.updateCode && <QueryStatus query={query} />}
        {nextScreenParams?.showButton && (
          <HalboButton
            buttonType={HalboButtonType.PRIMARYIA}
            text={nextScreenParams.buttonText}
            handleButtonClick={openForm}
          />
        )}
      </ScrollView>
    </AssistantBackground>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: gutter },
});
