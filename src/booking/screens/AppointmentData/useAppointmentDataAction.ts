/*
 * Keeps the state of the appointment form and drives its requests. A choice passes through
 * `change`, which shows it at once and lets `fill` complete it; `continuar` passes a complete form
 * through `goOn` and on to the next screen. Both work inside `run`, where a newer wish silences an
 * older one, so a late answer can't overwrite a later choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { selectChooseSpeciality } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { callPhone } from '@/ui/dialogs/callPhone';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { type Ask, fill } from './fill';
import { type Form, locksOf, type Offer, validadorSeleccionModalidad, withModality, withRefusal } from './form';
import { type Confirm, goOn, handOver, type Question } from './goOn';

export function useAppointmentDataAction(begun: Form) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const flags = useSelector(selectChooseSpeciality);
  const [form, setForm] = useState(begun);
  const [loading, setLoading] = useState(false);
  const [opened, setOpened] = useState<Offer | null>(null);
  const [missing, setMissing] = useState<string[]>([]);
  const [needsOrder, setNeedsOrder] = useState(false);
  // Holds the function that settles the promise `goOn` is waiting for, so the dialog has to call
  // `answer` even when it is closed.
  const [question, setQuestion] = useState<(Question & { answer: (yes: boolean | null) => void }) | null>(null);

  /** What the patient wants now. Steps towards something he wanted before wait for ever. */
  const wish = useRef<object>(null);
  const run = async (steps: (ask: Ask) => Promise<void>) => {
    // An empty object is enough as a token, because it is compared by identity.
    const own = {};
    wish.current = own;
    const trouble = new Set<string>();
    const ask: Ask = async (request, success) => {
      // Set here and not at the start of `run`, so steps that ask nothing never show the
      // indicator.
      setLoading(true);
      const result = await dispatch(request);
      // A promise that never settles halts the outdated steps right here: they neither set the
      // form nor switch off the indicator of the newer run.
      if (wish.current !== own) return new Promise(() => {});
      if (result?.type === success) return result.payload;
      // Requests that fail side by side with the same words give one message, thanks to the set.
      if (result) trouble.add(result.payload.error);
    };
    await steps(ask);
    setLoading(false);
    for (const words of trouble) showDangerMsg(words);
  };

  // Fills `next` itself, not the `form` of this render, which doesn't hold the new choice yet.
  const change = (next: Form, wanted?: Offer) => {
    setForm(next);
    setOpened(null);
    run(async (ask) => {
      const filled = await fill(next, ask, wanted);
      setForm(filled);
      // The list opens only if it has come; after a failure the message from `run` is all that
      // appears.
      if (wanted && filled[wanted]) setOpened(wanted);
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form is filled once, when it begins
  useEffect(() => {
    TrackEventUxCamWithUser('Agendamiento - Datos de la cita');
    change(begun);
    return () => {
      // No token equals null, so answers that arrive after the screen has gone are dropped.
      wish.current = null;
    };
  }, []);

  // The checks run from the modality to the city, so the patient hears of the first gap only. A
  // list already loaded opens without a request.
  const open = (offer: Offer) => {
    if (!form.modality) showDangerMsg('Seleccione una modalidad.');
    else if (offer === 'centres' && !form.specialty) showDangerMsg('Debe seleccionar especialidad.');
    else if (offer === 'centres' && !form.city) showDangerMsg('Selecciona una ciudad.');
    else if (form[offer]) setOpened(offer);
    else change(form, offer);
  };

  const confirm: Confirm = (asked) =>
    new Promise((resolve) => {
      const answer = (yes: boolean | null) => {
        // Removed before the steps resume, so that a following question isn't wiped out by this
        // one's closing.
        setQuestion(null);
        resolve(yes);
      };
      setQuestion({ ...asked, answer });
    });

  const continuar = () => {
    const names = validadorSeleccionModalidad(form);
    // Also empties the list from an earlier attempt when nothing is missing now.
    setMissing(names);
    if (names.length) return;
    run(async (ask) => {
      const outcome = await goOn(form, ask, confirm);
      if (outcome === 'needs an order') setNeedsOrder(true);
      else if (outcome && 'refused' in outcome) setForm(withRefusal(form, outcome.refused));
      else if (outcome && navigation.isFocused()) {
        // Runs only while this screen is still in front. The store is filled before the
        // navigation, because the next screen reads from it.
        for (const action of handOver(form, outcome)) dispatch(action);
        navigation.navigate(outcome.to);
      }
    });
  };

  // Takes away just the refusal; the other choices stay as they are.
  const actionTwoConvention = () => setForm({ ...form, refused: undefined });
  const callConvention = () => {
    callPhone(form.refused?.numeroContactCenter);
    actionTwoConvention();
  };

  // `loading` is hidden during a question because the run is still pending while the patient
  // thinks.
  return {
    form,
    locks: locksOf(form, flags),
    loading: loading && !question,
    opened,
    open,
    close: () => setOpened(null),
    // Tapping the current modality again does nothing, which spares a new round of requests.
    handleSelect: (modality: Form['modality']) => modality !== form.modality && change(withModality(form, modality)),
    choose: (next: Form) => change(next),
    continuar,
    missing,
    hideMissing: () => setMissing([]),
    needsOrder,
    hideNeedsOrder: () => setNeedsOrder(false),
    question,
    callConvention,
    actionTwoConvention,
  };
}
export type AppointmentDataProps = ReturnType<typeof useAppointmentDataAction>;
