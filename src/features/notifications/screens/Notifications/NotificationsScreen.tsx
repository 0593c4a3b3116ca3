import { Notifications } from './Notifications';
import { useNotificationsAction } from './useNotificationsAction';

export default function NotificationsScreen() {
  return <Notifications {...useNotificationsAction()} />;
}
