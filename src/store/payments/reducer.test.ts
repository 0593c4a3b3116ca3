import { PaymentActions } from './actions';
import { initialPaymentState, PaymentReducer } from './reducer';

test.each([
  'GetBillingData',
  'PostCreatePreTransaction',
  'PostCreateVirtualTransaction',
  'PostRegisterKushkiPayment',
  'PostRegisterNuveiPayment',
  'GetCards',
  'PostRegisterCard',
  'PostVerifyCard',
] as const)('a success of %s clears the error that an earlier request has left', (name) => {
  const failed = PaymentReducer(initialPaymentState, {
    type: PaymentActions[`${name}Error`],
    payload: { error: 'Falló' },
  });
  expect(Object.values(failed)).toContain('Falló');
  const succeeded = PaymentReducer(failed, { type: PaymentActions[`${name}Success`], payload: {} });
  expect(Object.values(succeeded)).not.toContain('Falló');
});
