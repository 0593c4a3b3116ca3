import { Component, type ComponentProps, lazy, type ReactNode, Suspense, useState } from 'react';
import { View } from 'react-native';
import { noConnection, Trouble, words } from '@/core/answer';
import type { RouteName } from '@/session/routes';
import { Unread } from '@/ui/loaders/Unread';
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
      throw new Trouble(noConnection);
    }),
  );
  pages.set(load, page);
  return page;
};

/** A screen whose code is fetched when it is first opened, and that can be tried again after a lost connection. */
export function Screen({ of, ...props }: { of: RouteName }) {
  const { screen, load } = routes[of];
  const [Page, setPage] = useState(() => screen?.() ?? (load ? (pages.get(load) ?? fetched(load)) : NotLanded));
  const again = () => {
    if (load) setPage(fetched(load)); // a lazy component that has failed stays failed
  };
  return (
    <Boundary again={again}>
      <Suspense fallback={<Missing loading />}>
        <Page {...props} />
      </Suspense>
    </Boundary>
  );
}

const Missing = (reading: ComponentProps<typeof Unread>) => (
  <View style={page.message}>
    <Unread {...reading} />
  </View>
);

class Boundary extends Component<{ again: () => void; children: ReactNode }, { trouble?: unknown }> {
  override state: { trouble?: unknown } = {};
  static getDerivedStateFromError = (trouble: unknown) => ({ trouble });

  override render() {
    const { trouble } = this.state;
    if (!trouble) return this.props.children;
    const again = () => {
      this.setState({ trouble: undefined });
      this.props.again();
    };
    return <Missing trouble={words(trouble)} again={again} />;
  }
}
