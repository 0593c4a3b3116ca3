import { cleanFileName, isAcceptedImage, isAcceptedPdf } from './attachments';

test.each([
  ['image/jpeg', 8388608, true, false],
  ['image/png', 8388609, false, false],
  ['image/jpg', 1, true, false],
  ['image/heic', 1, false, false],
  ['application/pdf', 8388608, false, true],
  ['application/pdf', 8388609, false, false],
  ['application/pdf', null, false, true],
])('%s of %s bytes', (type, size, image, pdf) => {
  const file = { uri: '', name: '', type, size };
  expect([isAcceptedImage(file), isAcceptedPdf(file)]).toEqual([image, pdf]);
});

test.each([
  ['Orden médica (1).jpg', 'Orden_medica__1_.jpg'],
  ['año-2.pdf', 'ano-2.pdf'],
  ['a😀.png', 'a__.png'],
  ['../"x"\r\n.pdf', '..__x___.pdf'],
])('%j is sent as %s', (name, cleaned) => expect(cleanFileName(name)).toBe(cleaned));
