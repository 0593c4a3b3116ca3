import { callPhone } from '@/ui/dialogs/callPhone';
import { show } from '@/ui/layers/testing';
import type { ConventionValidate } from '../data/records';
import { AgreementRefusal } from './Obstacles';

jest.mock('@/ui/dialogs/callPhone', () => ({ callPhone: jest.fn() }));

test('a refused agreement is called about under the number that came with the refusal', async () => {
  const close = jest.fn();
  const refusal = { mensaje: 'Llámanos.', numeroContactCenter: '042111222' } as ConventionValidate;
  const { press } = await show(<AgreementRefusal refusal={refusal} onClose={close} />);
  await press('Llamar');
  expect(callPhone).toHaveBeenCalledWith('042111222');
  expect(close).toHaveBeenCalledTimes(1);
});
