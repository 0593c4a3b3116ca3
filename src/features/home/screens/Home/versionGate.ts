import { Constant } from '@/core/settings';
import { upperCaseWord } from '@/core/texts';
import type { VersionControl } from '@/features/account/data/records';
import { logout } from '@/session/logout';
import { navigation, startAgainAt } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { getVersionControl, setShowUpdateAppScreen } from '@/store/account/actions';
import {
  FLOW_CLOSE_APP_SESSION,
  FLOW_UPDATE_APP,
  initiateFlowCloseAppSession,
  initiateFlowUpdateApp,
} from '@/store/home/actions';
import { request } from '@/store/request';

type Check = Pick<VersionControl, 'loginActivo' | 'esVersionCorrecta'>;

/**
 * Does what the answer of a version check asks for. A newer app is announced at every second check only, and never by a
 * home that is `covered`: the announcement would hide a payment or its result, and lead away from it.
 */
export const passVersionGate = ({ loginActivo, esVersionCorrecta }: Check, covered = false) => {
  const { dispatch, getState } = reduxState;
  const [signedIn, upToDate] = [loginActivo !== 'N', esVersionCorrecta !== 'N'];
  if (upToDate) {
    if (!signedIn) logout();
  } else if (!signedIn) {
    dispatch(initiateFlowCloseAppSession(FLOW_CLOSE_APP_SESSION));
    startAgainAt('NewVersion'); // no way leads back into the session
  } else if (getState().versionControl.showUpdateAppScreen && !covered) {
    dispatch(initiateFlowUpdateApp(FLOW_UPDATE_APP));
    navigation.navigate('NewVersion');
  } else {
    dispatch(setShowUpdateAppScreen(true));
  }
};

const isHomeOpen = () => navigation.getRootState()?.routes.some(({ name }) => name === 'RiVuzur');

/**
 * Asks the servers whether sign-in and app are still good, and does what they say. Nobody waits for it meanwhile. An ended
 * session waits for the home to come into view: it may stand beneath an invoice or the result of a payment.
 */
export const checkVersion = async (codigoUsuario: string, isCovered: () => boolean) => {
  const plataforma = upperCaseWord(Constant.platform);
  const version = await request(getVersionControl({ codigoUsuario, plataforma, version: Constant.appVersion }));
  if (version.loginActivo !== 'N' || !isHomeOpen()) passVersionGate(version, isCovered());
  return version;
};
