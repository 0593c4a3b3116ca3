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

/**
 * Does what the answer of a version check asks for, and tells whether the user may go on undisturbed. That there is a
 * newer app is announced at every second check; a sign-in that no longer counts ends, with or without a notice.
 */
export const passVersionGate = ({
  loginActivo,
  esVersionCorrecta,
}: Pick<VersionControl, 'loginActivo' | 'esVersionCorrecta'>) => {
  const { dispatch, getState } = reduxState;
  if (esVersionCorrecta === 'N') {
    if (loginActivo === 'S' && !getState().versionControl.showUpdateAppScreen) {
      dispatch(setShowUpdateAppScreen(true));
      return true;
    }
    dispatch(
      loginActivo === 'S'
        ? initiateFlowUpdateApp(FLOW_UPDATE_APP)
        : initiateFlowCloseAppSession(FLOW_CLOSE_APP_SESSION),
    );
    navigation.navigate('NewVersion');
    return false;
  }
  if (loginActivo === 'N') logout();
  return loginActivo !== 'N';
};
