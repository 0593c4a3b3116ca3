import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { links } from '@/platform/links';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { reduxState } from '@/store/access';
import { selectChooseSpeciality } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { AppointmentData } from './AppointmentData';
import { type Ask, fill } from './fill';
import type { Form, Offer } from './form';
import * as rules from './form';
import { type Confirm, goOn, handOver, type Question } from './goOn';

/** A booking that has been started anew, maybe for somebody else, gets a form of its own. */
export default function AppointmentDataScreen() {
  const [begun, setBegun] = useState<Form | null>(null);
  const focused = useIsFocused();
  useEffect(() => {
    if (focused) setBegun(rules.begin(reduxState.getState()));
  }, [focused]);
  return begun && <NewForm key={JSON.stringify([begun.fromPage, begun.start, begun.patient])} begun={begun} />;
}

const NewForm = ({ begun }: { begun: Form }) => <AppointmentData {...useAppointmentDataAction(begun)} />;

export type Asked = Question & { answer: (yes: boolean | null) => void };

function useAppointmentDataAction(begun: Form) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const flags = useSelector(selectChooseSpeciality);
  const [form, setForm] = useState(begun);
  const [loading, setLoading] = useState(false);
  const [opened, setOpened] = useState<Offer | null>(null);
  const [missing, setMissing] = useState<string[]>([]);
  const [needsOrder, setNeedsOrder] = useState(false);
  const [question, setQuestion] = useState<Asked | null>(null);

  /** What the patient has asked for last. Whoever still waits for something older waits for ever. */
  const newest = useRef<object>(null);
  const run = async (steps: (ask: Ask) => Promise<void>) => {
    const own = {};
    newest.current = own;
    const trouble = new Set<string>();
    const ask: Ask = async (request, success) => {
      const result = await dispatch(request);
      if (newest.current !== own) return new Promise(() => {});
      if (result?.type === success) return result.payload;
      if (result) trouble.add(result.payload.error);
    };
    setLoading(true);
    await steps(ask);
    setLoading(false);
    for (const words of trouble) showDangerMsg(words);
  };

  const change = (next: Form, wanted?: Offer) => {
    setForm(next);
    setOpened(null);
    run(async (ask) => {
      const filled = await fill(next, ask, wanted);
      setForm(filled);
      if (wanted && filled[wanted]) setOpened(wanted);
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form is filled once, when it begins
  useEffect(() => {
    TrackEventUxCamWithUser('Agendamiento - Datos de la cita');
    change(begun);
    return () => {
      newest.current = null;
    };
  }, []);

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
        setQuestion(null);
        resolve(yes);
      };
      setQuestion({ ...asked, answer });
    });
  const continuar = () => {
    const names = rules.validadorSeleccionModalidad(form);
    setMissing(names);
    if (names.length) return;
    run(async (ask) => {
      const outcome = await goOn(form, ask, confirm);
      if (outcome === 'needs an order') setNeedsOrder(true);
      else if (outcome && 'refused' in outcome) setForm(rules.withRefusal(form, outcome.refused));
      else if (outcome && navigation.isFocused()) {
        for (const action of handOver(form, outcome)) dispatch(action);
        navigation.navigate(outcome.to);
      }
    });
  };

  const actionTwoConvention = () => setForm({ ...form, refused: undefined });
  const callConvention = () => {
    const { numeroContactCenter } = form.refused ?? {};
    links.open(`tel:${numeroContactCenter}`).catch(() => showDangerMsg(`Llámanos al ${numeroContactCenter}`));
    actionTwoConvention();
  };

  return {
    form,
    locks: rules.locksOf(form, flags),
    loading: loading && !question,
    opened,
    open,
    close: () => setOpened(null),
    handleSelect: (modality: Form['modality']) => change(rules.withModality(form, modality)),
    choose: (next: Form) => change(next),
    continuar,
    missing,
    hideMissing: () => setMissing([]),
    question,
    needsOrder,
    hideNeedsOrder: () => setNeedsOrder(false),
    callConvention,
    actionTwoConvention,
  };
}
export type AppointmentDataProps = ReturnType<typeof useAppointmentDataAction>;
