export const calendarRefused =
  'Permisos denegados, debe otorgar permiso de lectura y escritura de calendario para el buen el funcionamiento de la app';
