import { RequestError, somethingWrong } from '@/core/answer';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { request } from '@/store/request';
import { MyTreatmentDetailsById } from '@/store/treatments/actions';
import type { GroupedTherapy } from '../../data/records';

const loadTherapies = async (group: GroupedTherapy | null) => {
  const id = group?.codigoTratamiento || reduxState.getState().myTreatments.currentTreatmentId;
  const { pendientes, realizados } = await request(MyTreatmentDetailsById(id));
  const line = [...pendientes, ...realizados].find(
    ({ tipoServicio, idOrden }) => tipoServicio === 'TERAPIA_AGRUPADA' && (idOrden || 0) === (group?.idOrden || 0),
  );
  if (!line) throw new RequestError(somethingWrong);
  return line.detallesServicios;
};

/** The therapies as the group was opened with them or, once reservations have changed, as its treatment has them. */
export function useTherapies(group: GroupedTherapy | null, reservations: number) {
  const outdated = group?.readAt !== undefined && group.readAt !== reservations;
  const query = useQuery([reservations], () => loadTherapies(group), { enabled: outdated });
  return { query, servicesDetails: (outdated ? query.data : group?.detallesServicios) ?? [] };
}
