import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { noConnection } from '@/core/answer';
import type { RouteName } from '@/session/routes';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { ErrorBoundary } from './ErrorBoundary';
import { routes } from './routes';
import { page } from './styles';

// Not React's `lazy`: whatever follows a Suspense fallback is held back for 300 ms.
const loaded = new Map<RouteName, ComponentType>();

/** Fetches the code of a screen, so that it is drawn at once when it is opened. */
export const loadScreen = async (name: RouteName) => {
  const module = await routes[name].load?.();
  if (module) loaded.set(name, module.default);
};

const componentOf = (name: RouteName) => routes[name].screen?.() ?? loaded.get(name);

/** A screen whose code is fetched when it is first opened, and that can be tried again after a lost connection. */
export function Screen({ of, ...props }: { of: RouteName }) {
  const [Component, setComponent] = useState(() => componentOf(of));
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    if (Component || failed) return;
    loadScreen(of).then(
      () => setComponent(() => componentOf(of)),
      () => setFailed(true),
    );
  }, [of, Component, failed]);

  if (!Component) {
    return (
      <View style={page.message}>
        <LoadingState loading error={failed ? noConnection : null} retry={() => setFailed(false)} />
      </View>
    );
  }
  return (
    <ErrorBoundary>
      <Component {...props} />
    </ErrorBoundary>
  );
}
