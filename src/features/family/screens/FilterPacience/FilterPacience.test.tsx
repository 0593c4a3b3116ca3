/** @jest-environment ./backend/server/jestEnvironment.js */
import { testBackend } from '@backend/server/testing';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import * as v from 'valibot';
import { today, writeDay } from '@/core/dates';
import { HttpClient } from '@/core/http';
import { envelope, reader, text } from '@/core/schema';
import { Constant } from '@/core/settings';
import { openStore } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { selectFilteredPatient, selectPatient } from '@/store/family/selectors';
import { useSelector } from '@/store/hooks';
import { selectKYU } from '@/store/priority/selectors';
import { FlashMessages } from '@/ui/dialogs/flash';
import { show, until } from '@/ui/layers/testing';
import { HalboText } from '@/ui/text/HalboText';
import { FamilyGroupUseCase } from '../../data/useCases';
import { PatientFilterBar } from '../../parts/PatientFilterBar';
import FilterPacienceScreen from './FilterPacienceScreen';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

const backend = testBackend();
const ana = { numeroIdentificacion: '0900000001', numeroPaciente: '1001', primerNombre: 'ANA', primerApellido: 'RUIZ' };
const [luis, sara] = ['0900000019', '0900000050'];

/** Admissions are health data of the patient whom the filter has chosen. */
const read = reader(envelope(v.array(v.looseObject({ paciente: text }))));
const admissions = async (patient: string | number) =>
  read(await new HttpClient().get(`agenda/reservas/ingresos?idPaciente=${patient}`, true));
const admit = async (numeroIdentificacion: string) => {
  const asked = `codigoEspecialidad=1&fechaSeleccionada=${writeDay(today().add(1, 'day'))}`;
  const { data } = await backend.ask('GET', `agenda/medicos/horarios?${asked}`);
  const idIntervalos = data[0].intervalos[0].idIntervalo;
  const body = { numeroIdentificacion, idIntervalos, codigoEspecialidad: 1, tipoProcesoKYU: 'INGRESO' };
  const answer = await backend.ask('POST', 'agenda/reservar', body, { 'Content-Type': 'application/json' });
  expect(answer.status).toBe(200);
};

const navigation = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const List = () => (
  <>
    <PatientFilterBar screen="ListExams" />
    {useSelector(selectKYU).KYU.map(({ codigoReserva, paciente }) => (
      <HalboText key={codigoReserva} text={`Ingreso de ${paciente}`} />
    ))}
  </>
);

/** A list with its filter, opened by Ana. */
const open = async () => {
  Constant.baseNewURI = `${backend.at().address}/digitales/v1`;
  const asked: Promise<unknown>[] = [];
  const invokeKYU = (patient: string | number) => {
    const answer = admissions(patient);
    asked.push(answer);
    return answer;
  };
  const { store } = openStore({ familyGroupService: new FamilyGroupUseCase(), KYUInService: { invokeKYU } } as never);
  store.dispatch(signInSuccess({ ...ana, codigoTipoIdentificacion: 3 } as never));
  const { page, press } = await show(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="ListExams" component={List} />
          <Stack.Screen name="FilterPacience" component={FilterPacienceScreen} />
        </Stack.Navigator>
      </NavigationContainer>
      <FlashMessages />
    </Provider>,
  );
  const patients = () => [selectPatient(store.getState()).nombre, selectFilteredPatient(store.getState()).title];
  return { page, press, patients, asked, filter: () => selectFilteredPatient(store.getState()) };
};
test('the person chosen is the one whose list shows and for whom the app acts, until the filter is emptied', async () => {
  await admit(luis);
  const { page, press, patients, filter } = await open();
  expect(patients()).toEqual(['Ana Ruiz', 'Ana Ruiz, (Yo)']);
  expect(filter().numeroPaciente).toBe(ana.numeroPaciente);
  await press('Filtrar', 'Sara Paz', 'Luis Paz', 'Hasta la fecha', 'Mes anterior', '19 de', 'Aplicar');
  expect(navigation.getCurrentRoute()?.name).toBe('ListExams');
  expect(patients()).toEqual(['Luis Paz Ruiz', 'Luis Paz, (Hijo(a))']);
  expect(filter()).toMatchObject({ numeroIdentificacion: luis, tipoIdentificacion: 2 }); // Ana has a passport
  expect(filter().hasta).toMatch(/^19/);
  await until(() => page.textContent?.includes('Ingreso de Luis'));
  await press('Filtrar', 'Limpiar filtros');
  expect(patients()).toEqual(['Ana Ruiz Mora', 'Ana Ruiz, (Yo)']);
  expect(filter().hasta).toBe('');
  expect(page.textContent).not.toContain('Ingreso de');
});

test('a filter that is refused or left changes nothing', async () => {
  const { page, press, patients, filter, asked } = await open();
  await backend.control('answers', [{ path: 'perfil/migrupo', drop: true }]);
  await press('Filtrar', 'Reintentar', 'Luis Paz', 'Aplicar');
  const chosen = ['Luis Paz Ruiz', 'Luis Paz, (Hijo(a))'];
  await press('Filtrar', 'Sara Paz');
  await press('Desde la fecha', 'Mes anterior', '20 de', 'Hasta la fecha', 'Mes anterior', '19 de', 'Aplicar');
  expect(page.textContent).toContain('La fecha inicial no puede ser mayor a la fecha final');
  expect(patients()).toEqual(chosen);
  await act(async () => navigation.goBack());
  expect(patients()).toEqual(chosen);
  expect(asked).toHaveLength(1);

  await press('Filtrar', 'Hasta la fecha', 'Mes anterior', '19 de', 'Aplicar');
  expect(filter()).toMatchObject({ desde: '', hasta: expect.stringMatching(/^19\/\d\d\/\d{4}$/) });
});

test('an answer that comes late never shows under the name of the next patient', async () => {
  await admit(luis);
  await admit(sara);
  const { page, press, patients, asked } = await open();
  await backend.control('answers', [{ path: 'agenda/reservas/ingresos', delayMs: 500 }]);
  await press('Filtrar', 'Luis Paz', 'Aplicar', 'Filtrar', 'Sara Paz', 'Aplicar');
  await until(() => page.textContent?.includes('Ingreso de Sara'));
  await act(() => Promise.all(asked));
  expect(patients()).toEqual(['Sara Paz Gil', 'Sara Paz, (Hermano(a))']);
  expect(page.textContent).not.toContain('Ingreso de Luis');
});
