export const toggleValue = (value: boolean) => !value;

/** A copy of the record with another value under a key that it already has. */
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

/** From the last step to the first. */
export const compose = <Value>(...steps: Step<Value>[]) => pipe(...steps.reverse());

/** The services list some options as records of one entry, from an id to its label. */
export const getDropdownDataFromObject = (rows: Record<string, string>[]) =>
  rows.flatMap(row => Object.entries(row).map(([value, label]) => ({ value, label })));

export const removeIsfromListOfArr = (names: string[]) => names.map(name => name.replace(/^is/, ''));

/** The list with `item` removed, or appended if it was absent. */
export const toggled = <Item>(list: readonly Item[], item: Item) =>
  list.includes(item) ? list.filter(other => other !== item) : [...list, item];

export const showDivider = (before: unknown, after: unknown) => Boolean(before && after);

/** The services write the same id as a number here and as a text there. */
export const sameId = (one?: string | number | null, other?: string | number | null) =>
  one != null && other != null && String(one) === String(other);

/** What stands in an answer in place of a list, or of a row, would break the screens, also after a restart. */
export const rowsOf = <Row>(value: unknown): Row[] =>
  Array.isArray(value) ? value.filter((row: Row | null | undefined) => row != null) : [];
