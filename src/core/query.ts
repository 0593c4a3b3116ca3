type Value = string | number | boolean | null | undefined;

/** A query in the order of its fields. A missing value is written empty; "/" and "," stay readable, as the servers expect. */
export const query = (values: Record<string, Value>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${escaped(value)}`)
    .join('&');

export const escaped = (value: Value) =>
  encodeURIComponent(String(value ?? ''))
    .replaceAll('%2F', '/')
    .replaceAll('%2C', ',');
