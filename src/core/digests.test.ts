import { base64, sha1 } from './digests';

test('digests and Base64 stand for the letters that were typed, accents included', () => {
  expect(sha1('Clave123')).toBe('2b0255575f79362efecea849bc5b0297ce9f6ccc');
  expect(sha1('Contraseña€')).toBe(require('node:crypto').createHash('sha1').update('Contraseña€').digest('hex'));
  expect(base64('0900000001:ñ')).toBe('MDkwMDAwMDAwMTrDsQ==');
});
