/** @jest-environment node */
import { addressesOf } from './addresses';

const interfaces = {
  lo: [{ address: '127.0.0.1', family: 'IPv4', internal: true }],
  wifi: [
    { address: 'fe80::7', family: 'IPv6', internal: false },
    { address: '192.0.2.7', family: 'IPv4', internal: false },
  ],
};

test.each([
  ['0.0.0.0', ['http://192.0.2.7:4000']],
  ['::', ['http://192.0.2.7:4000']],
  ['127.0.0.1', []],
])('a phone finds a server that listens on %s at %j', (host, phoneAddresses) => {
  expect(addressesOf(host, 4000, interfaces as never)).toEqual({ address: 'http://127.0.0.1:4000', phoneAddresses });
});
