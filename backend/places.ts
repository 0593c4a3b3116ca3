const ecuador = 1;
export const countries = [
  { codigoPais: 2, nombrePais: 'Colombia', nacionalidad: 'Colombiana', esDefault: false, codigoISO: 'CO' },
  { codigoPais: ecuador, nombrePais: 'Ecuador', nacionalidad: 'Ecuatoriana', esDefault: true, codigoISO: 'EC' },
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
  codigoPais: ecuador,
  codigoProvincia: i + 1,
  codigoRegion,
  nombreProvincia,
}));
export const cities = provinces.flatMap((province, i) =>
  regions[i]!.slice(2).map((nombreCiudad, j) => ({
    ...province,
    codigoCiudad: province.codigoProvincia * 100 + j + 1,
    nombreCiudad: nombreCiudad as string,
  })),
);
