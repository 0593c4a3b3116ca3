import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

/** The way to the screens for code that is no screen itself. */
export const navigation = createNavigationContainerRef<Routes>();

/** Leaves every screen of the history behind and shows one. */
export const startAgainAt = (name: RouteName) => {
  if (navigation.isReady()) navigation.resetRoot({ index: 0, routes: [{ name }] });
};
