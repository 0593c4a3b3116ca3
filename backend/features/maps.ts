/*
 * Stands in for a map service: it finds coordinates for an address by looking for known street and
 * town names in it, and draws map tiles as SVG.
 */
import { json } from '../gateways/responses';
import type { Endpoints } from '../server/api';
import { tile, towns } from '../world/map';
import { centres } from '../world/places';

/**
 * NFD splits a letter from its accent and the marks are then dropped, so "Samborondón" and
 * "samborondon" compare equal.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();
/**
 * Leaves the bare street name: "Av. 9 de Octubre 100" becomes "9 de Octubre", since only a digit
 * after a space cuts.
 */
const firstWords = (address: string) => address.replace(/^Av\. (del |de la )?/, '').split(/ \d| km/)[0]!;

/** The streets of the centres come first: they are more exact than a town. */
const known = [
  ...centres.map(({ direccion, latitud, longitud }) => ({ name: firstWords(direccion), latitud, longitud })),
  { name: '9 de Octubre', latitud: -2.1895, longitud: -79.8865 },
  { name: 'Urdesa', latitud: -2.1672, longitud: -79.9095 },
  { name: 'Alborada', latitud: -2.1368, longitud: -79.9012 },
  ...towns,
];
const country = { latitud: -2.1446093, longitud: -79.8991386 };

export const maps = {
  'GET /outside/maps/api/geocode/json': (_, { query }) => {
    const address = plain(query.address ?? '');
    // The country's point answers just the bare word; in a longer address the first known name
    // contained in it wins, so the order of the list decides.
    const place = address === 'ecuador' ? country : known.find(({ name }) => address.includes(plain(name)));
    return json(
      place
        ? { status: 'OK', results: [{ geometry: { location: { lat: place.latitud, lng: place.longitud } } }] }
        : { status: 'ZERO_RESULTS', results: [] },
    );
  },
  'GET /outside/maps/tiles/:z{1?[0-9]}/:x{[0-9]+}/:y{[0-9]+}': (_, { path }) =>
    new Response(tile(Number(path.z), Number(path.x), Number(path.y)), {
      headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
    }),
} satisfies Endpoints;
