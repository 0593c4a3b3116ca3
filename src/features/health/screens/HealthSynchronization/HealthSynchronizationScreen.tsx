/*
 * Asks for the user's indicators when a link is on, and draws nothing but the state of that query.
 */
import { getSyncState } from '@/session/healthLink';
import { QueryStatus } from '@/session/QueryStatus';
import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import { HealthSynchroIndicators } from '@/store/health/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';

/**
 * Either link is enough. With neither, the answer is null and no request is sent.
 */
const fetchSyncStatus = async (user: string) => {
  const { isActivitySynced, isGarminSynced } = await getSyncState();
  return isActivitySynced || isGarminSynced ? request(HealthSynchroIndicators(user)) : null;
};

/** Loads a linked user's indicators into the store. Nothing leads here at present. */
export default function HealthSynchronizationScreen() {
  const user = useSelector(selectUserId);
  return <QueryStatus query={useQuery([user], () => fetchSyncStatus(user))} />;
}
