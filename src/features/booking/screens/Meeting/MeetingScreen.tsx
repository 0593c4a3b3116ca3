import { Meeting } from './Meeting';

import { useMeetingAction, useMeetingPresenter } from './useMeetingAction';

export default function MeetingScreen() {
  useMeetingAction();
  return <Meeting {...useMeetingPresenter()} />;
}
