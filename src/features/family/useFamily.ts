import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import { familyGroup, getKinships } from '@/store/family/actions';
import { selectFamiliars } from '@/store/family/selectors';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';

/** The user and his relatives, read again each time the screen comes into view. What is known already shows at once. */
export const useFamily = () => {
  const people = useSelector(selectFamiliars);
  const identificacion = useSelector(selectUserId);
  const query = useQuery([identificacion], () => request(familyGroup({ identificacion })), { refetchOnFocus: true });
  return { people, query: { ...query, loading: query.loading && !people.length } };
};

/** The group as it is now, which tells whether a change was made that no success has confirmed. */
export const readFamily = async (identificacion: string) =>
  (await request(familyGroup({ identificacion }))).familiarList;

/** In which ways people can be related. */
export const useKinships = () => useQuery([], async () => (await request(getKinships())).parentescos);
