import { act } from 'react';
import { Provider } from 'react-redux';
import { openStore } from '@/store/access';
import { SetDoctorToRating } from '@/store/doctors/actions';
import { show } from '@/ui/layers/testing';
import type { PendingRating } from '../../data/records';
import DoctorRatingScreen from './DoctorRatingScreen';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack() {} }) }));

const pending = (secuenciaCalificacion: number) => SetDoctorToRating({ secuenciaCalificacion } as PendingRating);

const rate = async (key?: number) => {
  let answer = (_: object) => {};
  const send = jest.fn(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const { store } = openStore({ searchDoctorsInService: { invokePutDoctorRating: send } } as never);
  if (key) store.dispatch(pending(key));
  const { press } = await show(
    <Provider store={store}>
      <DoctorRatingScreen />
    </Provider>,
  );
  await press('4 de 5', '2 de 5', 'Enviar', 'Enviar');
  return { store, send, succeed: () => act(async () => answer({ code: 200, success: true })) };
};

test('nothing is sent without a pending rating', async () => {
  expect((await rate()).send).not.toHaveBeenCalled();
});

test("a rating is sent once, and its late answer leaves the next appointment's alone", async () => {
  const { store, send, succeed } = await rate(7);
  expect(send.mock.calls).toEqual([[7, { observacion: '', puntaje: 2, canalOrigen: 'APP_QTA' }]]);
  await act(async () => store.dispatch(pending(8)));
  await succeed();
  expect(store.getState().searchDoctors.currentDoctorRating).toEqual({ secuenciaCalificacion: 8 });
});
