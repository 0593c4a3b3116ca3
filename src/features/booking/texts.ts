export const perhapsReserved =
  'No sabemos si tu cita quedó reservada. Antes de volver a intentarlo, revisa tus próximas citas.';
