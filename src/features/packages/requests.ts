import { RequestError, somethingWrong } from '@/core/answer';
import { selectSignInState, selectVersionControl } from '@/store/account/selectors';
import { selectFilterPacienceState } from '@/store/family/selectors';
import { useSelector } from '@/store/hooks';
import { CODIGO_EMPRESA } from '@/store/packages/actions';
import type { PackageData } from './data/records';

/** An answer without data doesn't say that there is nothing, so it counts as a failure. */
export const required = <T>(data: T | null) => {
  if (data === null) throw new RequestError(somethingWrong);
  return data;
};

export const useTrackingCode = () => useSelector((state) => selectVersionControl(state).codigoRastreo);

/** What every request for a list of packages carries. */
export const useListParams = () => ({
  codigoEmpresa: CODIGO_EMPRESA,
  idPaciente: Number(useSelector((state) => selectSignInState(state).numeroPaciente)),
  codigoRastreo: useTrackingCode(),
});

export const noPackages: PackageData = { tienePermisoAdmin: true, cantidadItems: 0, items: [] };

/**
 * The number of the patient in the filter; null without a filter. A relative who has never been a patient has none
 * either: asking without it would show the whole family's packages under his name.
 */
export const usePatientFilter = () => {
  const { numeroPaciente, numeroIdentificacion } = useSelector(selectFilterPacienceState);
  return { idPacienteFiltrar: Number(numeroPaciente) || null, isNoPatient: !!numeroIdentificacion && !numeroPaciente };
};
