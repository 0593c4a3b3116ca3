import type { World } from './world';

/** Where the digital-services interface begins. */
export const base = '/digitales/v1/';

/** What a handler sees of a request. A key that comes twice counts once; a body that can't be read is an empty record. */
export type Asked = {
  query: Record<string, string>;
  path: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: anybody can send anything; handlers check what they rely on.
  body: any;
  authorization?: string;
};

export type Line = (world: World, asked: Asked) => unknown;

/** One line an address. What a line gives is the answer's `data`; `done` adds words to it, `refuse` turns the request down. */
export type Table = Record<`${'GET' | 'POST' | 'PUT' | 'DELETE'} ${string}`, Line>;

class Done {
  constructor(
    readonly message: string,
    readonly data: unknown,
  ) {}
}
export const done = (message: string, data: unknown = null) => new Done(message, data);

class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}
/** The words are for the patient; the code is the HTTP status as well. */
export const refuse = (code: number, message: string): never => {
  throw new Refusal(code, message);
};

export const envelope = (code: number, message: string, data: unknown = null) => ({
  code,
  success: code < 400,
  message,
  data,
});

/** The whole answer to a request that `give` looks after. */
export const answered = (give: () => unknown) => {
  try {
    const given = give();
    return given instanceof Done
      ? envelope(200, given.message, given.data)
      : envelope(200, 'Consulta exitosa.', given ?? null);
  } catch (trouble) {
    if (trouble instanceof Refusal) return envelope(trouble.code, trouble.message);
    console.error(trouble);
    return envelope(500, 'El servidor no pudo atender tu solicitud. Inténtalo más tarde.');
  }
};
