import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { errorMessage, RequestError, somethingWrong } from '@/core/answer';
import type { ConfigurationsParams } from '@/core/configuration';
import { storePage } from '@/core/settings';
import { links } from '@/platform/links';
import { logout } from '@/session/logout';
import { useQuery } from '@/session/useQuery';
import { setShowUpdateAppScreen } from '@/store/account/actions';
import { FLOW_CLOSE_APP_SESSION, FLOW_UPDATE_APP, getConfigurations, resetConfigurations } from '@/store/home/actions';
import { selectConfigurationsState } from '@/store/home/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { showDangerMsg } from '@/ui/dialogs/flash';

/** Without its texts the page would have no way out, so an answer without a screen is a failure. */
const loadNotice = async (flow: ConfigurationsParams) => {
  const configuration = await request(getConfigurations(flow));
  if (!configuration?.pantallas?.length) throw new RequestError(somethingWrong);
  return configuration;
};

export function useNewVersionAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { params } = useSelector(selectConfigurationsState);
  const [flow] = useState(params ?? FLOW_UPDATE_APP);
  const query = useQuery([flow], () => loadNotice(flow));
  const { codigoPantalla } = query.data?.pantallas?.[0] ?? flow;
  const closesSession = codigoPantalla === FLOW_CLOSE_APP_SESSION.codigoPantalla;

  useEffect(() => {
    dispatch(setShowUpdateAppScreen(false));
  }, [dispatch]);

  const navigateToHome = () => {
    dispatch(resetConfigurations());
    navigation.navigate('RiVuzur');
  };
  const openStore = async () => {
    try {
      await links.open(storePage());
    } catch (error) {
      return showDangerMsg(errorMessage(error));
    }
    navigateToHome();
  };

  return {
    query,
    actualizar: closesSession ? () => logout() : openStore,
    leave: closesSession
      ? { text: 'Cerrar sesión', press: () => logout() }
      : { text: 'Volver al inicio', press: navigateToHome },
  };
}
export type NewVersionProps = ReturnType<typeof useNewVersionAction>;
