import * as v from 'valibot';
import { CancelledError } from '@/core/answer';
import { fetchWithTimeout } from '@/core/http';
import { lenient, object, text } from '@/core/schema';
import { Constant } from '@/core/settings';

type CardTokenRequest = {
  card: { name: string; number: string; expiryMonth: string; expiryYear: string; cvv: string };
  totalAmount: number;
  currency: 'USD';
};

const CardTokenSchema = lenient(object({ token: text, code: text, message: text, status: text }));

/** Without a readable answer every field is null. */
const tokenService = (path: string) => (request: CardTokenRequest) =>
  fetchWithTimeout(
    `${Constant.baseURIKushki}${path}`,
    {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json;charset=UTF-8',
        'Public-Merchant-Id': Constant.Public_Merchant_Id,
        ...(Constant.Private_Merchant_Id && { 'Private-Merchant-Id': Constant.Private_Merchant_Id }),
      },
      body: JSON.stringify(request),
    },
    'text',
  )
    .then(({ body }) => v.parse(CardTokenSchema, JSON.parse(body)))
    .catch((error) => {
      if (error instanceof CancelledError) throw error;
      return v.parse(CardTokenSchema, {});
    });

/** Trades a card for a token, which charges nothing by itself. */
export const getTokenCard = tokenService('card/v1/tokens');
/** The same for a card that is to be kept: its token is not bound to one amount. */
export const getTokenSuscribeCard = tokenService('subscriptions/v1/card/tokens');
