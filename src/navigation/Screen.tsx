import { Component, type ComponentProps, createElement, lazy, type ReactNode, Suspense, useState } from 'react';
import { View } from 'react-native';
import { noConnection, Trouble, words } from '@/core/answer';
import type { RouteName } from '@/session/routes';
import { Unread } from '@/ui/loaders/Unread';
import { NotLanded } from './NotLanded';
import { type Route, routes } from './routes';
import { page } from './styles';

type Load = NonNullable<Route['load']>;
type Page = Awaited<ReturnType<Load>>['default'];

const pages = new Map<Load, Page>();
const fetched = (load: Load) => {
  const page = lazy(() =>
    load().catch(() => {
      throw new Trouble(noConnection);
    }),
  );
  pages.set(load, page);
  return page;
};

/** A screen whose code is fetched when it is first opened, and that can be tried again after a lost connection. */
export function Screen({ of, ...props }: { of: RouteName }) {
  const [, draw] = useState(0);
  const { screen, load } = routes[of];
  if (screen) return createElement(screen(), props);
  if (!load) return <NotLanded />;
  const Page = pages.get(load) ?? fetched(load);
  const again = () => {
    fetched(load); // a lazy component that has failed stays failed
    draw((times) => times + 1);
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
