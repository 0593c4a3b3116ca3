import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { updatePregnacyControlAnswer } from '@/store/appointments/actions';
import { SchedulingSetControlEmbarazo } from '@/store/booking/actions';
import { selectScheduling, selectUpdateConvenio } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { Page } from '@/ui/frames/Page';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { PregnancyQuestion } from '../../parts/PregnancyQuestion';

/** What the insurer of an order, or of the assistant's patient, wants to know before the booking goes on. */
export default function InsurerInformationScreen() {
  return <InsurerInformation {...useInsurerInformationAction()} />;
}

function useInsurerInformationAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const convention = useSelector(selectUpdateConvenio);
  const { afterScreenInsurer, online } = useSelector(selectScheduling);

  const handlePregnacyControlResponse = (answer: 'S' | 'N') => {
    dispatch(updatePregnacyControlAnswer(answer));
    dispatch(SchedulingSetControlEmbarazo(answer));
    if (afterScreenInsurer === 'LOADING_INTELLIGENT') {
      const message = 'Ahora estoy buscando las mejores\nopciones.\n\n\n\nEsta accion puede tardar varios\nsegundos...';
      const next = { nextScreen: 'IntelligentSuggestion', nextScreenParams: {}, especialidad: true };
      return navigation.dispatch(StackActions.replace('LoadingScreen', { message, ...next }));
    }
    navigation.navigate(online === 'S' ? 'ChooseDoctor' : 'AppointmentData');
  };
  return { convention, handlePregnacyControlResponse };
}

function InsurerInformation({
  convention,
  handlePregnacyControlResponse,
}: ReturnType<typeof useInsurerInformationAction>) {
  return (
    <Page title="Información solicitada por tu aseguradora">
      <View style={styles.content}>
        {!!convention.rutaImagenConvenio && (
          <RemoteImage label={convention.nombreConvenio} uri={convention.rutaImagenConvenio} width={186} height={56} />
        )}
        <PregnancyQuestion
          question="¿Esta cita es por control de *embarazo*?"
          yes="Si"
          onAnswer={handlePregnacyControlResponse}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 28, paddingVertical: 32 } });
