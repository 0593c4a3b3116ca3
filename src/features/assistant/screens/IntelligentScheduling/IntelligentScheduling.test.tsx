/** @jest-environment ./backend/server/jestEnvironment.js */
import { testBackend } from '@backend/server/testing';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { Provider } from 'react-redux';
import { Constant } from '@/core/settings';
import { services } from '@/features/booking/data/useCases';
import { openStore, reduxState } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { show } from '@/ui/layers/testing';
import { IntelligentSchedulingUseCase } from '../../data/useCases';
import IntelligentSchedulingScreen from './IntelligentSchedulingScreen';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

const backend = testBackend();
const navigation = createNavigationContainerRef();
const Stack = createNativeStackNavigator();
const Next = () => null;

test('what follows is for the patient chosen last, with his own agreement', async () => {
  Constant.baseNewURI = `${backend.at().address}/digitales/v1`;
  openStore({
    intelligentSchedulingInService: new IntelligentSchedulingUseCase(),
    comercialInService: services.comercialInService(),
  } as never);
  reduxState.dispatch(signInSuccess({ numeroIdentificacion: '0900000001' } as never));
  await backend.control('answers', [{ path: 'comercial/paciente/convenios', status: 500 }]);
  const { page, press } = await show(
    <Provider store={reduxState.store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="IntelligentScheduling" component={IntelligentSchedulingScreen} />
          <Stack.Screen name="IntelligentSpecialty" component={Next} />
          <Stack.Screen name="AppointmentData" component={Next} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const route = () => navigation.getCurrentRoute()?.name;
  const back = () => act(async () => navigation.goBack());

  // Whose agreements can't be read is no private patient.
  await press('Sara Paz', 'Aceptar', 'Sara Paz', 'Cancelar');
  expect(page.textContent).not.toContain('Convenios:');
  await press('Sara Paz', 'Seguro Andino');
  expect(route()).toBe('AppointmentData');
  expect(reduxState.getState().scheduling.source).toMatchObject({
    patient: { numeroIdentificacion: '0900000050' },
    codigoConvenio: '22',
  });

  // The patients stay when they can't be read again.
  await backend.control('answers', [{ path: 'perfil/migrupo', status: 500 }]);
  await back();
  await press('Ana Ruiz', 'Seguro Pacífico');
  await back();
  await press('Luis Paz', 'Plan Familiar');
  expect(route()).toBe('IntelligentSpecialty');
  expect(reduxState.getState().intelligentScheduling).toMatchObject({
    currentRelative: { numeroIdentificacion: '0900000019' },
    currentConvention: { codigoConvenio: '15' },
  });

  // Whom his insurer refuses may come back and go on as a private patient.
  await back();
  await press('Luis Paz', 'Ninguno');
  expect(reduxState.getState().intelligentScheduling.currentConvention).toMatchObject({ nombreConvenio: 'NINGUNO' });
});
