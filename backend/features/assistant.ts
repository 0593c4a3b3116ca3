import { today } from '@/core/dates';
import { type Endpoints, refuse } from '../server/api';
import { type Doctor, doctors, freeHours, iso, nextDays, specialtyOf } from '../world/agenda';
import { patientOf } from '../world/world';
import { hourRecord } from './booking';

const yes = (flag: boolean) => (flag ? 'S' : 'N');

/** Some insurers take no appointment further ahead, and a suggestion is not checked against them. */
const daysAhead = 5;
const suggested = { inPerson: 5, virtual: 3 };

export const assistant = {
  /** Each doctor's first free hour of the next days; those whom the patient knows or likes come first. */
  'GET agenda/disponibilidadSugerida': (world, { query }) => {
    const patient = patientOf(world, query.idPaciente) ?? refuse(404, 'No encontramos al paciente.');
    const specialty = specialtyOf(query.codigoEspecialidad);
    if (!specialty) return [];
    const id = patient.numeroIdentificacion;
    const knows = ({ codigoMedico }: Doctor) =>
      world.appointments.some(
        (one) => one.codigoMedico === codigoMedico && one.patient === id && one.day < iso(today()),
      );
    const likes = ({ codigoMedico }: Doctor) =>
      world.favourites.some((one) => one.codigoMedico === codigoMedico && one.user === id);
    const rank = (doctor: Doctor) => 2 * Number(knows(doctor)) + Number(likes(doctor));
    const team = doctors
      .filter((one) => !one.centre.urgent && one.treats.includes(specialty.codigoEspecialidad))
      .sort((a, b) => rank(b) - rank(a));

    const hoursOf = (able: Doctor[], online: boolean) =>
      nextDays()
        .slice(1, daysAhead + 1)
        .flatMap((day) =>
          able.flatMap((doctor) =>
            freeHours(world, doctor, day)
              .slice(0, 1)
              .map((hour) => ({
                ...hourRecord(hour, yes(online)),
                idSucursal: doctor.centre.codigoSucursal,
                urlIconoConsulta: `/outside/imagenes/servicio-${online ? 'videoconsulta' : 'consulta'}.png`,
                esOnline: yes(online),
                aplicaDescuento: 'N',
                esFavorito: yes(likes(doctor)),
                esMedicoAnterior: yes(knows(doctor)),
              })),
          ),
        )
        .slice(0, online ? suggested.virtual : suggested.inPerson);

    const { presencial, online } = specialty.modalidadPrestacionAgenda;
    const nearby = team.filter((one) => one.centre.city.codigoCiudad === patient.codigoCiudad);
    return [
      ...(presencial ? hoursOf(nearby, false) : []),
      ...(online && query.aplicaOnline === 'S' ? hoursOf(team, true) : []),
    ];
  },
} satisfies Endpoints;
