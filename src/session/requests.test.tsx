import { act, useState } from 'react';
import { CancelledError, noConnection, RequestError, somethingWrong } from '@/core/answer';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { show } from '@/ui/layers/testing';
import { type Query, useQuery } from './useQuery';
import { type Task, useTask } from './useTask';

jest.mock('@/ui/dialogs/flash', () => ({ showDangerMsg: jest.fn() }));

const outdated = new RequestError('Actualiza', { code: 205, success: true, message: 'Actualiza', data: null });

describe('a query', () => {
  const open = async () => {
    const pending: Record<string, { resolve: (data: string | null) => void; reject: (error: unknown) => void }> = {};
    const screen = {} as { query: Query<string | null>; choose: (patient: string) => void };
    const Screen = () => {
      const [patient, choose] = useState('Ana');
      const load = () => new Promise<string | null>((resolve, reject) => (pending[patient] = { resolve, reject }));
      Object.assign(screen, { query: useQuery([patient], load), choose });
      return null;
    };
    await show(<Screen />);
    return { pending, screen };
  };

  test('takes null as data', async () => {
    const { pending, screen } = await open();
    await act(async () => pending.Ana!.resolve(null));
    expect(screen.query).toMatchObject({ data: null, loading: false, error: null });
  });

  test.each([
    [new RequestError(noConnection), { error: noConnection, updateCode: null }],
    [new TypeError('x is undefined'), { error: somethingWrong, updateCode: null }],
    [outdated, { error: 'Actualiza', updateCode: 205 }],
  ])('stops loading after %s', async (error, state) => {
    const { pending, screen } = await open();
    await act(async () => pending.Ana!.reject(error));
    expect(screen.query).toMatchObject({ ...state, loading: false });
  });

  test('never gives the data of the last key, however late they come', async () => {
    const { pending, screen } = await open();
    await act(async () => pending.Ana!.resolve('of Ana'));
    await act(async () => void screen.query.refetch());
    await act(async () => screen.choose('Luis'));
    expect(screen.query).toMatchObject({ data: undefined, loading: true });
    await act(async () => pending.Luis!.reject(new RequestError(noConnection)));
    await act(async () => pending.Ana!.resolve('of Ana, late'));
    expect(screen.query).toMatchObject({ data: undefined, error: noConnection });
  });

  test('keeps its data when a reload fails, and says so', async () => {
    const { pending, screen } = await open();
    await act(async () => pending.Ana!.resolve('of Ana'));
    await act(async () => void screen.query.refresh());
    await act(async () => pending.Ana!.reject(new RequestError(noConnection)));
    expect(screen.query).toMatchObject({ data: 'of Ana', error: null, refreshing: false });
    expect(showDangerMsg).toHaveBeenCalledWith(noConnection);
  });
});

describe('a task', () => {
  const open = async () => {
    const screen = {} as { task: Task };
    const Screen = () => {
      screen.task = useTask();
      return null;
    };
    await show(<Screen />);
    return screen;
  };

  test('runs once for two presses in one tick', async () => {
    const { task } = await open();
    const write = jest.fn(async () => {});
    await act(() => Promise.all([task.run(write), task.run(write)]));
    expect(write).toHaveBeenCalledTimes(1);
  });

  test.each([
    [new RequestError(noConnection), { error: noConnection, updateCode: null }],
    [outdated, { updateCode: 205 }],
    [new CancelledError(), { error: null }],
  ])('ends its spinner after %s', async (error, state) => {
    const screen = await open();
    await act(() => screen.task.run(() => Promise.reject(error)));
    expect(screen.task).toMatchObject({ ...state, busy: false });
  });
});
