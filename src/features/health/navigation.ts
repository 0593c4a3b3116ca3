import { navigation } from '@/session/navigation';

/** Ends a link: back from the cards leads home, not through its steps. */
export const openCards = () =>
  navigation.resetRoot({ index: 1, routes: [{ name: 'RiVuzur' }, { name: 'HealthSynchronizationCardsScreen' }] });
