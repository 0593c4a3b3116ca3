import { useIsFocused } from '@react-navigation/native';
import type { Dayjs } from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { somethingWrong } from '@/core/answer';
import { today } from '@/core/dates';
import { reduxState } from '@/store/access';
import {
  ComercialActions,
  ComercialValidationDate,
  ComercialValidationDateClear,
  DoctorActions,
  getAvailableDateDoctor,
  getAvailableDateDoctorReset,
} from '@/store/booking/actions';
import { useDispatch } from '@/store/hooks';
import { availableDays, type Doctor, dayCheck, doctorsOf } from './requests';

/** What is known of a day. Without doctors and without trouble, the answer is on its way. */
type Outcome = { doctors?: Doctor[]; trouble?: string; refused?: boolean; noDays?: boolean };
type Shown = Outcome & { day?: Dayjs; discounted: boolean };
/** The verdict of the agreement belongs to the day, whatever the filter; null for a day that it takes. */
type Question = { day: Dayjs; discounted: boolean; verdict?: Promise<Outcome | null> };

const accepted = Promise.resolve(null);

/** The day that is looked at, with its doctors. An answer that comes late never stands under another day or filter. */
export function useDoctors() {
  const dispatch = useDispatch();
  const [opened] = useState(today);
  const [shown, setShown] = useState<Shown>({ discounted: false });
  const latest = useRef<Question>(null);

  const check = async (day: Dayjs): Promise<Outcome | null> => {
    const result = await dispatch(ComercialValidationDate(...dayCheck(reduxState.getState(), day)));
    if (result?.type !== ComercialActions.ComercialValidationDateSuccess || !result.payload)
      return { trouble: result?.payload?.error ?? somethingWrong };
    const { mensajeValidacion1, mensajeValidacion2 } = result.payload;
    return mensajeValidacion1 === null && mensajeValidacion2 === null ? null : { refused: true, doctors: [] };
  };

  const look = async (question: Question) => {
    const { day, discounted } = question;
    const isLatest = () => latest.current === question;
    latest.current = question;
    setShown({ day, discounted });
    question.verdict ??= check(day);
    const refusal = await question.verdict;
    if (refusal?.trouble) question.verdict = undefined;
    if (!isLatest()) return;
    const outcome = refusal ?? (await doctorsOf(reduxState.getState(), day, discounted));
    if (isLatest()) setShown({ day, discounted, ...outcome });
  };
  const chooseDay = (day: Dayjs) => {
    // Who taps again while he waits doesn't wait anew.
    const isComing = !shown.doctors && !shown.trouble && shown.day?.isSame(day, 'day');
    if (!isComing) look({ day, discounted: shown.discounted });
  };
  const chooseFilter = (discounted: boolean) =>
    look({ ...(latest.current ?? { day: opened, verdict: accepted }), discounted });

  const open = async () => {
    setShown({ discounted: false });
    const result = await dispatch(getAvailableDateDoctor(availableDays(reduxState.getState())));
    dispatch(getAvailableDateDoctorReset());
    if (!result) return;
    const { type, payload } = result;
    if (type === DoctorActions.GetAvailableDateDoctorSuccess && !payload.length) {
      latest.current = null;
      setShown({ discounted: false, doctors: [], noDays: true });
    } else if (latest.current)
      return; // the patient has been quicker
    else if (type === DoctorActions.GetAvailableDateDoctorSuccess)
      look({ day: opened, discounted: false, verdict: accepted });
    else setShown({ discounted: false, trouble: payload.error ?? somethingWrong });
  };
  /** Asks anew for what is shown. */
  const again = () => (latest.current ? look({ ...latest.current }) : open());

  // Whoever comes back from the checkout may find that an hour has been taken meanwhile.
  const focused = useIsFocused();
  const read = useEffectEvent(again);
  useEffect(() => {
    if (focused) read();
  }, [focused]);

  return {
    ...shown,
    opened,
    chooseDay,
    chooseFilter,
    again,
    closeRefusal: () => {
      dispatch(ComercialValidationDateClear());
      // It has been said. Under another filter the day has no doctors either.
      if (latest.current) latest.current.verdict = Promise.resolve({ doctors: [] });
      setShown({ ...shown, refused: false });
    },
  };
}
