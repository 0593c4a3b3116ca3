import { Constant } from '@/core/settings';

type Degrees = string | number | null | undefined;

/** The point of a record's coordinates, which the servers often write as texts. Null unless both are numbers. */
export const toPoint = (latitud: Degrees, longitud: Degrees) => {
  const latitude = Number.parseFloat(String(latitud));
  const longitude = Number.parseFloat(String(longitud));
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : null;
};

/** The page with directions to a place, for `links.open`. Null without both coordinates: offer no button then. */
export const mapLink = (latitud: Degrees, longitud: Degrees) => {
  const point = toPoint(latitud, longitud);
  return point && `${Constant.linkGoogleMap}${point.latitude},${point.longitude}`;
};
