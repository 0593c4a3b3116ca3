import * as v from 'valibot';
import { type Answer, CancelledError, dataOf, isUpdateCode, RequestError, somethingWrong, toAnswer } from './answer';
import type { Reply } from './requests';

// Only what reads answers needs this file: the first load of the app does without it.

// The kinds of field that the servers send. What is absent counts as null, and the servers write some numbers as texts
// and some texts as numbers.
const anyText = v.union([v.string(), v.pipe(v.number(), v.transform(String))]);
const anyNumber = v.union([v.number(), v.pipe(v.string(), v.trim(), v.nonEmpty(), v.transform(Number), v.number())]);

export const text = v.nullish(anyText, null);
export const neededText = v.pipe(anyText, v.nonEmpty());
export const number = v.nullish(anyNumber, null);
export const neededNumber = anyNumber;
export const flag = v.nullish(v.boolean(), null);
export const list = <S extends v.GenericSchema>(item: S) => v.nullish(v.array(item), null);

const head = { code: neededNumber, success: v.boolean(), message: v.nullish(anyText, '') };

/** The schema of a whole answer. A refusal and a request for a newer app need no data that fit it. */
export const envelope = <S extends v.GenericSchema>(data: S) => {
  const full = v.object({ ...head, data });
  const bare = v.object({
    ...head,
    data: v.fallback(v.nullish(data, null), null),
  });
  return v.lazy((body) => {
    const { code, success } = Object(body) as Partial<Answer>;
    return success === false || isUpdateCode(Number(code)) ? (bare as unknown as typeof full) : full;
  });
};

/** Reads an answer by its schema. What can't be read is a failure, never an empty success. */
export const reader =
  <S extends v.GenericSchema>(schema: S) =>
  (body: unknown): v.InferOutput<S> => {
    const read = v.safeParse(schema, body, { abortPipeEarly: true });
    if (!read.success) throw new RequestError(somethingWrong);
    return read.output;
  };

/** `dataOf` for the older layer of `core/calls`: the data of a reply, read by their schema. Anything else is thrown. */
export const dataOfReply = <S extends v.GenericSchema>(schema: S, reply: Reply): v.InferOutput<S> => {
  if (reply.cancelled) throw new CancelledError();
  const answer = reply.status === 'fail' && reply.error ? null : toAnswer(reply);
  if (!answer) throw new RequestError(reply.error ?? somethingWrong);
  return reader(schema)(dataOf(answer));
};

/** Writes a request by its schema: just its fields, or nothing when one that is needed is missing. */
export const writer =
  <S extends v.GenericSchema>(schema: S) =>
  (record: v.InferInput<S>): v.InferOutput<S> | Record<string, never> => {
    const written = v.safeParse(schema, record);
    return written.success ? written.output : {};
  };

/** An answer of which only the outcome counts. */
export type PaymentPayload = Omit<Answer, 'data'>;
export const PaymentPayloadSchema = v.object({ code: neededNumber, success: v.boolean(), message: neededText });
/** Never fails: what can't be read gives an empty record. */
export const DtoToPaymentPayload = (body: unknown) => writer(PaymentPayloadSchema)(body as PaymentPayload);
