/** @jest-environment node */
import { getPendingRatings } from '@/features/doctors/data/calls';
import {
  FavoritesDoctorsUseCase,
  SearchDoctorsUseCase,
  SpecialtiesDoctorsUseCase,
} from '@/features/doctors/data/useCases';
import { testBackend } from '../server/testing';

const { at } = testBackend();
const favourites = new FavoritesDoctorsUseCase();
const search = new SearchDoctorsUseCase();

const ana = { identificacion: '0900000001' };
const nutritionist = {
  codigoEspecialidad: '5',
  codigoProfesional: '106',
  nombreDoctor: 'DIEGO IVÁN ZAMBRANO LEÓN',
  nombreEspecialidad: 'NUTRICIÓN',
  secuenciaPersonal: 'DIEGO IVÁN ZAMBRANO LEÓN|5',
  imagen: null,
  codigoSucursal: '1',
  codigoEmpresa: '1',
  esOnline: 'S',
};
const held = async () => (await favourites.invokeFavoritesDoctors(ana, null)).data!;
const requests = async (): Promise<{ query: object }[]> => (await fetch(`${at().address}/_control/requests`)).json();

test('a favourite is kept once, with its specialty and modality, until it is discarded', async () => {
  await favourites.invokeAddFavoriteDoctor(nutritionist, ana);
  await favourites.invokeAddFavoriteDoctor(nutritionist, ana);
  const [, added, ...others] = await held();
  expect([added, others]).toMatchObject([
    { nombreEspecialidad: 'NUTRICIÓN', esOnline: 'S', codigoPrestacion: 2005 },
    [],
  ]);

  await favourites.invokeDiscardFavoriteDoctor(added!.secuencia!, ana);
  expect((await requests()).at(-1)?.query).toEqual({ codigoUsuario: ana.identificacion, secuenciaDoctor: '106' });
  expect(await held()).toHaveLength(1);
});

test('a doctor whose record lacks a needed field is not sent', async () => {
  await expect(favourites.invokeAddFavoriteDoctor({ ...nutritionist, esOnline: null }, ana)).rejects.toThrow();
  expect(await requests()).toEqual([]);
});

test('the filter names specialties and centres exactly as the list of doctors does', async () => {
  const pairs = ({ data }: { data: { nombreEspecialidad: string | null; nombreSucursal: string | null }[] }) =>
    new Set(data.map((one) => `${one.nombreEspecialidad}, ${one.nombreSucursal}`));
  const offered = pairs(await new SpecialtiesDoctorsUseCase().invokeSpecialtiesDoctors(ana));
  expect(offered).toEqual(pairs(await search.invokeSearchDoctors(ana)));
  expect(offered).toContain('CARDIOLOGÍA, HALBO LOS CEIBOS');
});

test('an appointment is rated once', async () => {
  const pending = async () =>
    (await getPendingRatings({ numeroIdentificacion: ana.identificacion, secuenciaAtencion: 501 })).data;
  const rate = (key: number) =>
    search.invokePutDoctorRating(key, { observacion: '', puntaje: 4, canalOrigen: 'APP_QTA' });
  await expect(rate(0)).rejects.toThrow('No encontramos esta atención.');
  await rate((await pending())![0]!.secuenciaCalificacion);
  expect(await pending()).toBeNull();
  await expect(rate(501)).rejects.toThrow('Ya calificaste');
});
