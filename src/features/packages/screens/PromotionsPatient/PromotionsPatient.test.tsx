/** @jest-environment ./backend/server/jestEnvironment.js */
import { testBackend } from '@backend/server/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Provider } from 'react-redux';
import { navigation } from '@/session/navigation';
import { openStore } from '@/store/access';
import { signInSuccess } from '@/store/account/actions';
import { initiateBuyPromotionDetail } from '@/store/packages/actions';
import { show, until } from '@/ui/layers/testing';
import type { PackageItem } from '../../data/records';
import PromotionsPatientScreen from './PromotionsPatientScreen';

const measures = { observe() {}, unobserve() {}, disconnect() {} };
Object.assign(globalThis, { ResizeObserver: jest.fn(() => measures) });

const backend = testBackend();
const Stack = createNativeStackNavigator();
const Payment = () => null;

const open = async (codigoPaquete: number) => {
  const { store } = openStore({} as never);
  store.dispatch(signInSuccess({ numeroIdentificacion: '0900000001', numeroPaciente: '1001' } as never));
  store.dispatch(initiateBuyPromotionDetail({ codigoPaquete } as PackageItem, false));
  const shown = await show(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="PromotionsPatient" component={PromotionsPatientScreen} />
          <Stack.Screen name="Payment" component={Payment} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { ...shown, store };
};

test('the payment opens for the tapped patient, also once the family could not be read', async () => {
  await backend.control('answers', [{ path: 'perfil/migrupo', drop: true }]);
  const { press, store } = await open(4);
  await press('Reintentar', 'Luis Paz Ruiz');
  await until(() => navigation.getCurrentRoute()?.name === 'Payment');
  expect(store.getState().payment).toMatchObject({ typeReserve: 'Pl', dataPacient: { numeroPaciente: '1019' } });
  const requests = await (await fetch(`${backend.at().address}/_control/requests`)).json();
  expect(requests.at(-1).body).toMatchObject({
    idPaciente: '1019',
    codigoConvenio: '',
    secuenciaAfiliado: 0,
    paquete: { codigoPaquete: 4 },
  });
});

test('a refused purchase is told and opens no payment', async () => {
  const { page, press } = await open(999);
  await press('Luis Paz Ruiz');
  await until(() => page.textContent?.includes('Esta promoción ya no está disponible.'));
  expect(navigation.getCurrentRoute()?.name).toBe('PromotionsPatient');
});
