import { Settings } from './Settings';
import { useSettingsAction } from './useSettingsAction';

export default function SettingsScreen() {
  return <Settings {...useSettingsAction()} />;
}
