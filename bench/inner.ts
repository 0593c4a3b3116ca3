import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { DtoToUserAccountDetails } from '@/features/account/data/records';
import { setNavbar } from '@/store/home/actions';
import { runner } from '@/store/kit';
import { effects, rootReducer, type Services } from '@/store/root';

const time = (work: () => void, rounds: number) => {
  const begun = performance.now();
  for (let round = 0; round < rounds; round++) work();
  return (performance.now() - begun) / rounds;
};
/** Takes turns, so that whatever else the machine does slows down both. */
const over = (one: () => void, other: () => void, rounds: number) => {
  time(one, rounds);
  time(other, rounds);
  const ratios = Array.from({ length: 15 }, () => time(one, rounds) / time(other, rounds));
  return ratios.sort((a, b) => a - b)[7]!;
};

export const dispatching = () => {
  const store = (some: typeof effects) => createStore(rootReducer, applyMiddleware(runner(some, {} as Services)));
  const [all, one] = [store(effects), store(() => effects().slice(0, 1))];
  const action = setNavbar('Meeting');
  return over(
    () => all.dispatch(action),
    () => one.dispatch(action),
    5000,
  );
};

export const query = () => {
  const account = { nombre: 'Ana Ruiz Mora', numeroIdentificacion: '0900000001', mail: 'ana@correo.ec', codigoPais: 1 };
  const texts = Array.from({ length: 500 }, () =>
    JSON.stringify({ code: 200, success: true, message: '', data: account }),
  );
  const bodies = texts.map((text) => JSON.parse(text));
  return over(
    () => bodies.map(DtoToUserAccountDetails),
    () => texts.map((text) => JSON.parse(text)),
    20,
  );
};
