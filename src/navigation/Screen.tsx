import { type ComponentProps, lazy, Suspense, useState } from 'react';
import { View } from 'react-native';
import { noConnection, RequestError } from '@/core/answer';
import type { RouteName } from '@/session/routes';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { ErrorBoundary } from './ErrorBoundary';
import { NotLanded } from './NotLanded';
import { type Route, routes } from './routes';
import { page } from './styles';

type Load = NonNullable<Route['load']>;
type Page = Awaited<ReturnType<Load>>['default'];

/** Kept, so that a screen whose code is there is drawn at once. */
const pages = new Map<Load, Page>();
const fetched = (load: Load) => {
  const page = lazy(() =>
    load().catch(() => {
      pages.delete(load);
      throw new RequestError(noConnection);
    }),
  );
  pages.set(load, page);
  return page;
};

/** A screen whose code is fetched when it is first opened, and that can be tried again after a lost connection. */
export function Screen({ of, ...props }: { of: RouteName }) {
  const { screen, load } = routes[of];
  const [Page, setPage] = useState(() => screen?.() ?? (load ? (pages.get(load) ?? fetched(load)) : NotLanded));
  const retry = () => {
    if (load) setPage(fetched(load)); // a lazy component that has failed stays failed
  };
  return (
    <ErrorBoundary onRetry={retry}>
      <Suspense fallback={<Missing loading />}>
        <Page {...props} />
      </Suspense>
    </ErrorBoundary>
  );
}

const Missing = (query: ComponentProps<typeof LoadingState>) => (
  <View style={page.message}>
    <LoadingState {...query} />
  </View>
);
