import dayjs from 'dayjs';
import { readDay, writeDay } from '@/core/dates';
import { log } from '@/core/log';
import { googleFit } from '@/platform/health/googleFit';
import { storage } from '@/platform/storage';
import { getSyncState, healthKeys, setSyncState } from '@/session/healthLink';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { HealthSynchroLastIndicators, HealthSynchroPatientIndicators } from '@/store/health/actions';
import { selectHealthSynchronization } from '@/store/health/selectors';
import { request } from '@/store/request';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { IndicatorId, type IndicatorRecord, type LastIndicators } from './data/records';
import { GetDataGoogleFit } from './readers/googleFit';
import { aMonthAgo } from './readers/time';
import { currentSender } from './sender';

const userId = () => selectUserId(reduxState.getState());
const today = () => writeDay(dayjs());

/** Kept beside the server's record, whose day may differ from the phone's. */
let lastUpload: { user: string; day: string } | undefined;
let running = false;

export const postAPIFitData = async (indicadores: IndicatorRecord[]) => {
  const upload = { user: userId(), day: today() };
  await request(HealthSynchroPatientIndicators({ ...currentSender(), indicadores }));
  lastUpload = upload;
};

/** The server names the day from which it lacks the sleep, the one kind that is sent for several days. */
const startOf = ({ indicadores }: LastIndicators) => {
  const day = readDay(indicadores?.find(({ id }) => id === IndicatorId.sleep)?.fechaInicioSync);
  return day ? dayjs(day.format('YYYY-MM-DD')) : aMonthAgo();
};

const updateSynchroIndicators = (lastSync: LastIndicators) => GetDataGoogleFit(startOf(lastSync));
const getLastSynchroIndicators = (user: string) => request(HealthSynchroLastIndicators(user));

const dailySync = async (user: string) => {
  // The server's answer and the reading take a while, in which the user may unlink or leave.
  const wanted = async () => (await getSyncState()).isActivitySynced && userId() === user;
  if (!(await wanted())) return;
  // Otherwise the switch would stay on over data that never come again.
  if (!(await googleFit.isAuthorized())) {
    await setSyncState('isActivitySynced', false);
    return showDangerMsg('Sincronización con Google Fit desactivada');
  }
  const held = selectHealthSynchronization(reduxState.getState()).lastSynchroDataIndicators;
  const lastSync = held ?? (await getLastSynchroIndicators(user));
  if (lastSync?.aplicaSync !== 'S' || !(await wanted())) return;
  const interrupted = (await storage.get(healthKeys.progress)) === 'true';
  if (!interrupted && lastSync.fechaUltimaSync?.split(' ')[0] === today()) return;

  await storage.set(healthKeys.progress, 'true');
  const records = await updateSynchroIndicators(lastSync);
  if (records.length && (await wanted())) {
    await postAPIFitData(records);
    reduxState.dispatch(HealthSynchroLastIndicators(user));
  }
  await storage.set(healthKeys.progress, 'false');
};

/** Uploads the phone's data, once a day. Never fails: a run that failed or was cut off is made up for by the next. */
export const uploadHealthData = async () => {
  const user = userId();
  if (running || !user || (lastUpload?.user === user && lastUpload.day === today())) return;
  running = true;
  await dailySync(user).catch(() => log('Error durante la sincronización diaria:'));
  running = false;
};
