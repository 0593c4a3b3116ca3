import { log } from '@/core/log';
import { googleFit } from '@/platform/health/googleFit';
import { setSyncState } from '@/session/healthLink';
import { useQuery } from '@/session/useQuery';
import { openPage } from '@/ui/dialogs/PolicyLink';

export const authorizeGoogleFit = () => googleFit.authorize().catch(() => false);

export const deauthorizeGoogleFit = async () => {
  await setSyncState('isActivitySynced', false);
  await googleFit.disconnect().catch(() => log('Google Fit could not be disconnected'));
};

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
