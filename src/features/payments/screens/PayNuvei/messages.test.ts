import { receive, withBridge } from '@/platform/webview/bridge';
import { initialSignInState } from '@/store/account/reducer';
import { addCardScript } from './addCardPage';
import { addCardEvent, cardOf } from './messages';

test.each([
  JSON.stringify({ card: { status: 'valid', token: 'SECRET', bin: 'SECRET', number: 'SECRET' } }),
  JSON.stringify({ other: [{ tokenNuvei: 'SECRET' }] }),
  'Card already added: SECRET',
  'Card  already added:SECRET',
])('the event log of %s holds neither card data nor the password', (text) => {
  const user = { ...initialSignInState, password: 'SECRET', credentials: { identificacion: '1', password: 'SECRET' } };
  expect(JSON.stringify(addCardEvent(user, 'ana@example.com', text))).not.toContain('SECRET');
});

test.each(['', 'null', '"valid"', '{"card":null}', '{"card":"valid"}'])('%j is no card', (text) => {
  expect(cardOf(text)).toBeNull();
});

test('hostile values reach the gateway as they are, and only marked messages reach the app', () => {
  const hostile = `'"\\\u2028$&</script><script>alert(1)//`;
  const script = addCardScript({ applicationCode: hostile, applicationKey: 'k', user: '1', email: hostile });
  const page = withBridge('<body></body>', script, 'mark', 'deliver(message)');
  expect(page.match(/<\/?script/g)).toEqual(['<script', '</script']);

  const handlers = { onMessage: jest.fn(), onLoad: jest.fn(), onError: jest.fn() };
  const fire = (_: string, listener: (event: object) => void) => listener({ preventDefault() {} });
  const globals = {
    addEventListener: fire,
    document: { getElementById: () => ({ addEventListener: fire }) },
    $: () => ({ PaymentForm: () => ({}) }),
    Payment: {
      init: jest.fn(),
      addCard: (_user: string, email: string, _card: object, onSuccess: (answer: string) => void) => onSuccess(email),
    },
    deliver: (message: string) => {
      receive(message, 'mark', handlers);
      receive(message, 'the mark of another page', handlers);
    },
  };
  new Function(...Object.keys(globals), page.replace(/<\/?(body|script)>/g, ''))(...Object.values(globals));

  expect(globals.Payment.init).toHaveBeenCalledWith('prod', hostile, 'k');
  expect(handlers.onMessage.mock.calls).toEqual([[JSON.stringify(hostile)]]);
  expect(handlers.onLoad).toHaveBeenCalledTimes(1);
});
