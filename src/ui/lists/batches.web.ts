import { InteractionManager } from 'react-native';

// Without a deadline a list draws its next rows only when the browser is idle, which a busy one may never be.
InteractionManager.setDeadline(50);
