import type { Code } from './data/records';

// Cities are numbered within their province: `codigoCiudad` alone doesn't tell them apart.

export type CityCodes = Partial<Record<'codigoPais' | 'codigoProvincia' | 'codigoCiudad', Code>>;

export const cityKey = ({ codigoPais, codigoProvincia, codigoCiudad }: CityCodes) =>
  [codigoPais, codigoProvincia, codigoCiudad].join('-');

/** The cities that a record may mean: several when it doesn't give its province, or gives one that fits none of them. */
export const citiesAt = <City extends CityCodes>(cities: City[], place: CityCodes) => {
  const having = (code: keyof CityCodes, among: City[]) =>
    among.filter((one) => place[code] != null && Number(one[code]) === Number(place[code]));
  const narrowed = (code: keyof CityCodes, among: City[]) => {
    const found = having(code, among);
    return found.length ? found : among;
  };
  return narrowed('codigoProvincia', narrowed('codigoPais', having('codigoCiudad', cities)));
};

/** Appointments, orders and reservations give their place under other names. */
export const placeOf = (record: Partial<Record<'idPais' | 'idProvincia' | 'idCiudad', Code>>): CityCodes => ({
  codigoPais: record.idPais,
  codigoProvincia: record.idProvincia,
  codigoCiudad: record.idCiudad,
});
