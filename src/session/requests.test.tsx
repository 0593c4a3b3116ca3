import { NavigationContext } from '@react-navigation/native';
import { act, useState } from 'react';
import { CancelledError, noConnection, RequestError, somethingWrong } from '@/core/answer';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { show } from '@/ui/layers/testing';
import { usePages } from './usePages';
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

  test('loads again when its screen comes back into view', async () => {
    const heard: Record<string, () => void> = {};
    const addListener = (event: string, run: () => void) => {
      heard[event] = run;
      return () => {};
    };
    const load = jest.fn(async () => null);
    const Screen = () => {
      useQuery([], load, { refetchOnFocus: true });
      return null;
    };
    await show(
      <NavigationContext.Provider value={{ isFocused: () => true, addListener } as never}>
        <Screen />
      </NavigationContext.Provider>,
    );
    await act(async () => heard.focus!());
    expect(load).toHaveBeenCalledTimes(1);
    await act(async () => heard.blur!());
    await act(async () => heard.focus!());
    expect(load).toHaveBeenCalledTimes(2);
  });
});

describe('a list in pages', () => {
  const open = async (answer: (page: number) => Promise<number[]>, cantidadItems: number) => {
    const screen = {} as { pages: ReturnType<typeof usePages<{ items: number[]; cantidadItems: number }>> };
    const Screen = () => {
      screen.pages = usePages([], async (page) => ({ items: await answer(page), cantidadItems }));
      return null;
    };
    await show(<Screen />);
    return screen;
  };

  test.each([
    ['shorter than it was asked for', [[1, 2], [3], [4, 5]], 5],
    ['counted too high', [[1, 2], [3, 4], []], 9],
    ['counted page by page', [[1, 2]], 2],
  ])('is shown whole when its pages are %s', async (_, pages, count) => {
    const asked: number[] = [];
    const screen = await open(async (page) => {
      asked.push(page);
      return pages[page - 1]!;
    }, count);
    while (screen.pages.more) await act(async () => screen.pages.more?.load());
    expect(screen.pages.page?.items).toEqual(pages.flat());
    expect(asked).toEqual(pages.map((_page, place) => place + 1));
  });

  test('asks again for a page that failed, and joins none to what a reload has brought', async () => {
    const answers = [
      async () => [1, 2],
      async () => Promise.reject(new RequestError(noConnection)),
      () => new Promise<number[]>((resolve) => Object.assign(late, { resolve })),
      async () => [0, 1],
      async () => [2],
    ];
    const late = {} as { resolve: (items: number[]) => void };
    const asked: number[] = [];
    const screen = await open((page) => {
      asked.push(page);
      return answers[asked.length - 1]!();
    }, 3);
    await act(async () => screen.pages.more?.load());
    expect(screen.pages.more?.error).toBe(noConnection);
    await act(async () => void screen.pages.more?.load());
    await act(async () => screen.pages.query.refresh());
    await act(async () => late.resolve([3]));
    expect(screen.pages.page?.items).toEqual([0, 1]);
    await act(async () => screen.pages.more?.load());
    expect(screen.pages.page?.items).toEqual([0, 1, 2]);
    expect(asked).toEqual([1, 2, 2, 1, 2]);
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
