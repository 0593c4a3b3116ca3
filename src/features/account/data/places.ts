import type * as v from 'valibot';
import { get } from '@/core/endpoint';
import { flag, lenientReader, list, neededNumber, neededText, object } from '@/core/schema';

// The places that a new user chooses from. One that can't be read must not keep him from registering.

const CountrySchema = object({ codigoPais: neededNumber, nombrePais: neededText, esDefault: flag });
const ProvinceSchema = object({ codigoProvincia: neededNumber, nombreProvincia: neededText });
const CitySchema = object({ codigoCiudad: neededNumber, nombreCiudad: neededText });
export type Country = v.InferOutput<typeof CountrySchema>;
export type Province = v.InferOutput<typeof ProvinceSchema>;
export type City = v.InferOutput<typeof CitySchema>;

export const getCountry = get('seguridad/paises', '', lenientReader(list(CountrySchema)));
export const getProvince = get('seguridad/provincias', 'codigoPais', lenientReader(list(ProvinceSchema)));
export const getCity = get('seguridad/ciudades', 'codigoPais codigoProvincia', lenientReader(list(CitySchema)));
