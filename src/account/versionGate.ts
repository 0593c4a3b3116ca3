import { logout } from '@/session/logout';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { setShowUpdateAppScreen } from '@/store/account/actions';
import {
  FLOW_CLOSE_APP_SESSION,
  FLOW_UPDATE_APP,
  initiateFlowCloseAppSession,
  initiateFlowUpdateApp,
} from '@/store/home/actions';
import type { VersionControl } from './data/records';

type Check = Pick<VersionControl, 'loginActivo' | 'esVersionCorrecta'>;

/** Does what the answer of a version check asks for. A newer app is announced at every second check only. */
export const passVersionGate = ({ loginActivo, esVersionCorrecta }: Check) => {
  const { dispatch, getState } = reduxState;
  const [signedIn, upToDate] = [loginActivo !== 'N', esVersionCorrecta !== 'N'];
  if (upToDate) {
    if (!signedIn) logout();
  } else if (signedIn && !getState().versionControl.showUpdateAppScreen) {
    dispatch(setShowUpdateAppScreen(true));
  } else {
    dispatch(signedIn ? initiateFlowUpdateApp(FLOW_UPDATE_APP) : initiateFlowCloseAppSession(FLOW_CLOSE_APP_SESSION));
    navigation.navigate('NewVersion');
  }
};
