export type Value = string | number | boolean | null | undefined;

/** A query in the order of its fields. A missing value is written empty; "/" and "," stay readable, as the servers expect. */
export const query = (values: Record<string, Value>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${escaped(value)}`)
    .join('&');

export const escaped = (value: Value) =>
  encodeURIComponent(String(value ?? ''))
    .replaceAll('%2F', '/')
    .replaceAll('%2C', ',');

type Field<Word> = Word extends `${string}==${string}`
  ? never
  : Word extends `${infer Name}=${string}` | `${infer Name}${'?' | '%'}` | `${string}:${infer Name}`
    ? Name
    : Word;
type Fields<Line> = Line extends `${infer Word} ${infer Rest}` ? Field<Word> | Fields<Rest> : Field<Line>;
type Gaps<Text> = Text extends `${string}{${infer Name}}${infer Rest}` ? Name | Gaps<Rest> : never;
/** The record that a line of names for a query asks for, and a text with gaps. */
export type QueryParams<Line, Text = ''> = { [Name in (Exclude<Fields<Line>, ''> & string) | Gaps<Text>]?: Value };

/** Puts fields into the gaps of a text: "/reserva/{codigoReserva}". */
export const filled = (text: string, record: object, write = (value: Value) => String(value ?? '')) =>
  text.replace(/\{(\w+)\}/g, (_, name) => write((record as Record<string, Value>)[name]));

/**
 * A query in the order of a line of names: "codigoEmpresa idPaciente". Its values are the record's fields of these names,
 * save for "name:field", taken from another field, "name=0", 0 when the field has no value, "name==0", always 0,
 * "name?", left out when the field is empty, and "name%", whose "/" and "," are escaped too.
 */
export const queryOf = (line: string, record: object, omitMissing = false) => {
  const values = record as Record<string, Value>;
  const pairs = line.split(' ').flatMap((word) => {
    const [, name, field = name, sign, given, mark] = /^(\w+)(?::(\w+))?(?:(==?)(\w+))?([?%])?$/.exec(word) ?? [];
    if (!name || !field || (mark === '?' && !values[field])) return [];
    const value = sign === '==' ? given : (values[field] ?? given);
    if (omitMissing && value === undefined) return [];
    return `${name}=${mark === '%' ? encodeURIComponent(value ?? '') : escaped(value)}`;
  });
  return pairs.join('&');
};
