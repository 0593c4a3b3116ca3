/** By the hour of the phone's own clock. */
export const greeting = (hour = new Date().getHours()) =>
  hour < 5 || hour >= 18 ? 'Buenas noches' : hour < 12 ? 'Buenos días' : 'Buenas tardes';
