import type { SpecialtyList } from './data/records';

/** The service under which a specialty is booked, virtually ("S") or in person ("N"); null when it isn't offered so. */
export const serviceOf = (specialty: SpecialtyList | null, online: string | null) =>
  specialty?.modalidadPrestacionAgenda[online === 'N' ? 'presencial' : 'online'] ?? null;
