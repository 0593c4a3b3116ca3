import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import * as v from 'valibot';
import { somethingWrong, words } from '@/core/answer';
import { getDataConfiguration } from '@/core/calls';
import { storePage } from '@/core/settings';
import { links } from '@/platform/links';
import { logout } from '@/session/logout';
import { type Configuration, configurationSchema } from '@/session/updateNotice/configuration';
import { setShowUpdateAppScreen } from '@/store/account/actions';
import { FLOW_CLOSE_APP_SESSION, FLOW_UPDATE_APP, resetConfigurations } from '@/store/home/actions';
import { selectConfigurationsState } from '@/store/home/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { NuevaVersion } from './NuevaVersion';

export default function NewVersionScreen() {
  return <NuevaVersion {...useNewVersionAction()} />;
}

function useNewVersionAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { params } = useSelector(selectConfigurationsState);
  const [flow] = useState(params ?? FLOW_UPDATE_APP);
  const [configuration, setConfiguration] = useState<Configuration | null>(null);
  const [trouble, setTrouble] = useState<string | null>(null);
  const closesSession = flow.codigoPantalla === FLOW_CLOSE_APP_SESSION.codigoPantalla;

  const load = async () => {
    setTrouble(null);
    dispatch(setShowUpdateAppScreen(false));
    const { success, data, message, error } = await getDataConfiguration(flow);
    const read = v.safeParse(configurationSchema, data);
    if (success && read.success) setConfiguration(read.output);
    else setTrouble(error || (!success && message) || somethingWrong);
  };
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
  }, []);

  const navigateToHome = () => {
    dispatch(resetConfigurations());
    navigation.navigate('RiVuzur');
  };
  const openStore = async () => {
    try {
      await links.open(storePage());
    } catch (trouble) {
      return showDangerMsg(words(trouble));
    }
    navigateToHome();
  };

  return {
    configuration,
    trouble,
    load,
    actualizar: closesSession ? () => logout() : openStore,
    leave: closesSession
      ? { text: 'Cerrar sesión', press: () => logout() }
      : { text: 'Volver al inicio', press: navigateToHome },
  };
}
export type NewVersionProps = ReturnType<typeof useNewVersionAction>;
