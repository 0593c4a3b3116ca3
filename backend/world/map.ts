// A rough map of Ecuador: coast, river and towns lie where they should; the streets are made up.

type Place = [latitude: number, longitude: number];

/**
 * The text gives latitude before longitude, with a single space between pairs; a doubled space
 * would add a place without a longitude.
 */
const pairs = (text: string) => text.split(' ').map((pair) => pair.split(',').map(Number) as Place);

/**
 * An outline that `tile` closes into an area. Its last places run out to longitude -130, so that
 * the open ocean is filled along with the shore.
 */
const sea = pairs(
  '12,-78 4,-77.4 2.6,-78.3 1.4,-78.9 1,-79.65 0.8,-80.1 0.1,-80.05 -0.35,-80.5 -0.93,-80.55 -0.92,-80.76 -1.05,-80.91 -1.5,-80.8 -2,-80.75 -2.19,-81.01 -2.4,-80.7 -2.72,-80.25 -2.55,-80.05 -2.4,-79.95 -2.5,-79.85 -2.7,-79.75 -3.2,-79.97 -3.45,-80.3 -4.3,-81.3 -6,-81.1 -8,-79.1 -14,-76.2 -30,-72 -30,-130 12,-130',
);
/**
 * The three courses share the place -2.172,-79.862; if it moves in one of them, the water no
 * longer joins.
 */
const rivers = [
  '-2.6,-79.87 -2.35,-79.85 -2.27,-79.868 -2.22,-79.872 -2.19,-79.868 -2.172,-79.862',
  '-2.172,-79.862 -2.16,-79.876 -2.13,-79.879 -2.08,-79.89 -1.87,-79.99',
  '-2.172,-79.862 -2.15,-79.851 -2.1,-79.84 -1.96,-79.71 -1.81,-79.53',
].map(pairs);
const roads = [
  '-2.17,-79.92 -1.8,-79.53 -1.03,-79.46 -0.25,-79.17 -0.18,-78.48',
  '0.35,-78.12 -0.18,-78.48 -1.25,-78.62 -1.67,-78.65 -2.9,-79 -3.99,-79.2',
  '-2.22,-80.9 -2.17,-79.92 -2.6,-79.6 -2.9,-79',
  '-0.96,-80.71 -1.05,-80.45 -1.6,-80.4 -2.17,-79.92',
].map(pairs);

/** `radius` is that of the built-up area, in degrees; `from` is the first zoom that names the town. */
const town = (name: string, latitud: number, longitud: number, radius: number, from: number) => ({
  name,
  latitud,
  longitud,
  radius,
  from,
});
export const towns = [
  town('Guayaquil', -2.17, -79.92, 0.11, 5),
  town('Samborondón', -2.11, -79.865, 0.04, 11),
  town('Durán', -2.17, -79.83, 0.04, 11),
  town('Quito', -0.18, -78.48, 0.12, 5),
  town('Cuenca', -2.9, -79, 0.06, 6),
  town('Manta', -0.97, -80.71, 0.04, 6),
  town('Ambato', -1.25, -78.62, 0.04, 6),
  town('Loja', -3.99, -79.2, 0.04, 7),
  town('Machala', -3.26, -79.94, 0.04, 7),
];

const size = 256;
const streetNames = ['Los Ceibos', 'Las Palmas', 'El Mirador', 'Los Almendros', 'La Ría', 'Las Acacias', 'El Manglar'];
/**
 * Looks random but depends on its arguments alone, from 0 to just under 1. Tiles are drawn
 * separately, so a street meets itself at their border only because both compute the same value.
 */
const noise = (a: number, b = 0) => Math.abs(Math.sin(a * 127.1 + b * 311.7) * 43758.5453) % 1;

/** One tile of the usual web-mercator grid, as SVG. */
export const tile = (zoom: number, column: number, row: number) => {
  // The width of the whole world in pixels: 524,288 at zoom 11, where a degree of longitude takes
  // about 1,456.
  const scale = size * 2 ** zoom;
  const degree = scale / 360;
  // Gives pixels from the tile's upper left corner. Places outside the tile come out negative or
  // above 256, and the SVG cuts them off.
  const project = ([latitude, longitude]: Place) => [
    (longitude + 180) * degree - column * size,
    (0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI)) * scale - row * size,
  ];
  const path = (places: Place[]) => `M${places.map(project).join('L')}`;
  const line = (d: string, colour: string, width: number) =>
    `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"/>`;
  const label = (x: number, y: number, text: string, height: number) =>
    `<text x="${x}" y="${y}" font-size="${height}" font-family="sans-serif" text-anchor="middle" fill="#566274" stroke="#FFF" stroke-width="3" paint-order="stroke">${text}</text>`;
  const located = towns.map((one) => {
    const [x = 0, y = 0] = project([one.latitud, one.longitud]);
    return { ...one, x, y, r: Math.max(3, one.radius * degree) };
  });

  const streets: string[] = [];
  const names: string[] = [];
  if (zoom >= 11) {
    // From zoom 14 neighbouring streets are about 14 pixels apart or more. At zoom 11 a block is
    // under 2 pixels, so up to 13 only the wider streets, whose index divides by 8, are drawn.
    const step = zoom >= 14 ? 1 : 8;
    const block = 0.0012 * degree;
    // Indexes count from the edge of the world, not of the tile. Starting two steps early and
    // adding five brings in streets and blocks that reach in from outside.
    const indexes = (tiles: number) => {
      const first = (Math.floor((tiles * size) / block / step) - 2) * step;
      return Array.from({ length: Math.ceil(size / block / step) + 5 }, (_, i) => first + i * step);
    };
    // The shift stays below 0.4 of a block, so streets keep their order and neighbours are more
    // than 0.6 of a block apart.
    const at = (index: number, tiles: number) => (index + 0.4 * noise(index)) * block - tiles * size;
    const width = (index: number) => (index % 8 ? block / 10 : Math.max(1.5, block / 5));
    const colour = (index: number) => (index % 8 ? '#FFF' : '#FFF3CF');
    for (const i of indexes(column))
      for (const j of indexes(row)) {
        const [x, y] = [at(i, column), at(j, row)];
        if (step === 1 && noise(i, j) < 0.07)
          streets.unshift(`<path d="M${x} ${y}H${at(i + 1, column)}V${at(j + 1, row)}H${x}Z" fill="#CDEBD3"/>`);
        // The name follows from the index `j`, so a street keeps it along its length and across
        // tiles.
        if (zoom >= 16 && (i + j * 2) % 5 === 0) names.push(label(x, y + 4, streetNames[j % streetNames.length]!, 11));
      }
    for (const i of indexes(column)) streets.push(line(`M${at(i, column)} 0v${size}`, colour(i), width(i)));
    for (const j of indexes(row)) streets.push(line(`M0 ${at(j, row)}h${size}`, colour(j), width(j)));
  }

  const builtUp = located.map(({ x, y, r }) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('');
  // Later elements cover earlier ones: the sea hides streets that run into it, and town names come
  // last to stay readable.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">`,
    `<rect width="${size}" height="${size}" fill="#E4F1E1"/>`,
    `<clipPath id="towns">${builtUp}</clipPath><g fill="#E9ECF0">${builtUp}</g>`,
    `<g clip-path="url(#towns)">${streets.join('')}${names.join('')}</g>`,
    `<path d="${path(sea)}Z" fill="#B5DCF5"/>`,
    ...rivers.map((river) => line(path(river), '#B5DCF5', Math.max(1, 0.009 * degree))),
    ...roads.map((road) => line(path(road), '#F8D98A', Math.max(1.5, 0.0003 * degree))),
    ...located.filter(({ from }) => zoom >= from && zoom < 14).map(({ x, y, name }) => label(x, y + 16, name, 13)),
    '</svg>',
  ].join('');
};
