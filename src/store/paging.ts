/** Whether a page begins a list or continues the items held. Any other would leave a gap or repeat items. */
export const follows = (held: unknown[] | undefined, { page, perPage }: { page: number; perPage: number }) =>
  page <= 1 || held?.length === (page - 1) * perPage;

/** Whether two requests ask for the same list, whatever the page. */
export const sameSubject = (one: object, other: object, ignored: string[] = []) => {
  const fields = Object.keys({ ...one, ...other }).filter((field) => field !== 'page' && !ignored.includes(field));
  return fields.every((field) => (Reflect.get(one, field) ?? '') === (Reflect.get(other, field) ?? ''));
};
