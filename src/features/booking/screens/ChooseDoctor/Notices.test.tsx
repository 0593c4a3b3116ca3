import { Provider } from 'react-redux';
import { openStore, reduxState } from '@/store/access';
import type { Services } from '@/store/root';
import { callPhone } from '@/ui/dialogs/callPhone';
import { show } from '@/ui/layers/testing';
import { Notices } from './Notices';

jest.mock('@/ui/dialogs/callPhone', () => ({ callPhone: jest.fn() }));

const slot = { idIntervalo: '7' };
const handlers = { closeRefusal: jest.fn(), reserve: jest.fn(), forgetSameDay: jest.fn() };

test.each([
  ['Sí, agendar', { sameDaySlot: slot }, [handlers.reserve]],
  ['Elegir otra fecha', { sameDaySlot: slot }, [handlers.forgetSameDay]],
  ['Llamar', { refused: true }, [handlers.closeRefusal, callPhone]],
  ['Regresar', { refused: true }, [handlers.closeRefusal]],
])('"%s" does what it says, and nothing else', async (name, state, done) => {
  openStore({} as Services);
  const props = { ...handlers, ...state, task: {} } as never;
  const { press } = await show(
    <Provider store={reduxState.store}>
      <Notices days={props} leaving={props} booking={props} />
    </Provider>,
  );
  await press(name);
  const called = [...Object.values(handlers), callPhone].filter((one) => jest.mocked(one).mock.calls.length);
  expect(called).toEqual(done);
});
