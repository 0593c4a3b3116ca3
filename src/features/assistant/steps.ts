import { startBooking } from '@/features/booking';
import type { Routes } from '@/session/routes';
import { reduxState } from '@/store/access';
import type { BookingSource } from '@/store/booking/source';

export const flow = 'agenda/agendamiento_inteligente';

export const searching: Routes['LoadingScreen'] = {
  message: 'Ahora estoy buscando las mejores\nopciones.\n\n\n\nEsta acción puede tardar varios\nsegundos...',
  nextScreen: 'IntelligentSuggestion',
  especialidad: true,
};

export const nothingFound: Routes['LoadingScreen'] = {
  message:
    'En este momento no puedo\nencontrar lo que buscas.\n\nPara agendar tu cita da clic en\ncontinuar e ingresa los datos',
  nextScreen: 'AppointmentData',
  nextScreenParams: { showButton: true, buttonText: 'Continuar' },
};

/** Begins a booking with what the assistant has been told so far, and with nothing that an earlier attempt has left. */
export const startAssistedBooking = (reserved?: BookingSource['reserved']) => {
  const { currentRelative, currentConvention, currentSpecialty, currentSuggestion, currentTabTitle } =
    reduxState.getState().intelligentScheduling;
  startBooking(
    {
      kind: 'assistant',
      patient: currentRelative ?? {},
      convention: currentConvention,
      codigoEspecialidad: currentSpecialty?.codigoEspecialidad ?? null,
      online: currentTabTitle === 'Virtual',
      codigoSucursal: currentSuggestion?.idSucursal,
      reserved,
    },
    { flow, convention: currentConvention },
  );
};

/** Goes on with the same patient and specialty: an hour that he has reserved and left unpaid gives way to the next. */
export const resumeAssistedBooking = () => startAssistedBooking(reduxState.getState().scheduling.source?.reserved);
