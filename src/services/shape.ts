/**
 * Coerces a response into the shape that the code relies on. Name only what the code computes with: lists it maps,
 * records it descends into, strings it calls methods on or interpolates. Other fields pass through unchanged.
 *
 * | Shape               | For the type        | A missing or unusable value                        |
 * |---------------------|---------------------|----------------------------------------------------|
 * | 'string', 'number'  | string, number      | becomes '' or 0 (in a list it is dropped)          |
 * | 'string?', 'number?'| the same, optional  | is left out                                        |
 * | 'string!'           | a row's only label  | or an empty one makes its record unusable          |
 * | 'scalar'            | any other primitive | is left out; a usable one keeps its type           |
 * | [shape]             | a list              | becomes []; rows that don't fit are dropped        |
 * | { field: shape }    | a record            | makes the enclosing record unusable too            |
 * | recordOf(shape)     | Record<string, …>   | becomes {}; entries that don't fit are dropped     |
 * | optional(shape)     | an optional object  | is left out                                        |
 */
export type Shape<T> = unknown extends T
  ? never
  : [NonNullable<T>] extends [string | number | boolean]
    ? PrimitiveShape<T>
    : undefined extends T
      ? | Optional<ObjectShape<NonNullable<T>>>
        | Extract<ObjectShape<NonNullable<T>>, readonly unknown[] | RecordOf<unknown>>
      : ObjectShape<T>;

type Suffix<T> = undefined extends T ? '?' : '';

type PrimitiveShape<T> =
  | (string extends T ? `string${Suffix<T> | '!'}` : never)
  | (number extends T ? `number${Suffix<T>}` : never)
  | 'scalar';

type ObjectShape<T> = T extends readonly (infer Row)[]
  ? readonly [unknown extends Row ? Record<string, never> : Shape<Row>]
  : T extends object
    ? string extends keyof T
      ? RecordOf<Shape<T[keyof T]>>
      : { [Field in keyof T]?: Shape<T[Field]> }
    : never;

class Optional<Inner> {
  constructor(readonly ifPresent: Inner) {}
}

class RecordOf<Inner> {
  constructor(readonly entry: Inner) {}
}

export const optional = <const Inner>(shape: Inner) => new Optional(shape);
export const recordOf = <const Inner>(shape: Inner) => new RecordOf(shape);

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const fallbacks: Record<string, unknown> = { string: '', number: 0 };

function fitPrimitive(shape: string, value: unknown) {
  if (typeof value === 'object') return undefined;
  if (shape === 'scalar') return value;
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  if (shape === 'string!') return String(value) || undefined;
  if (shape.startsWith('string')) return String(value);
  return value !== '' && Number.isFinite(Number(value)) ? Number(value) : undefined;
}

function fitRecord(shape: object, value: unknown) {
  if (!isRecord(value)) return undefined;
  const record = { ...value };
  for (const [name, part] of Object.entries(shape)) {
    const field = fit(part, value[name]) ?? (typeof part === 'string' ? fallbacks[part] : undefined);
    if (field !== undefined) record[name] = field;
    else if ((typeof part === 'string' && part !== 'string!') || part instanceof Optional) delete record[name];
    else return undefined;
  }
  return record;
}

/** The value as the shape describes it, or undefined if it is unusable. */
export function fit(shape: unknown, value: unknown): unknown {
  if (typeof shape === 'string') return fitPrimitive(shape, value);
  if (shape instanceof Optional) {
    const isPresent = Array.isArray(shape.ifPresent) ? Array.isArray(value) : isRecord(value);
    return isPresent ? fit(shape.ifPresent, value) : undefined;
  }
  if (shape instanceof RecordOf) {
    const entries = Object.entries(isRecord(value) ? value : {}).map(([key, entry]) => [key, fit(shape.entry, entry)]);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== undefined));
  }
  if (Array.isArray(shape)) {
    return Array.isArray(value) ? value.map(row => fit(shape[0], row)).filter(row => row !== undefined) : [];
  }
  return fitRecord(shape as object, value);
}
