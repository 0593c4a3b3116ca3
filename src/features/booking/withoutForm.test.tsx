/** @jest-environment ./backend/server/jestEnvironment.js */
import { testBackend } from '@backend/server/testing';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Provider } from 'react-redux';
import { Constant } from '@/core/settings';
import { openStore, reduxState } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { SchedulingSetOnline, SetAfterScreenInsurer } from '@/store/booking/actions';
import { show } from '@/ui/layers/testing';
import { CentersUseCase, ChooseSpecialityUseCase, ReserveUseCase } from './data/useCases';
import ChooseSpecialityScreen from './screens/ChooseSpeciality/ChooseSpecialityScreen';
import InsurerInformationScreen from './screens/InsurerInformation/InsurerInformationScreen';
import ReserveScreen from './screens/Reserve/ReserveScreen';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

const backend = testBackend();
const navigation = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const next = ['ChooseDoctor', 'KYU', 'AppointmentData', 'LoadingScreen'];
const Next = () => null;

const open = (screen: string) => {
  return show(
    <Provider store={reduxState.store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator initialRouteName={screen}>
          <Stack.Screen name="ChooseSpeciality" component={ChooseSpecialityScreen} />
          <Stack.Screen name="Reserve" component={ReserveScreen} />
          <Stack.Screen name="InsurerInformation" component={InsurerInformationScreen} />
          {next.map((name) => (
            <Stack.Screen key={name} name={name} component={Next} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
};
const route = () => navigation.getCurrentRoute()?.name;

beforeEach(() => {
  Constant.baseNewURI = `${backend.at().address}/digitales/v1`;
  openStore({
    chooseSpecialityService: new ChooseSpecialityUseCase(),
    reserveService: new ReserveUseCase(),
    centersService: new CentersUseCase(),
  } as never);
  reduxState.dispatch(signInSuccess({ numeroIdentificacion: '0900000001', codigoCiudad: 901 } as never));
});

test('the doctors are those of the specialty and the centre that were chosen one after the other', async () => {
  await backend.control('answers', [{ path: 'agenda/centrosmedicos', status: 500 }]);
  const { press } = await open('ChooseSpeciality');
  await press(
    'Cardiología',
    'Reintentar',
    'Seleccione una ciudad: Guayaquil',
    'Quito',
    'Ver Médicos: Halbo La Pradera',
  );
  expect(route()).toBe('ChooseDoctor');
  expect(reduxState.getState().scheduling).toMatchObject({
    online: 'N',
    currentSpecialtyList: { codigoEspecialidad: 1, modalidadPrestacionAgenda: { presencial: expect.any(Object) } },
    currentMedicalCenter: { nombreSucursal: 'HALBO LA PRADERA' },
  });
});

test("cities with one code each show their own centres, the user's first", async () => {
  const renumbered = async (path: string) => {
    const { data } = await backend.ask('GET', path);
    const body = { code: 200, success: true, data: data.map((one: object) => ({ ...one, codigoCiudad: 1 })) };
    return { path, body };
  };
  await backend.control('answers', await Promise.all(['agenda/ciudades', 'agenda/centrosmedicos'].map(renumbered)));
  reduxState.dispatch(signInSuccess({ codigoPais: 1, codigoProvincia: 17, codigoCiudad: 1 } as never));
  const { press, page } = await open('Reserve');
  await press('Seleccione una ciudad: Quito', 'Guayaquil');
  expect(page.textContent).toContain('Halbo Malecón');
  expect(page.textContent).not.toContain('Halbo La Pradera');
  await press('Reservar: Halbo Urgencias Centro');
  expect(route()).toBe('KYU');
});

test.each([
  ['the assistant', SetAfterScreenInsurer('LOADING_INTELLIGENT'), 'LoadingScreen'],
  ['a virtual order', SchedulingSetOnline('S'), 'ChooseDoctor'],
  ['anywhere else', SchedulingSetOnline('N'), 'AppointmentData'],
])('the answer to the insurer leads on whoever comes from %s', async (_, from, to) => {
  reduxState.dispatch(from);
  const { press } = await open('InsurerInformation');
  await press('Si');
  expect(route()).toBe(to);
  expect(reduxState.getState().scheduling.controlEmbarazo).toBe('S');
});
