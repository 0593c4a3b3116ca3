import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type Answer, noConnection, RequestError, somethingWrong } from '@/core/answer';
import {
  type Action,
  act,
  data,
  type Effect,
  effect,
  type Failure,
  failure,
  is,
  logoutType,
  merge,
  reducer,
  reset,
  runner,
  types,
} from './kit';
import { notLoading } from './shapes';

const A = types('exams', {
  Exams: is<{ patient: string }>(),
  ExamsSuccess: is<string[] | null>(),
  ExamsError: is<Failure>(),
  KYUExams: is<null>(),
  Note: is<string>(),
  Count: is<number>(),
  Clear: is<null>(),
  Take: is<{ note: string }>(),
  Move: is<null>('rivuzur/elsewhere/MOVE'),
});
const initial = { ...notLoading, list: null as string[] | null, note: '', count: 0 };
const exams = reducer(
  initial,
  A,
  { Note: 'note', Clear: reset, Take: merge, Move: { count: 9 }, Count: (now, more) => ({ count: now.count + more }) },
  { Exams: { data: 'list', fresh: true } },
);
const found = act(A.ExamsSuccess, ['sangre']);

test('what does not fit is refused where it is written', () => {
  // by the compiler, which also complains when one of these mistakes is none any more
  const mistakes = () => [
    // @ts-expect-error a field that can't take the payload
    reducer(initial, A, { Note: 'count' }),
    // @ts-expect-error a misspelt field
    reducer(initial, A, { Clear: { cuont: 1 } }),
    // @ts-expect-error a misspelt field beside a right one
    reducer(initial, A, { Note: (_, note) => ({ note, cuont: 1 }) }),
    // @ts-expect-error a type that the table lacks
    reducer(initial, A, { Notes: 'note' }),
    // @ts-expect-error a payload of another kind
    act(A.Note, 3),
  ];
  expect(mistakes).not.toThrow();
});

describe('a slice', () => {
  test('has types named after their keys, unless they are named otherwise', () => {
    expect(A).toMatchObject({ KYUExams: 'rivuzur/exams/KYU_EXAMS', Move: 'rivuzur/elsewhere/MOVE' });
  });

  test.each<[string, Action[], object]>([
    ['puts a payload into its field', [act(A.Note, 'ayuno')], { note: 'ayuno' }],
    ['takes over the fields of a payload', [act(A.Take, { note: 'ayuno' })], { note: 'ayuno' }],
    ['sets constants', [act(A.Move, null)], { count: 9 }],
    ['changes by a function', [act(A.Count, 2), act(A.Count, 3)], { count: 5 }],
    ['waits', [act(A.Exams, { patient: 'Ana' })], { status: 'pending', loading: true }],
    ['keeps an answer', [found], { status: 'success', list: ['sangre'] }],
    ['forgets it with a new request', [found, act(A.Exams, { patient: 'Luis' })], { status: 'pending', loading: true }],
    ['forgets it with a failure', [found, act(A.ExamsError, { error: 'No' })], { status: 'error', error: 'No' }],
    ['has no words for a silent failure', [act(A.ExamsError, {} as Failure)], { status: 'error' }],
  ])('%s', (_, actions, changed) => {
    expect(actions.reduce(exams, undefined)).toEqual({ ...initial, ...changed });
  });

  test('is the very same record for types that are not its own, and begins anew on its reset', () => {
    const state = exams(undefined, found);
    expect(exams(state, { type: 'rivuzur/EXAMS/NOTE', payload: 'ayuno' })).toBe(state);
    expect(exams(state, act(A.Clear, null))).toBe(initial);
  });
});

test('data stay while the same subject is read again, and go when another one is asked for', () => {
  const slice = reducer(initial, A, {}, { Exams: { data: 'list', bySubject: 'list' } });
  const anas = [act(A.Exams, { patient: 'Ana' }), found].reduce(slice, initial);
  expect(slice(anas, act(A.Exams, { patient: 'Ana' })).list).toEqual(['sangre']);
  expect(slice(anas, act(A.Exams, { patient: 'Luis' })).list).toBeNull();
});

const ok = (list: string[]): Answer<string[]> => ({ code: 200, success: true, message: 'Ok', data: list });
const refusal = { code: 400, success: false, message: 'No tienes permiso', data: null } as unknown as Answer<string[]>;
const notice = (showModal: boolean, isVersionUpdate: boolean) =>
  ({ type: 'notice', payload: { showModal, isVersionUpdate } }) as Action;

type Call = (asked: { patient: string }, services: any, state: any) => Promise<Answer<string[]>>;
const asking = (call: Call, options: Effect['options'] = {}) =>
  effect(
    A.Exams,
    call,
    data((list) => act(A.ExamsSuccess, list)),
    failure(A.ExamsError),
    options,
  );
const open = (...effects: Effect[]) => createStore(exams, applyMiddleware(runner(() => effects, {} as never)));
const ask = (patient: string) => act(A.Exams, { patient });

/** A server that answers when it is told to. */
const slowly = () => {
  const answers: Record<string, (answer: Answer<string[]>) => void> = {};
  const call: Call = ({ patient }) => new Promise((answer) => (answers[patient] = answer));
  return { answers, call };
};

describe('an effect', () => {
  test.each<[string, Call, string]>([
    ['a refusal, in the words of the server', async () => refusal, 'No tienes permiso'],
    ['a refusal without words', async () => ({ ...refusal, message: '' }), somethingWrong],
    ['no connection', () => Promise.reject(new RequestError(noConnection)), noConnection],
    [
      'a refusal that came as an error',
      () => Promise.reject(new RequestError('ERROR: No tienes permiso', refusal)),
      'No tienes permiso',
    ],
    ['an answer that cannot be read', () => Promise.reject(new RequestError(somethingWrong)), somethingWrong],
    ['an exception, whose text stays inside', () => Promise.reject(new Error('x is undefined')), somethingWrong],
    [
      'a throw before the call',
      () => {
        throw new Error('x is undefined');
      },
      somethingWrong,
    ],
    [
      'a wish for a newer app that nobody shows',
      async () => ({ ...ok([]), code: 205, message: 'Actualiza' }),
      'Actualiza',
    ],
  ])('makes a failure of %s', async (_, call, error) => {
    const store = open(asking(call));
    expect(await store.dispatch(ask('Ana'))).toMatchObject({ type: A.ExamsError, payload: { error } });
    expect(store.getState()).toMatchObject({ status: 'error', loading: false, error, list: null });
  });

  test('gives whoever asks the result of his own question', async () => {
    const { answers, call } = slowly();
    const store = open(asking(call));
    const results = [store.dispatch(ask('Ana')), store.dispatch(ask('Luis'))];
    answers.Luis!(ok(['orina']));
    answers.Ana!(ok(['sangre']));
    expect(await Promise.all(results)).toEqual([
      { type: A.ExamsSuccess, payload: ['sangre'], args: { patient: 'Ana' } },
      { type: A.ExamsSuccess, payload: ['orina'], args: { patient: 'Luis' } },
    ]);
  });

  test('never shows one patient under the name of another', async () => {
    const { answers, call } = slowly();
    const store = open(asking(call, { newest: true }));
    const [ana, luis] = [store.dispatch(ask('Ana')), store.dispatch(ask('Luis'))];
    answers.Luis!(ok(['orina']));
    await luis;
    answers.Ana!(ok(['sangre']));
    expect(await ana).toMatchObject({ payload: ['sangre'] });
    expect(store.getState().list).toEqual(['orina']);
  });

  test('counts a question of whoever heard of the first one as the newer', async () => {
    const store = open(asking(async ({ patient }) => ok([patient]), { newest: true }));
    const stop = store.subscribe(() => {
      stop();
      store.dispatch(ask('Luis'));
    });
    await store.dispatch(ask('Ana'));
    expect(store.getState().list).toEqual(['Luis']);
  });

  test('stores nothing of a read that was pending at a reset', async () => {
    const { answers, call } = slowly();
    const store = open(asking(call, { cancelledBy: [A.Clear] }));
    const pending = store.dispatch(ask('Ana'));
    store.dispatch(act(A.Clear, null));
    answers.Ana!(ok(['sangre']));
    await pending;
    expect(store.getState()).toBe(initial);
  });

  test('counts both answers to questions that do not replace each other', async () => {
    const store = open(asking(async ({ patient }) => ok([patient]), { newest: ({ patient }) => patient }));
    const results = await Promise.all([store.dispatch(ask('Ana')), store.dispatch(ask('Luis'))]);
    expect(results.map((result) => result?.payload)).toEqual([['Ana'], ['Luis']]);
  });

  test('brings nothing to whoever signs in after a logout', async () => {
    const { answers, call } = slowly();
    const store = open(asking(call));
    const asked = store.dispatch(ask('Ana'));
    store.dispatch({ type: logoutType, payload: null });
    store.dispatch(act(A.Clear, null));
    answers.Ana!(ok(['sangre']));
    expect(await asked).toBeNull();
    expect(store.getState()).toBe(initial);
  });

  test('leaves the others alive when one breaks', async () => {
    const broken = effect(
      A.Note,
      async () => ({ success: true }),
      () => {
        throw new Error('x is undefined');
      },
      failure(A.ExamsError),
    );
    const store = open(
      broken,
      asking(async () => ok(['sangre'])),
    );
    expect(await store.dispatch(act(A.Note, ''))).toMatchObject({ payload: { error: somethingWrong } });
    expect(await store.dispatch(ask('Ana'))).toMatchObject({ payload: ['sangre'] });
  });

  test.each([
    [203, true],
    [205, false],
  ])('tells of a newer app instead of giving data: %d', async (code, isVersionUpdate) => {
    const store = open(asking(async () => ({ ...ok([]), code }), { update: notice }));
    expect(await store.dispatch(ask('Ana'))).toMatchObject({ payload: { showModal: true, isVersionUpdate } });
    expect(store.getState().list).toBeNull();
  });

  test('stores a refusal where the slice wants it, and still reports it', async () => {
    const whole = effect(
      A.Exams,
      async () => refusal,
      ({ message }) => act(A.ExamsSuccess, [message]),
      failure(A.ExamsError),
      { whole: true },
    );
    expect(await open(whole).dispatch(ask('Ana'))).toMatchObject({
      payload: [refusal.message],
      error: { answer: refusal },
    });
  });

  test('reads the state that its request has left, whatever is dispatched next', async () => {
    const call = jest.fn(async (_: unknown, __: unknown, { loading, note }: any) => ok([`${loading} ${note}`]));
    const store = open(asking(call));
    const asked = store.dispatch(ask('Ana'));
    store.dispatch(act(A.Note, 'ayuno'));
    expect(await asked).toMatchObject({ payload: ['true '] });
  });

  test('may let a request follow its result', async () => {
    const change = effect(
      A.Count,
      async () => ({ success: true }),
      () => [act(A.Note, 'Cambiado'), ask('Ana')],
      failure(A.ExamsError),
    );
    const { answers, call } = slowly();
    const store = open(change, asking(call));
    expect(await store.dispatch(act(A.Count, 1))).toMatchObject({ type: A.Note });
    expect(store.getState()).toMatchObject({ note: 'Cambiado', loading: true });
    answers.Ana!(ok(['sangre']));
  });

  test('is the only one for its type', () => {
    const { dispatch } = open(asking(slowly().call), asking(slowly().call));
    expect(() => dispatch({ type: 'any', payload: null })).toThrow('Two effects');
  });
});
