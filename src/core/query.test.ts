import { query } from './query';

test('a query keeps its order, writes missing values empty and escapes what would change it', () => {
  expect(
    query({ tipoFlujo: 'agenda/demanda', codigoReserva: '101,102', codigoRastreo: null, nombre: 'Ana & Luis #1' }),
  ).toBe('tipoFlujo=agenda/demanda&codigoReserva=101,102&codigoRastreo=&nombre=Ana%20%26%20Luis%20%231');
});
