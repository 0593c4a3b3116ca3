import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapView } from '@/platform/map';
import { MAPS_DEFAULT_REGION } from '@/ui/maps/regions';

const { latitude, longitude } = MAPS_DEFAULT_REGION;
const region = (span: number, north = 0, east = 0) => ({
  latitude: latitude + north,
  longitude: longitude + east,
  latitudeDelta: span,
  longitudeDelta: span,
});

test('the map tells a zoom from a move, and keeps its own changes to itself', () => {
  const onMoved = jest.fn();
  render(<MapView initialRegion={MAPS_DEFAULT_REGION} onMoved={onMoved} />);
  const rests = (at: object, isGesture: boolean) => fireEvent(screen.root, 'regionChangeComplete', at, { isGesture });

  // Android gives the middle of the visible bounds, which on the whole country is 200 m from the map's centre.
  rests(region(5.17, 0.002), false);
  expect(onMoved).not.toHaveBeenCalled();
  rests(region(0.01), true);
  rests(region(0.01, 0, 0.0002), true);
  rests(region(0.007, 2, 1), false);
  rests(region(0.02, 2, 1), true);
  expect(onMoved.mock.calls.map(([, onlyZoomed]) => onlyZoomed)).toEqual([true, false, true]);
});
