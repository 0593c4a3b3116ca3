import type { MapCentre } from '../../data/records';
import { markersOf, nearestPoints } from './centres';

const centres = [
  { latitud: '1', permiteReserva: 'N' },
  { latitud: '2' },
  { latitud: null },
  { latitud: '0' },
  { latitud: '5' },
  { latitud: '6' },
  { latitud: '7' },
].map((centre) => ({ nombreSucursal: 'HALBO', longitud: '-79', permiteReserva: 'S', ...centre }) as MapCentre);
const latitudes = (points: { latitude: number }[]) => points.map(({ latitude }) => latitude);

test('every centre with both coordinates has a marker, whether it takes bookings or not', () => {
  expect(latitudes(markersOf(centres))).toEqual([1, 2, 0, 5, 6, 7]);
});

test('the map fits five bookable centres, among which one without coordinates counts', () => {
  expect(latitudes(nearestPoints(centres))).toEqual([2, 0, 5, 6]);
});
