import { download } from '../files/download';
import { share } from './';

jest.mock('../files/download');

const plain = 'Enviado desde Mi Halbo';
const withLink = 'Link: https://video.example/7';
const mail = `mailto:?subject=Cita&body=${encodeURIComponent(withLink)}`;
const sheets: Record<string, ((content: ShareData) => boolean) | undefined> = {
  'a sheet for everything': () => true,
  'a sheet for text': ({ files }) => !files,
  'no sheet': undefined,
};

test.each([
  ['a sheet for everything', withLink, { shared: [[withLink, 1]], saved: 0, href: '' }],
  ['a sheet for text', withLink, { shared: [[withLink, 0]], saved: 0, href: '' }],
  ['no sheet', withLink, { shared: [], saved: 1, href: mail }],
  ['no sheet', plain, { shared: [], saved: 1, href: '' }],
])('a browser with %s passes on %j and its picture', async (sheet, message, outcome) => {
  const shared: unknown[] = [];
  Object.assign(navigator, {
    canShare: sheets[sheet],
    share: async ({ text, files = [] }: ShareData) => void shared.push([text, files.length]),
  });
  Object.defineProperty(globalThis, 'location', { value: { href: '' }, configurable: true });
  await share({ title: 'Halbo', subject: 'Cita', message, picture: 'AAAA' });
  expect({ shared, saved: jest.mocked(download).mock.calls.length, href: location.href }).toEqual(outcome);
});
