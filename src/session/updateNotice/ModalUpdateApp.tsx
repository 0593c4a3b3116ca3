import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ScreenContent } from '@/core/configuration';
import { storePage } from '@/core/settings';
import { FLOW_CLOSE_APP_SESSION, FLOW_UPDATE_APP } from '@/store/home/actions';
import { openPage } from '@/ui/dialogs/PolicyLink';
import { StatusBarComponent } from '@/ui/frames/StatusBarComponent';
import { Layer } from '@/ui/layers/Layer';
import { Colors } from '@/ui/theme/colors';
import { noOutline } from '@/ui/theme/styles';
import { loadConfiguration } from '../configuration';
import { logout } from '../logout';
import { TrackEventUxCamWithUser } from '../tracking';
import { ConfiguredNotice } from './ConfiguredNotice';

type Props = {
  showModalUpdate: boolean;
  /** True when only the app is old, false when the session must end too. */
  isVersionUpdate: boolean;
  onCloseModalUpdate: () => void;
  /** Called in place of `onCloseModalUpdate` when the texts of the notice can't be read. */
  onUnavailable?: () => void;
  setLoading?: (loading: boolean) => void;
};

/** Whether the open notice has its texts. The answers of two lists may ask for it at once, and one is enough. */
let first: Promise<boolean> | null = null;

/** What a screen shows when the servers ask for a newer app instead of giving data. */
export default function ModalUpdateApp({ showModalUpdate, ...notice }: Props) {
  return showModalUpdate && <Notice {...notice} />;
}

function Notice({ isVersionUpdate, onCloseModalUpdate, onUnavailable, setLoading }: Omit<Props, 'showModalUpdate'>) {
  const [configuration, setConfiguration] = useState<ScreenContent | null>(null);

  const unavailable = useEffectEvent(() => (onUnavailable ?? onCloseModalUpdate)());
  const load = useEffectEvent(async () => {
    TrackEventUxCamWithUser('Modal Actualizar');
    setLoading?.(true);
    const loaded = await loadConfiguration(isVersionUpdate ? FLOW_UPDATE_APP : FLOW_CLOSE_APP_SESSION).catch(
      () => null,
    );
    setLoading?.(false);
    // Nothing covers the screen before there is a way out of it.
    if (loaded) setConfiguration(loaded);
    else unavailable();
    return !!loaded;
  });
  const close = useEffectEvent(onCloseModalUpdate);
  useEffect(() => {
    if (first) {
      first.then((shown) => (shown ? close() : unavailable()));
      return;
    }
    first = load();
    return () => {
      first = null;
    };
  }, []);

  const press = () => {
    onCloseModalUpdate();
    if (!isVersionUpdate) logout();
    openPage(storePage());
  };

  if (!configuration) return null;
  return (
    <Layer level="dialog" onBack={onCloseModalUpdate} animated>
      <View role="dialog" aria-modal aria-label="Actualización" tabIndex={-1} style={{ flex: 1, ...noOutline }}>
        <StatusBarComponent backgroundColor={Colors.HalboPlomoCalendar} />
        <ConfiguredNotice configuration={configuration} onPress={press} />
      </View>
    </Layer>
  );
}
