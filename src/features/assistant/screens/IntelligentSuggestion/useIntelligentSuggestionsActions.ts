import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { serviceOf } from '@/features/booking';
import type { ConventionValidate } from '@/features/booking/data/records';
import { useScreenTracking } from '@/session/tracking';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import {
  IntelligentSchedulingConventionValidateByModality,
  IntelligentSchedulingSetSuggestion,
  IntelligentSchedulingSetTabTitle,
  type Modality,
} from '@/store/assistant/actions';
import { initiateCheckYourData, SchedulingSetCurrentConvention } from '@/store/booking/actions';
import { defaultConvention } from '@/store/booking/agreements';
import { useDispatch } from '@/store/hooks';
import { request } from '@/store/request';
import { MytreatmentSetCompatibleTreatment } from '@/store/treatments/actions';
import type { SuggestedAvailability } from '../../data/records';
import { nothingFound, resumeAssistedBooking } from '../../steps';
import { refusalOf } from '../IntelligentSpecialty/checks';

const revealedAtOnce = 2;

/** Everything that the steps before have settled. It is read once, because the form overwrites it when it is opened. */
const settled = () => {
  const { intelligentScheduling: assistant, scheduling } = reduxState.getState();
  const offered = (esOnline: string) =>
    assistant.suggestedAvailability.filter((one) => one.idIntervalo && one.esOnline === esOnline);
  return {
    relative: assistant.currentRelative,
    convention: assistant.currentConvention ?? defaultConvention,
    specialty: assistant.currentSpecialty,
    treatment: assistant.compatibleTreatment ?? {},
    esEmbarazada: scheduling.controlEmbarazo,
    suggestions: { Presencial: offered('N'), Virtual: offered('S') },
  };
};

export function useIntelligentSuggestionsActions() {
  useScreenTracking('Agendamiento Inteligente - escoge sugerencias');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const task = useTask();
  const [{ relative, convention, specialty, treatment, esEmbarazada, suggestions }] = useState(settled);
  const tabs = (['Presencial', 'Virtual'] as const).filter((modality) => suggestions[modality].length);
  const [tab, setTab] = useState<Modality>(tabs[0] ?? 'Presencial');
  const [ends, setEnds] = useState({ Presencial: revealedAtOnce, Virtual: revealedAtOnce });
  const [refusal, setRefusal] = useState<ConventionValidate | null>(null);

  const allowsVirtual = async () => {
    const verdict = await request(
      IntelligentSchedulingConventionValidateByModality(1, false, convention.codigoConvenio, 'ONLINE', '', '', ''),
    );
    const refused = refusalOf(convention, verdict);
    setRefusal(refused);
    return !refused;
  };

  const selectTab = (next: Modality) =>
    next === 'Presencial' ? setTab(next) : task.run(async () => (await allowsVirtual()) && setTab(next));

  /** The form begins with the modality on show, at the centre of the first suggestion. */
  const prepareForm = () => {
    const [first] = suggestions.Presencial;
    if (first) dispatch(IntelligentSchedulingSetSuggestion(first));
    dispatch(IntelligentSchedulingSetTabTitle(tab));
  };

  const openCheckout = (suggestion: SuggestedAvailability) => {
    const service = serviceOf(specialty, suggestion.esOnline);
    dispatch(IntelligentSchedulingSetSuggestion(suggestion));
    resumeAssistedBooking();
    dispatch(SchedulingSetCurrentConvention(convention));
    dispatch(MytreatmentSetCompatibleTreatment(treatment));
    dispatch(initiateCheckYourData());
    navigation.navigate('CheckYourData', {
      paramsUno: {
        codigoEmpresa: String(convention.codigoEmpresa),
        codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
        codigoSucursal: suggestion.idSucursal?.toString() ?? null,
        esOnline: suggestion.esOnline,
        idIntervalos: suggestion.idIntervalo,
        codigoServicio: service?.codigoServicio.toString(),
        codigoPrestacion: service?.codigoPrestacion.toString(),
        esEmbarazada,
        persistentDiscount: 0,
      },
      paramsDos: {
        nameMedic: suggestion.nombreMedico,
        nameBranch: suggestion.nombreSucursal,
        nameSpecialty: specialty?.nombreEspecialidad,
        newDateFormatSelected: suggestion.dia2,
        initHour: suggestion.horaInicio,
        endHour: suggestion.horaFin,
      },
    });
  };

  return {
    relative,
    specialty,
    tabs,
    tab,
    selectTab,
    shown: suggestions[tab].slice(0, ends[tab]),
    firstRevealed: ends[tab] - revealedAtOnce,
    task,
    refusal,
    closeRefusal: () => setRefusal(null),
    handleSelectSuggestion: (suggestion: SuggestedAvailability) =>
      // The agreement is asked when the virtual tab is opened; as the only one, it never was.
      tabs[0] === 'Virtual'
        ? task.run(async () => (await allowsVirtual()) && openCheckout(suggestion))
        : openCheckout(suggestion),
    showMore: () => {
      if (ends[tab] < suggestions[tab].length) return setEnds({ ...ends, [tab]: ends[tab] + revealedAtOnce });
      prepareForm();
      navigation.navigate('LoadingScreen', nothingFound);
    },
    openForm: () => {
      prepareForm();
      resumeAssistedBooking();
      navigation.navigate('AppointmentData');
    },
  };
}
