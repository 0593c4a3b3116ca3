import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { getDataConfiguration } from '@/core/calls';
import { storePage } from '@/core/settings';
import { FLOW_CLOSE_APP_SESSION, FLOW_UPDATE_APP } from '@/store/home/actions';
import { openPage } from '@/ui/dialogs/PolicyLink';
import { StatusBarComponent } from '@/ui/frames/StatusBarComponent';
import { Layer } from '@/ui/layers/Layer';
import { Colors } from '@/ui/theme/colors';
import { logout } from '../logout';
import { TrackEventUxCamWithUser } from '../tracking';
import { ConfiguredNotice } from './ConfiguredNotice';
import { type Configuration, configurationSchema } from './configuration';

type Props = {
  showModalUpdate: boolean;
  /** True when only the app is old, false when the session must end too. */
  isVersionUpdate: boolean;
  onCloseModalUpdate: () => void;
  setLoading?: (loading: boolean) => void;
};

/** What a screen shows when the servers ask for a newer app instead of giving data. */
export default function ModalUpdateApp({ showModalUpdate, ...notice }: Props) {
  return showModalUpdate && <Notice {...notice} />;
}

function Notice({ isVersionUpdate, onCloseModalUpdate, setLoading }: Omit<Props, 'showModalUpdate'>) {
  const [configuration, setConfiguration] = useState<Configuration | null>(null);

  const load = useEffectEvent(async () => {
    TrackEventUxCamWithUser('Modal Actualizar');
    setLoading?.(true);
    const { code, success, data } = await getDataConfiguration(
      isVersionUpdate ? FLOW_UPDATE_APP : FLOW_CLOSE_APP_SESSION,
    );
    setLoading?.(false);
    const read = v.safeParse(configurationSchema, data);
    // Nothing covers the screen before there is a way out of it.
    if (code === 200 && success && read.success) setConfiguration(read.output);
    else onCloseModalUpdate();
  });
  useEffect(() => {
    load();
  }, []);

  const press = () => {
    onCloseModalUpdate();
    if (!isVersionUpdate) logout();
    openPage(storePage());
  };

  if (!configuration) return null;
  return (
    <Layer level="dialog" onBack={onCloseModalUpdate} gentle>
      <View role="dialog" aria-modal aria-label="Actualización" tabIndex={-1} style={{ flex: 1, outlineWidth: 0 }}>
        <StatusBarComponent backgroundColor={Colors.HalboPlomoCalendar} />
        <ConfiguredNotice configuration={configuration} onPress={press} />
      </View>
    </Layer>
  );
}
