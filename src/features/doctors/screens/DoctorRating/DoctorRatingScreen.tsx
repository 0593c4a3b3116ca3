import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CancelledError, errorMessage, withDoubt } from '@/core/answer';
import { canalOrigen } from '@/core/http';
import { capitalizeWordsWithDash } from '@/core/texts';
import { useTask } from '@/session/useTask';
import { PutDoctorRatingValue } from '@/store/doctors/actions';
import { selectDoctors } from '@/store/doctors/selectors';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { H } from '@/ui/theme/window';
import type { PendingRating } from '../../data/records';
import { Stars } from './Stars';

// On a small phone the stars must still be in view, so the photo moves beside the texts.
const compact = H < 700;
const photoSize = compact ? 56 : Math.min(128, 0.13 * H);

const perhapsSaved = 'Es posible que tu calificación ya esté guardada.';

export default function DoctorRatingScreen() {
  const navigation = useNavigation();
  // The store forgets it once it is rated, which may be before the screen has slid away.
  const [pending] = useState(useSelector(selectDoctors).currentDoctorRating);
  const [puntaje, setPuntaje] = useState(0);
  const [observacion, setObservacion] = useState('');
  const task = useTask();
  const canSend = !!pending && puntaje > 0;

  // The screen doesn't wait for the answer, so a failure is told in a banner wherever the patient is by then.
  const send = (rating: PendingRating) =>
    task.run(async () => {
      const sent = request(PutDoctorRatingValue(rating.secuenciaCalificacion, { observacion, puntaje, canalOrigen }));
      navigation.goBack();
      await sent.catch(
        (error: unknown) =>
          error instanceof CancelledError || showDangerMsg(errorMessage(withDoubt(error, perhapsSaved))),
      );
    });

  return (
    <Page
      footer={
        <HalboButton
          text="Enviar"
          disabled={!canSend}
          greyed={!canSend}
          handleButtonClick={() => pending && send(pending)}
        />
      }
    >
      <Row style={styles.top}>
        <Column>
          <Txt role="heading" variant={compact ? 'subtitle' : 'heading'} center>
            Califica tu experiencia con este médico
          </Txt>
        </Column>
        <IconButton icon="Cerrar" label="Cerrar" color={Colors.HalboPlomoTexto} onPress={navigation.goBack} />
      </Row>
      {pending && <Visit rating={pending} />}
      <Stars value={puntaje} onChange={setPuntaje} />
      <HalboTextInput
        label="¿Quieres dejar un comentario?"
        placeholder="Escribe aquí..."
        multiline
        maxLength={280}
        autoCapitalize="sentences"
        text={observacion}
        onChangeText={setObservacion}
      />
    </Page>
  );
}

const Visit = ({ rating }: { rating: PendingRating }) => (
  <Card tone="info" style={styles.visit}>
    <RemoteImage
      uri={rating.fotoProfesional}
      width={photoSize}
      height={photoSize}
      fit="cover"
      fallback="DoctorIcon"
      style={styles.photo}
    />
    <View style={styles.texts}>
      <Txt bold center={!compact}>
        {capitalizeWordsWithDash(rating.nombreCompletoProfesional)}
      </Txt>
      <Txt tone="info" center={!compact}>
        {capitalizeWordsWithDash(rating.nombreEspecialidad)}
      </Txt>
      <Txt center={!compact}>{capitalizeWordsWithDash(rating.nombreSucursal)}</Txt>
      <Row justify={compact ? undefined : 'center'}>
        <Txt>{rating.fechaReserva}</Txt>
        <Txt tone="info">{rating.horaReserva}</Txt>
      </Row>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', paddingLeft: compact ? 0 : 52 },
  visit: { flexDirection: compact ? 'row' : 'column', alignItems: 'center', gap: 10 },
  photo: { borderRadius: photoSize / 2 },
  texts: { flexShrink: 1, gap: 2 },
});
