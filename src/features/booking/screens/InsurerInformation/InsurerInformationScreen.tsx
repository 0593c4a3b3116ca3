import { StackActions, useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { choosePatient } from '@/features/family';
import { updatePregnacyControlAnswer } from '@/store/appointments/actions';
import { SchedulingSetControlEmbarazo } from '@/store/booking/actions';
import { selectScheduling, selectUpdateConvenio } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import type { Code } from '../../data/records';
import { PregnancyQuestion } from '../../parts/PregnancyQuestion';
import { chooseWithoutForm } from '../../start';

/** What a booking needs to know of an appointment that is made again. */
type PastAppointment = Partial<
  Record<'codigoEspecialidad' | 'codigoEmpresa' | 'codigoSucursal' | 'idPais' | 'idProvincia' | 'idCiudad', Code> &
    Record<'esTeleconsulta' | 'codigoTipoAtencion' | 'permiteReserva' | 'numeroIdentificacion', string | null>
> & {
  nombreEspecialidad?: string | null;
  tipoIdentificacion?: number | null;
  numeroPaciente?: string | null;
  prestaciones?: { codigoPrestacion: Code; codigoServicio: Code }[] | null;
};

/** What the insurer of an order, or of the assistant's patient, wants to know before the booking goes on. */
export default function InsurerInformationScreen() {
  return <InsurerInformation {...useInsurerInformationAction()} />;
}

function useInsurerInformationAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const convention = useSelector(selectUpdateConvenio);
  const { afterScreenInsurer, online } = useSelector(selectScheduling);
  const past = useSelector(({ myAppointments }) => myAppointments.appointmentHistorySelected) as PastAppointment | null;

  const bookAgain = (appointment: PastAppointment) => {
    const { numeroIdentificacion, tipoIdentificacion, numeroPaciente, prestaciones } = appointment;
    choosePatient({
      numeroIdentificacion: numeroIdentificacion ?? '',
      tipoIdentificacion: tipoIdentificacion ?? 2,
      numeroPaciente,
    });
    chooseWithoutForm({
      specialty: {
        codigoEspecialidad: appointment.codigoEspecialidad,
        nombreEspecialidad: appointment.nombreEspecialidad,
        codigoTipoAtencion: appointment.codigoTipoAtencion ?? '',
        codigoServicio: prestaciones?.[0]?.codigoServicio ?? null,
        codigoPrestacion: prestaciones?.[0]?.codigoPrestacion ?? null,
      },
      online: appointment.esTeleconsulta === 'S',
      convention,
      centre: {
        codigoEmpresa: Number(appointment.codigoEmpresa) || null,
        codigoSucursal: Number(appointment.codigoSucursal) || null,
        permiteReserva: appointment.permiteReserva,
        codigoPais: appointment.idPais,
        codigoProvincia: appointment.idProvincia,
        codigoCiudad: appointment.idCiudad,
      },
    });
  };

  const handlePregnacyControlResponse = (answer: 'S' | 'N') => {
    dispatch(updatePregnacyControlAnswer(answer));
    dispatch(SchedulingSetControlEmbarazo(answer));
    if (afterScreenInsurer === 'LOADING_INTELLIGENT') {
      const message = 'Ahora estoy buscando las mejores\nopciones.\n\n\n\nEsta accion puede tardar varios\nsegundos...';
      const next = { nextScreen: 'IntelligentSuggestion', nextScreenParams: {}, especialidad: true };
      return navigation.dispatch(StackActions.replace('LoadingScreen', { message, ...next }));
    }
    const retry = !!past && Object.keys(past).length > 0;
    if (retry) bookAgain(past);
    navigation.navigate(retry || online === 'S' ? 'ChooseDoctor' : 'AppointmentData');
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
