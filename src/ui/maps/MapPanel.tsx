import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { noConnection } from '@/core/answer';
import type { MapProps } from '@/platform/map';
import { IconButton } from '@/ui/buttons/CardButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { Colors } from '@/ui/theme/colors';
import { gap, sharedStyles } from '@/ui/theme/styles';
import { MAPS_DEFAULT_REGION } from './regions';

type Props = Omit<MapProps, 'initialRegion'> & {
  /** Floats over the upper edge: a search bar, a button. */
  control?: ReactNode;
  /** Marks the centre with a pin, under which the map moves. */
  centrePin?: boolean;
  /** Offers the button that leads to where the phone is. */
  onLocate?: () => void;
  style?: StyleProp<ViewStyle>;
};

const pinSize = 40;

// In the browser the map weighs more than the rest of its screen, which can be used before it.
const loadMap = () => import('@/platform/map');

/** A map that opens on the whole country. */
export function MapPanel({ control, centrePin, onLocate, style, ...map }: Props) {
  const [code, setCode] = useState<Awaited<ReturnType<typeof loadMap>> | 'loading' | 'failed'>('loading');
  useEffect(() => {
    if (code === 'loading') loadMap().then(setCode, () => setCode('failed'));
  }, [code]);

  if (typeof code === 'string') {
    return (
      <View style={[styles.panel, styles.waiting, style]}>
        <LoadingState
          loading={code === 'loading'}
          error={code === 'failed' ? noConnection : null}
          retry={() => setCode('loading')}
        />
      </View>
    );
  }
  return (
    <View style={[styles.panel, style]}>
      <code.MapView initialRegion={MAPS_DEFAULT_REGION} {...map} />
      {centrePin && (
        <View style={styles.pin}>
          <Drawing name="PinHalbo" width={pinSize} height={pinSize} color={Colors.HalboCeleste} />
        </View>
      )}
      <View style={styles.control}>{control}</View>
      {onLocate && (
        <View style={[sharedStyles.shadow, styles.locate]}>
          <IconButton icon="Locate" label="Ir a mi ubicación" onPress={onLocate} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', backgroundColor: Colors.HalboGrey2 },
  waiting: { justifyContent: 'center' },
  // Its tip is the centre.
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    marginTop: -pinSize + 3,
    marginLeft: -pinSize / 2,
    pointerEvents: 'none',
  },
  control: { position: 'absolute', top: gap, right: gap, left: gap, alignItems: 'center', pointerEvents: 'box-none' },
  locate: { position: 'absolute', right: gap, bottom: gap, borderRadius: 24 },
});
