import { getDataConfiguration } from '@/core/calls';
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
  { isVersionUpdate: true, codigoPantalla: 13, logouts: 0 },
  { isVersionUpdate: false, codigoPantalla: 14, logouts: 1 },
])(
  'leads to the store, and out of a session that must end: %o',
  async ({ isVersionUpdate, codigoPantalla, logouts }) => {
    const { page, press, close } = await open(isVersionUpdate, good);
    expect(getDataConfiguration).toHaveBeenCalledWith(
      expect.objectContaining({ codigoFlujoProceso: 6, codigoPantalla }),
    );
    expect(page.textContent).toBe('Hay una versión nuevaActualiza tu aplicaciónActualizar');
    await press('Actualizar');
    expect(close).toHaveBeenCalledTimes(1);
    expect(logout).toHaveBeenCalledTimes(logouts);
    expect(links.open).toHaveBeenCalledTimes(1);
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
