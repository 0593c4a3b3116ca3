import { capitalizeFirstWord, capitalizeWordsWithDash, fullPatientName, loweCaseWord } from '@/core/texts';
import type { RootState } from '../root';
import { stable } from '../stable';
import type { PatientFilter, SelectedPatient } from './actions';

export const selectFamilyGroup = (state: RootState) => state.familyGroup;
export const selectFamiliars = (state: RootState) => state.familyGroup.familiarList;
export const selectFilterPacienceState = (state: RootState) => state.filterPacience;

type Named = Pick<SelectedPatient, 'primerNombre' | 'primerApellido' | 'segundoApellido' | 'nombrePaciente'>;
/** "Luis Paz Ruiz", however the servers write him. */
export const nameOf = ({ primerNombre, primerApellido, segundoApellido, nombrePaciente }: Named) =>
  capitalizeWordsWithDash(
    loweCaseWord(primerNombre ? fullPatientName(primerNombre, primerApellido, segundoApellido) : nombrePaciente),
  ) ?? '';

/** "Luis Paz". */
export const shortNameOf = ({ primerNombre, primerApellido }: Named) => nameOf({ primerNombre, primerApellido });

/** The user as a patient, also before his group has been read. */
export const selectHimself = stable(
  ({ familyGroup, signIn }): SelectedPatient =>
    familyGroup.familiarList.find((one) => one.numeroIdentificacion === signIn.numeroIdentificacion) ?? {
      tipoIdentificacion: signIn.codigoTipoIdentificacion ?? 0,
      numeroIdentificacion: signIn.numeroIdentificacion ?? '',
      numeroPaciente: signIn.numeroPaciente,
      primerNombre: signIn.primerNombre ?? '',
      segundoNombre: signIn.segundoNombre,
      primerApellido: signIn.primerApellido ?? '',
      segundoApellido: signIn.segundoApellido,
    },
);

/** Document, number and name of a chosen person, or of the user when nobody is chosen. */
export const patientOrUser = (state: RootState, chosen: RootState['familyGroup']['updateSelectFamiliar']) => {
  const patient = chosen.numeroIdentificacion ? chosen : selectHimself(state);
  const { numeroIdentificacion = '', tipoIdentificacion = 0, numeroPaciente } = patient;
  return { numeroIdentificacion, tipoIdentificacion, numeroPaciente: numeroPaciente ?? '', nombre: nameOf(patient) };
};

/** For whom the app acts: the person chosen last, or the user himself. */
export const selectPatient = stable((state) => patientOrUser(state, state.familyGroup.updateSelectFamiliar));

/** Whose records a list shows, and of which days: what the patient filter chose, or all of the user's. */
export const selectFilteredPatient = stable(({ filterPacience, signIn }) => {
  const { desde, hasta, parentesco } = filterPacience;
  const { numeroIdentificacion, tipoIdentificacion, numeroPaciente, paciente } = filterPacience.numeroIdentificacion
    ? filterPacience
    : filterOf(signIn);
  const title = capitalizeFirstWord(`${paciente}, (${parentesco || 'Yo'})`);
  return { numeroIdentificacion, tipoIdentificacion, numeroPaciente, desde, hasta, title };
});

/** The filter that shows a user his own records. */
export const filterOf = (user: RootState['signIn']): PatientFilter => ({
  numeroIdentificacion: user.numeroIdentificacion ?? '',
  tipoIdentificacion: user.codigoTipoIdentificacion ?? 0,
  paciente: fullPatientName(user.primerNombre, user.primerApellido).trim(),
  numeroPaciente: user.numeroPaciente ?? '',
  parentesco: '',
  familiar: null,
  desde: '',
  hasta: '',
});
