import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { getTreatmentPdf } from '@/platform/documents';
import { formPart } from '@/platform/upload';

const mockKept = new Map<string, Uint8Array>();

/** As the package does it: a file that is there already is only made anew when it is told to. */
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...path: string[]) {
      this.uri = path.join('/');
    }
    create({ overwrite = false } = {}) {
      if (mockKept.has(this.uri) && !overwrite) throw new Error('file already exists or could not be created');
    }
    write(bytes: Uint8Array) {
      mockKept.set(this.uri, bytes);
    }
    bytes = async () => mockKept.get(this.uri)!;
  }
  class Directory {
    createFile = (name: string) => new File('file:///downloads', name);
  }
  return { File, Directory, Paths: { cache: 'file:///cache', document: 'file:///documents' } };
});

test('a PDF can be had a second time, as it is by then', async () => {
  const saved = [];
  for (const text of ['%PDF-1.7 1 %%EOF', '%PDF-1.7 2 %%EOF']) {
    const arrayBuffer = async () => new Uint8Array(Buffer.from(text)).buffer;
    jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 200, headers: new Headers(), arrayBuffer } as never);
    const { path = '' } = await getTreatmentPdf(57);
    saved.push(Buffer.from(mockKept.get(path) ?? []).toString());
  }
  expect(saved).toEqual(['%PDF-1.7 1 %%EOF', '%PDF-1.7 2 %%EOF']);
});

test('a photo is uploaded under its name and with its kind', async () => {
  mockKept.set('file:///crops/1.jpg', new Uint8Array(Buffer.from('photo')));
  const photo = await formPart({ uri: 'file:///crops/1.jpg', name: 'orden.jpg', type: 'image/jpeg' });
  const form = { entries: () => [['archivo', photo]] } as never;
  const { body } = await convertFormDataAsync(form);
  expect(Buffer.from(body).toString()).toContain(
    'name="archivo"; filename="orden.jpg"\r\ncontent-type: image/jpeg\r\n\r\nphoto\r\n',
  );
});
