import { Constant } from '@/core/settings';
import { links } from '@/platform/links';
import { callPhone } from './callPhone';

test.each([
  ['the number of the record', '1800425262', '1800425262'],
  ["the contact centre's where there is none", null, Constant.contactCentreLine],
])('"Llamar" dials %s', async (_, given, dialled) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await callPhone(given);
  expect(open).toHaveBeenCalledWith(`tel:${dialled}`);
});
