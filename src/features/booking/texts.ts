export const perhapsReserved =
  'No sabemos si tu cita quedó reservada. Antes de volver a intentarlo, revisa tus próximas citas.';

export const orderRequired =
  'Necesitas una orden médica para agendar terapia física. Agenda una cita en traumatología o fisiatría para solicitar una orden.';
