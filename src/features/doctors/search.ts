import type { DoctorProfile, PostFavoriteDoctorBody, SpecialtyProfile } from './data/records';

const fullNameOf = ({ primerNombre, segundoNombre, primerApellido, segundoApellido }: DoctorProfile) =>
  [primerNombre, segundoNombre, primerApellido, segundoApellido].join(' ');

/** A missing second name leaves two blanks that nobody types. */
const searchable = (text: string) => text.toLowerCase().replace(/\s+/g, ' ').trim();

type Criteria = { text: string; specialty?: SpecialtyProfile | null; ignoreCase: boolean };

/** The doctors whose name holds the text and who work in the specialty at its centre. */
export const matchingDoctors = <D extends DoctorProfile>(doctors: D[], { text, specialty, ignoreCase }: Criteria) => {
  const same = (one: string | null, other: string) =>
    ignoreCase ? one?.toLowerCase() === other.toLowerCase() : one === other;
  const inSpecialty = (doctor: D) =>
    !specialty ||
    (same(doctor.nombreEspecialidad, specialty.nombreEspecialidad) &&
      same(doctor.nombreSucursal, specialty.nombreSucursal));
  return doctors.filter((doctor) => inSpecialty(doctor) && searchable(fullNameOf(doctor)).includes(searchable(text)));
};

export const favoriteBodyOf = (doctor: DoctorProfile): PostFavoriteDoctorBody => {
  const nombreDoctor = fullNameOf(doctor).trim();
  const { codigoEspecialidad, codigoProfesional, nombreEspecialidad, imagen, codigoSucursal, codigoEmpresa, esOnline } =
    doctor;
  const secuenciaPersonal = `${nombreDoctor}|${codigoEspecialidad}`;
  return {
    codigoEspecialidad,
    codigoProfesional,
    nombreDoctor,
    nombreEspecialidad,
    secuenciaPersonal,
    imagen,
    codigoSucursal,
    codigoEmpresa,
    esOnline,
  };
};
