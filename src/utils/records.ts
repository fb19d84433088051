export const toggleValue = (value: boolean) => !value;

/** Returns a copy with `key` updated. Unknown keys are logged and ignored. */
export function updateObject<Item extends object>(record: Item, key: keyof Item, value: unknown): Item {
  if (key in record) return { ...record, [key]: value };
  console.log(`<${String(key)}>key is not in object ,not updated array`);
  return { ...record };
}

type Step<Value> = (value: Value) => Value;

export const pipe =
  <Value>(...steps: Step<Value>[]): Step<Value> =>
  value =>
    steps.reduce((result, step) => step(result), value);

/**
 * Like `pipe`, from right to left.
 * @public
 */
export const compose = <Value>(...steps: Step<Value>[]) => pipe(...steps.reverse());

/** Some options arrive as `[{ id: label }, …]`. */
export const getDropdownDataFromObject = (rows: Record<string, string>[]) =>
  rows.flatMap(row => Object.entries(row).map(([value, label]) => ({ value, label })));

/** @public */
export const removeIsfromListOfArr = (names: string[]) => names.map(name => name.replace(/^is/, ''));

/** The list with `item` removed, or appended if it was absent. */
export const toggled = <Item>(list: readonly Item[], item: Item) =>
  list.includes(item) ? list.filter(other => other !== item) : [...list, item];

/** The rows in which one of the fields contains the search text, ignoring case. An empty search keeps all. */
export function matchingRows<Row>(
  rows: Row[],
  fieldsOf: (row: Row) => (string | number | undefined)[],
  search: string,
) {
  if (!search) return rows;
  const text = search.toLowerCase();
  return rows.filter(row => fieldsOf(row).some(field => `${field ?? ''}`.toLowerCase().includes(text)));
}

/** @public */
export const showDivider = (before: unknown, after: unknown) => Boolean(before && after);

/** The services send ids sometimes as numbers and sometimes as strings. */
export const sameId = (one?: string | number | null, other?: string | number | null) =>
  one != null && other != null && String(one) === String(other);

/** Coerces a response field to an array without null rows. A bad value would crash screens, and be persisted. */
export const rowsOf = <Row>(value: unknown): Row[] =>
  Array.isArray(value) ? value.filter((row: Row | null | undefined) => row != null) : [];

/** The rows of a list inside a record. A record without rows may come as an empty list, or not at all. */
export const listIn = <Row>(record: unknown, list: string) =>
  rowsOf<Row>((record as Record<string, unknown> | undefined)?.[list]);
