import { googleFit } from '@/platform/health/googleFit';
import { setSyncState } from '@/session/healthLink';
import { useQuery } from '@/session/useQuery';
import { openPage } from '@/ui/dialogs/PolicyLink';

export const authorizeGoogleFit = () => googleFit.authorize().catch(() => false);

/**
 * Without the flag nothing is read. The phone's permissions stay: Android would take them back only at the next start,
 * and with them a link that was made again meanwhile.
 */
export const deauthorizeGoogleFit = () => setSyncState('isActivitySynced', false);

const readStatus = async () => {
  const available = await googleFit.isAvailable().catch(() => false);
  return { available, storeLink: available ? null : await googleFit.storeLink().catch(() => null) };
};

/** Whether the phone has Google Fit's data, and the way to the store where it lacks them and can get them. */
export function useGoogleFitInstalled() {
  const status = useQuery([], readStatus).data;
  const storeLink = status?.storeLink;
  return { available: !!status?.available, openGoogleFitInPlayStore: storeLink ? () => openPage(storeLink) : null };
}
