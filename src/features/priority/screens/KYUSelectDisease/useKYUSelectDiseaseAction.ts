import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { answerOf, CancelledError } from '@/core/answer';
import { readDay } from '@/core/dates';
import { finishCheckout } from '@/features/payments';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useTask } from '@/session/useTask';
import { useSelector } from '@/store/hooks';
import { KYU } from '@/store/priority/actions';
import { request } from '@/store/request';
import { reserveAdmission } from '../../data/calls';
import type { ChosenSlot, KYUReservation } from '../../data/records';
import { isComplete, useVisit } from '../../useVisit';

export const comeNow = 'Dirígete a Halbo urgencias ambulatorias, te atenderemos en cuanto llegues.';

const isAt = ({ fechaAdmision }: KYUReservation, { day, horaInicio }: ChosenSlot) =>
  !!readDay(fechaAdmision)?.isSame(readDay(day)) && !!fechaAdmision?.includes(`*${horaInicio}`);

const finish = (codeReservation: number, message: string | null) =>
  finishCheckout('KYUScheduled', { typeCite: 'presential', message: message ?? '', codeReservation }, codeReservation);

export type KYUSelectDiseaseProps = ReturnType<typeof useKYUSelectDiseaseAction>;

export function useKYUSelectDiseaseAction() {
  const navigation = useNavigation();
  const visit = useVisit();
  const slot = useSelector((state) => state.payment.horarySelect);
  useParamsGuard(!!slot && isComplete(visit));

  const task = useTask();
  const [confirmed, setConfirmed] = useState(false);
  const [sentToCentre, setSentToCentre] = useState(false);
  const unanswered = useRef(false);

  const reserve = async (chosen: ChosenSlot) => {
    // A reservation whose answer was lost may stand all the same.
    const findMade = async () => (await request(KYU(visit.idPaciente))).find((one) => isAt(one, chosen))?.codigoReserva;
    const earlier = unanswered.current && (await findMade());
    if (earlier) return finish(earlier, null);

    await reserveAdmission(visit, chosen.idIntervalo).then(
      ({ codigoReserva, mensaje }) => finish(codigoReserva, mensaje),
      async (error: unknown) => {
        const answer = answerOf(error);
        if (answer?.code === 400 && answer.message === comeNow) return setSentToCentre(true);
        if (answer || error instanceof CancelledError) throw error;
        unanswered.current = true;
        const made = await findMade().catch(() => null);
        if (!made) throw error;
        finish(made, null);
      },
    );
  };

  return {
    task,
    confirmed,
    sentToCentre,
    toggleCheckbox: () => setConfirmed(!confirmed),
    saveReserve: () => confirmed && slot && task.run(() => reserve(slot)),
    leave: () => {
      setSentToCentre(false);
      navigation.navigate('RiVuzur');
    },
  };
}
