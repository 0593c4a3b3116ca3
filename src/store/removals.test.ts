import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { Answer } from '@/core/answer';
import { DiscardFavoriteDoctor, favoritesDoctorsSuccess } from './doctors/actions';
import { type Action, runner } from './kit';
import { KYUDelete, KYUSuccess } from './priority/actions';
import { effects, rootReducer } from './root';

const user = { identificacion: '0900000001' };
const doctors = ['14', '15', '16'].map((secuencia) => ({ secuencia })) as never[];
const admissions = [1234, 1235].map((codigoReserva) => ({ codigoReserva })) as never[];

const refused = { code: 400, success: false, message: 'No se puede', data: null };
const accepted = (data: unknown = null) => ({ code: 200, success: true, message: 'Eliminado', data });

/** A store whose servers give these answers to whatever is to be removed. */
const opened = (answer: (code: string) => Promise<Answer>) => {
  const services = {
    favoritesDoctorsInService: { invokeDiscardFavoriteDoctor: answer },
    KYUInService: { invokeKYUDelete: answer },
  } as never;
  const store = createStore(rootReducer, applyMiddleware(runner(effects, services) as never));
  const dispatch = store.dispatch as (action: Action) => unknown;
  dispatch(favoritesDoctorsSuccess(doctors));
  dispatch(KYUSuccess(admissions));
  const lists = () => {
    const { favoritesDoctors, kyu } = store.getState();
    return [favoritesDoctors.favoritesDoctorsList, kyu.KYU];
  };
  return { dispatch, lists, state: store.getState };
};

test('only what the servers have removed leaves its list', async () => {
  const { dispatch, lists, state } = opened(async () => refused);
  await dispatch(DiscardFavoriteDoctor('15', user));
  await dispatch(KYUDelete('1234'));
  expect(lists()).toEqual([doctors, admissions]);
  expect([state().favoritesDoctors, state().kyu]).toMatchObject([{ error: 'No se puede' }, { error: 'No se puede' }]);
});

test('two removals at once take away what each was asked for, whichever ends first', async () => {
  const wait: Record<string, number> = { 14: 10, 15: 0 };
  const { dispatch, lists, state } = opened(async (code) => {
    await new Promise((done) => setTimeout(done, wait[code]));
    return accepted();
  });
  await Promise.all([dispatch(DiscardFavoriteDoctor('14', user)), dispatch(DiscardFavoriteDoctor('15', user))]);
  await dispatch(KYUDelete('1234'));
  expect(lists()).toEqual([[doctors[2]], [admissions[1]]]);
  expect(state().favoritesDoctors.deleteSuccessMessage).toBe('Eliminado');
});

test('a removal that finds no list leaves an empty one', async () => {
  const { dispatch, lists } = opened(async () => accepted());
  dispatch(favoritesDoctorsSuccess(null));
  await dispatch(DiscardFavoriteDoctor('15', user));
  expect(lists()[0]).toEqual([]);
});
