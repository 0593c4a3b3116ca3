import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import { openStore } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { selectFilteredPatient, selectPatient } from '@/store/family/selectors';
import { FlashMessages } from '@/ui/dialogs/flash';
import { show } from '@/ui/layers/testing';
import { PatientFilterBar } from '../../parts/PatientFilterBar';
import FilterPacienceScreen from './FilterPacienceScreen';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

const ana = { numeroIdentificacion: '0900000001', numeroPaciente: '1001', primerNombre: 'ANA', primerApellido: 'RUIZ' };
const luis = {
  numeroIdentificacion: '0900000019',
  numeroPaciente: '1019',
  primerNombre: 'LUIS',
  primerApellido: 'PAZ',
};
const ok = <D,>(data: D) => ({ code: 200, success: true, message: 'Ok', data });

const navigation = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const List = () => <PatientFilterBar screen="ListExams" />;

/** A list with its filter, opened by Ana. */
const open = async () => {
  const invokeKYU = jest.fn(async () => ok([]));
  const invokeFamilyGroup = async () =>
    ok([
      { ...ana, parentesco: 'Yo' },
      { ...luis, parentesco: 'HIJO(A)' },
    ]);
  const { store } = openStore({ familyGroupService: { invokeFamilyGroup }, KYUInService: { invokeKYU } } as never);
  store.dispatch(signInSuccess({ ...ana, codigoTipoIdentificacion: 2 } as never));
  const { page } = await show(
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
  const press = async (...names: string[]) => {
    for (const name of names) {
      const all = [...page.querySelectorAll<HTMLElement>('[role=button], [role=radio]')];
      const one = all.findLast((one) => (one.getAttribute('aria-label') ?? one.textContent)?.startsWith(name));
      await act(async () => one!.click());
    }
  };
  const patients = () => [selectPatient(store.getState()).nombre, selectFilteredPatient(store.getState()).title];
  return { page, press, patients, invokeKYU, filter: () => selectFilteredPatient(store.getState()) };
};

test('the person chosen is the one whose list shows and for whom the app acts, until the filter is emptied', async () => {
  const { press, patients, invokeKYU } = await open();
  expect(patients()).toEqual(['Ana Ruiz', 'Ana Ruiz, (Yo)']);
  await press('Filtrar', 'Luis Paz', 'Aplicar');
  expect(navigation.getCurrentRoute()?.name).toBe('ListExams');
  expect(patients()).toEqual(['Luis Paz', 'Luis Paz, (Hijo(a))']);
  await press('Filtrar', 'Limpiar filtros');
  expect(patients()).toEqual(['Ana Ruiz', 'Ana Ruiz, (Yo)']);
  expect(invokeKYU.mock.calls).toEqual([['1019'], ['1001']]);
});

test('a filter that is refused or left changes nothing', async () => {
  const { page, press, patients, filter, invokeKYU } = await open();
  await press('Filtrar', 'Luis Paz');
  await press('Desde la fecha', 'Mes anterior', '20 de', 'Hasta la fecha', 'Mes anterior', '19 de', 'Aplicar');
  expect(page.textContent).toContain('La fecha inicial no puede ser mayor a la fecha final');
  expect(patients()).toEqual(['Ana Ruiz', 'Ana Ruiz, (Yo)']);
  await act(async () => navigation.goBack());
  expect(patients()).toEqual(['Ana Ruiz', 'Ana Ruiz, (Yo)']);
  expect(invokeKYU).not.toHaveBeenCalled();

  await press('Filtrar', 'Hasta la fecha', 'Mes anterior', '19 de', 'Aplicar');
  expect(filter()).toMatchObject({ desde: '', hasta: expect.stringMatching(/^19\/\d\d\/\d{4}$/) });
});
