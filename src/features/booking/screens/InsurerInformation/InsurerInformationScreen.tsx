import { StackActions, useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { updatePregnacyControlAnswer } from '@/store/appointments/actions';
import { SchedulingSetControlEmbarazo } from '@/store/booking/actions';
import { selectScheduling, selectUpdateConvenio } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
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
    <ScrollView style={styles.page}>
      <View style={styles.band}>
        <HalboText
          role="heading"
          text="Información solicitada por tu aseguradora"
          textType={HalboTextType.MEDIUM}
          textStyle={styles.title}
        />
      </View>
      <View style={styles.content}>
        {!!convention.rutaImagenConvenio && (
          <Image
            aria-label={convention.nombreConvenio}
            source={{ uri: convention.rutaImagenConvenio }}
            resizeMode="contain"
            style={styles.logo}
          />
        )}
        <PregnancyQuestion
          question="¿Esta cita es por control de *embarazo*?"
          yes="Si"
          onAnswer={handlePregnacyControlResponse}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  band: { paddingHorizontal: 0.045 * W, paddingVertical: 10, backgroundColor: Colors.ScreenTitle },
  title: { fontSize: 24, lineHeight: 30 },
  content: { alignItems: 'center', gap: 28, paddingHorizontal: 0.045 * W, paddingVertical: 48 },
  logo: { width: 0.5 * W, aspectRatio: 93 / 28 },
});
