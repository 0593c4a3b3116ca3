import { type Answer, CancelledError, noConnection, RequestError } from '@/core/answer';
import { chargeNuvei, UnknownChargeError } from './charge';
import { PaymentRepository } from './data/useCases';

jest.mock('@/store/access', () => ({ reduxState: { getState: () => ({ signIn: {} }) } }));

type Outcome = Answer<{ estado: string | null } | null>;
const answer = (code: number, data: Outcome['data'] = null): Outcome => ({
  code,
  success: code < 400,
  message: 'm',
  data,
});
const refusal = (code: number) => new RequestError('m', answer(code));
const approved = answer(200, { estado: 'APPROVED' });

let bill = 0;
beforeEach(() => {
  bill++;
});

test.each<[string, () => Promise<Outcome>, new (...args: never[]) => Error]>([
  ['no answer', () => Promise.reject(new RequestError(noConnection)), UnknownChargeError],
  ['a success without data', async () => answer(200), UnknownChargeError],
  ['a success without an outcome', async () => answer(200, { estado: null }), UnknownChargeError],
  ['a refusal', () => Promise.reject(refusal(400)), RequestError],
  ['a refusal with HTTP 200', async () => ({ ...approved, success: false }), RequestError],
  ['a request for a newer app', async () => ({ ...approved, code: 203 }), RequestError],
  ['a logout', () => Promise.reject(new CancelledError()), CancelledError],
])('%s is no payment, and is not sent again', async (_, outcome, kind) => {
  const send = jest.fn(outcome);
  await expect(chargeNuvei(bill, send)).rejects.toBeInstanceOf(kind);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['without an answer', new RequestError(noConnection)],
  ['over which the server broke down', refusal(500)],
])('after a charge %s, the next one waits until the bill is known to be unpaid', async (_, failure) => {
  await chargeNuvei(bill, () => Promise.reject(failure)).catch(() => {});
  jest
    .spyOn(PaymentRepository, 'getBillingData$')
    .mockRejectedValueOnce(new RequestError(noConnection))
    .mockResolvedValueOnce({ ...answer(200), data: null });
  const send = jest.fn(async () => approved);

  await expect(chargeNuvei(bill, send)).rejects.toThrow(noConnection);
  expect(send).not.toHaveBeenCalled();
  await chargeNuvei(bill, send);
  expect(send).toHaveBeenCalledTimes(1);
});
