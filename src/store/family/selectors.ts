import { capitalizeFirstWord, capitalizeWordsWithDash, fullPatientName, loweCaseWord } from '@/core/texts';
import type { RootState } from '../root';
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
export const selectHimself = ({ familyGroup, signIn }: RootState): SelectedPatient =>
  familyGroup.familiarList.find((one) => one.numeroIdentificacion === signIn.numeroIdentificacion) ?? {
    tipoIdentificacion: signIn.codigoTipoIdentificacion ?? 0,
    numeroIdentificacion: signIn.numeroIdentificacion ?? '',
    numeroPaciente: signIn.numeroPaciente,
    primerNombre: signIn.primerNombre ?? '',
    segundoNombre: signIn.segundoNombre,
    primerApellido: signIn.primerApellido ?? '',
    segundoApellido: signIn.segundoApellido,
  };

/** For whom the app acts: the person chosen last, or the user himself. Read it with `shallowEqual`. */
export const selectPatient = (state: RootState) => {
  const chosen = state.familyGroup.updateSelectFamiliar;
  const patient = chosen.numeroIdentificacion ? chosen : selectHimself(state);
  const { numeroIdentificacion = '', tipoIdentificacion = 0, numeroPaciente } = patient;
  return { numeroIdentificacion, tipoIdentificacion, numeroPaciente: numeroPaciente ?? '', nombre: nameOf(patient) };
};

/** Whose records a list shows, and of which days: what the patient filter chose, or all of the user's. Read it with `shallowEqual`. */
export const selectFilteredPatient = ({ filterPacience, signIn }: RootState) => {
  const { desde, hasta, parentesco } = filterPacience;
  const { numeroIdentificacion, tipoIdentificacion, numeroPaciente, paciente } = filterPacience.numeroIdentificacion
    ? filterPacience
    : filterOf(signIn);
  const title = capitalizeFirstWord(`${paciente}, (${parentesco || 'Yo'})`);
  return { numeroIdentificacion, tipoIdentificacion, numeroPaciente, desde, hasta, title };
};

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
