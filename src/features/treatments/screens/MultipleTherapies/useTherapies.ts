import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { PhysicalTherapy } from '@/store/orders/lists';
import { request } from '@/store/request';
import { MyTreatmentDetailsById } from '@/store/treatments/actions';
import type { BookableLine, GroupedTherapy, ServicesDetails } from '../../data/records';
import { isSameTherapy } from './therapyStates';

const linesOfTreatment = async () => {
  const id = reduxState.getState().myTreatments.currentTreatmentId;
  const { pendientes, realizados } = await request(MyTreatmentDetailsById(id));
  return [...pendientes, ...realizados];
};

/** Asks as the list of orders below has asked, page by page until the treatment comes. */
const linesOfOrders = async (group: GroupedTherapy, page = 1, before = 0): Promise<BookableLine[]> => {
  const params = PhysicalTherapy.selectGetTreatmentPendingParams(reduxState.getState());
  const orders = await request(PhysicalTherapy.getPendingTreatmentsByServices({ ...params, page }));
  const treatment = orders?.items.find((one) => one.codigoTratamiento === group.codigoTratamiento);
  if (treatment) return treatment.detallesTratamiento ?? [];
  const seen = before + (orders?.items.length ?? 0);
  return orders?.items.length && seen < orders.cantidadItems ? linesOfOrders(group, page + 1, seen) : [];
};

/** From the answer that the group came in: the other one need not group them alike. Null when it is no longer there. */
const loadTherapies = async (group: GroupedTherapy) => {
  const lines: BookableLine[] = await (group.fromOrders ? linesOfOrders(group) : linesOfTreatment());
  // A group need not name its order, and a treatment may have several: its therapies tell them apart.
  const isOurs = (one: ServicesDetails) => group.detallesServicios?.some((known) => isSameTherapy(known, one));
  return lines.find((line) => line.detallesServicios?.some(isOurs))?.detallesServicios ?? null;
};

/** The therapies as the group was opened with them or, once reservations have changed, as the servers have them. */
export function useTherapies(group: GroupedTherapy | null, reservations: number) {
  const navigation = useNavigation();
  const outdated = group?.readAt !== undefined && group.readAt !== reservations;
  const query = useQuery([reservations], async () => group && loadTherapies(group), { enabled: outdated });
  const gone = query.data === null;
  useEffect(() => {
    if (gone) navigation.goBack();
  }, [gone, navigation]);
  return { query, servicesDetails: (outdated ? query.data : group?.detallesServicios) ?? [] };
}
