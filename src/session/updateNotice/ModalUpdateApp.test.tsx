import { getDataConfiguration } from '@/core/calls';
import { APP_STORE_URL, Constant, PLAY_STORE_URL } from '@/core/settings';
import { links } from '@/platform/links';
import { show } from '@/ui/layers/testing';
import { logout } from '../logout';
import ModalUpdateApp from './ModalUpdateApp';

jest.mock('@/core/calls', () => ({ getDataConfiguration: jest.fn() }));
jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => {}) } }));
jest.mock('../logout', () => ({ logout: jest.fn() }));
jest.mock('../tracking', () => ({ TrackEventUxCamWithUser: jest.fn() }));

const object = (nombreTipoObjeto: string, numeroTipoObjeto: number, valor: string) => ({
  nombreTipoObjeto,
  numeroTipoObjeto,
  valor,
});
const configuraciones = [
  object('TITLE', 2, 'Otro título'),
  object('TITLE', 1, 'Hay una versión nueva'),
  object('MESSAGE', 4, '*Actualiza* tu aplicación'),
  object('BUTTON', 3, 'Actualizar'),
];
const good = { code: 200, success: true, data: { pantallas: [{ configuraciones }] } };

const open = async (isVersionUpdate: boolean, reply: object) => {
  jest.mocked(getDataConfiguration).mockResolvedValue(reply as never);
  const close = jest.fn();
  const shown = await show(
    <ModalUpdateApp showModalUpdate isVersionUpdate={isVersionUpdate} onCloseModalUpdate={close} />,
  );
  return { ...shown, close };
};

test.each([
  { isVersionUpdate: true, codigoPantalla: 13, logouts: 0, platform: 'ios', store: APP_STORE_URL },
  { isVersionUpdate: false, codigoPantalla: 14, logouts: 1, platform: 'android', store: PLAY_STORE_URL },
])(
  "leads to the phone's store, and out of a session that must end: %o",
  async ({ isVersionUpdate, codigoPantalla, logouts, platform, store }) => {
    Constant.platform = platform;
    const { page, press, close } = await open(isVersionUpdate, good);
    expect(getDataConfiguration).toHaveBeenCalledWith(
      expect.objectContaining({ codigoFlujoProceso: 6, codigoPantalla }),
    );
    expect(page.textContent).toBe('Hay una versión nuevaActualiza tu aplicaciónActualizar');
    await press('Actualizar');
    expect(close).toHaveBeenCalledTimes(1);
    expect(logout).toHaveBeenCalledTimes(logouts);
    expect(jest.mocked(links.open).mock.calls).toEqual([[store]]);
  },
);

test('is shown once for two lists that ask for it together', async () => {
  jest.mocked(getDataConfiguration).mockResolvedValue(good as never);
  const notice = <ModalUpdateApp showModalUpdate isVersionUpdate onCloseModalUpdate={jest.fn()} />;
  const { page } = await show(
    <>
      {notice}
      {notice}
    </>,
  );
  expect(page.textContent).toMatch(/^Hay una versión nueva(?!.*Hay)/);
});

test('leaves each of two its own words when its texts cannot be read', async () => {
  jest.mocked(getDataConfiguration).mockResolvedValue({ code: 500, success: false, data: null } as never);
  const tell = jest.fn();
  const notice = <ModalUpdateApp showModalUpdate isVersionUpdate onCloseModalUpdate={jest.fn()} onUnavailable={tell} />;
  await show(
    <>
      {notice}
      {notice}
    </>,
  );
  expect(tell).toHaveBeenCalledTimes(2);
});

test.each([
  { code: 500, success: false, data: null },
  { code: 200, success: true, data: null },
])('covers nothing without a configuration: %o', async (reply) => {
  const { page, close } = await open(true, reply);
  expect(page.textContent).toBe('');
  expect(close).toHaveBeenCalledTimes(1);
});
