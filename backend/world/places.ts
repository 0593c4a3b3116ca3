const ecuador = { codigoPais: 1, nombrePais: 'Ecuador' };
export const countries = [
  { codigoPais: 2, nombrePais: 'Colombia', nacionalidad: 'Colombiana', esDefault: false, codigoISO: 'CO' },
  { ...ecuador, nacionalidad: 'Ecuatoriana', esDefault: true, codigoISO: 'EC' },
  { codigoPais: 3, nombrePais: 'España', nacionalidad: 'Española', esDefault: false, codigoISO: 'ES' },
];

// In the order of the country's own province codes. The network knows provinces and cities of Ecuador only.
const [coast, highlands, amazon, islands] = [1, 2, 3, 4];
const regions: [name: string, region: number, ...cities: string[]][] = [
  ['Azuay', highlands, 'Cuenca', 'Gualaceo', 'Paute'],
  ['Bolívar', highlands, 'Guaranda', 'San Miguel'],
  ['Cañar', highlands, 'Azogues', 'La Troncal'],
  ['Carchi', highlands, 'Tulcán'],
  ['Cotopaxi', highlands, 'Latacunga', 'La Maná'],
  ['Chimborazo', highlands, 'Riobamba', 'Alausí'],
  ['El Oro', coast, 'Machala', 'Pasaje', 'Santa Rosa'],
  ['Esmeraldas', coast, 'Esmeraldas', 'Atacames', 'Quinindé'],
  ['Guayas', coast, 'Guayaquil', 'Samborondón', 'Durán', 'Daule', 'Milagro'],
  ['Imbabura', highlands, 'Ibarra', 'Otavalo'],
  ['Loja', highlands, 'Loja', 'Catamayo'],
  ['Los Ríos', coast, 'Babahoyo', 'Quevedo'],
  ['Manabí', coast, 'Portoviejo', 'Manta', 'Chone'],
  ['Morona Santiago', amazon, 'Macas'],
  ['Napo', amazon, 'Tena'],
  ['Pastaza', amazon, 'Puyo'],
  ['Pichincha', highlands, 'Quito', 'Sangolquí', 'Cayambe'],
  ['Tungurahua', highlands, 'Ambato', 'Baños de Agua Santa'],
  ['Zamora Chinchipe', amazon, 'Zamora'],
  ['Galápagos', islands, 'Puerto Ayora', 'Puerto Baquerizo Moreno'],
  ['Sucumbíos', amazon, 'Nueva Loja'],
  ['Orellana', amazon, 'Francisco de Orellana'],
  ['Santo Domingo de los Tsáchilas', coast, 'Santo Domingo'],
  ['Santa Elena', coast, 'Santa Elena', 'Salinas', 'La Libertad'],
];

export const provinces = regions.map(([nombreProvincia, codigoRegion], i) => ({
  ...ecuador,
  codigoProvincia: i + 1,
  codigoRegion,
  nombreProvincia,
}));
export const cities = provinces.flatMap((province, i) =>
  regions[i]!.slice(2).map((name, j) => ({
    ...province,
    codigoCiudad: province.codigoProvincia * 100 + j + 1,
    nombreCiudad: String(name),
  })),
);
export const cityNamed = (name: string) => cities.find((one) => one.nombreCiudad === name)!;

const centre = (
  codigoSucursal: number,
  name: string,
  city: string,
  direccion: string,
  latitud: number,
  longitud: number,
) => ({
  codigoSucursal,
  nombreSucursal: `HALBO ${name}`,
  city: cityNamed(city),
  direccion,
  latitud,
  longitud,
  /** Priority attention: for who needs a doctor now. */
  urgent: name.startsWith('URGENCIAS'),
});

export const centres = [
  centre(1, 'MALECÓN', 'Guayaquil', 'Malecón 1204 y Aguirre', -2.1926, -79.8803),
  centre(2, 'LOS CEIBOS', 'Guayaquil', 'Av. del Bombero km 6', -2.1698, -79.9402),
  centre(3, 'URGENCIAS CENTRO', 'Guayaquil', 'Boyacá 820 y Luque', -2.1913, -79.8851),
  centre(4, 'ENTRE RÍOS', 'Samborondón', 'Av. Samborondón km 1,5', -2.1437, -79.8656),
  centre(5, 'LA PRADERA', 'Quito', 'Av. de la República 500', -0.1932, -78.4828),
  centre(6, 'EL VERGEL', 'Cuenca', 'Av. Solano 210', -2.9085, -79.0088),
];
export type Centre = (typeof centres)[number];
