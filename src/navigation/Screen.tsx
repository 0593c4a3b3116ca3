import { Component, lazy, type ReactNode, Suspense, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { noConnection, Trouble, words } from '@/core/answer';
import type { RouteName } from '@/session/routes';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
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
  const { screen: AtTheDoor, load } = routes[of];
  if (AtTheDoor) return <AtTheDoor {...props} />;
  if (!load) return <NotLanded />;
  const Page = pages.get(load) ?? fetched(load);
  const again = () => {
    fetched(load); // a lazy component that has failed stays failed
    draw((times) => times + 1);
  };
  return (
    <Boundary again={again}>
      <Suspense fallback={<Waiting />}>
        <Page {...props} />
      </Suspense>
    </Boundary>
  );
}

const Waiting = () => (
  <View style={page.message}>
    <ActivityIndicator size="large" color={Colors.HalboCeleste} accessibilityLabel="Cargando" />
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
    return (
      <View style={page.message} accessibilityRole="alert">
        <HalboText text={words(trouble)} textType={HalboTextType.BOOK} textStyle={page.centred} />
        <HalboButton text="Reintentar" handleButtonClick={again} />
      </View>
    );
  }
}
