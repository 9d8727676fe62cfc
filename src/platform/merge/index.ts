/** A plain record: no list, no class instance (dates included), no view element. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null || "$$typeof" in value) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

/** A deep copy of records, lists and dates. Instances of other classes, view elements and functions stay the same. */
export function deepClone<T>(value: T): T;
export function deepClone(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(deepClone);
  if (value instanceof Date) return new Date(value);
  return isRecord(value) ? mergeInto({}, value) : value;
}

/**
 * A new record with the keys of all given records, level by level; later values win and lists are joined.
 * What is neither record nor list is skipped.
 */
export function merge<T = Record<string, unknown>>(...values: unknown[]): T {
  return values
    .filter((value) => isRecord(value) || Array.isArray(value))
    .reduce((merged: unknown, value) => combine(merged, value), {}) as T;
}

/**
 * Like `merge` for records, but each key is put together when it is first read: for large trees of which a screen needs
 * little. Unlike a copy, the result shares what only one of the records holds.
 */
export function mergeOnRead<T = Record<string, unknown>>(...values: unknown[]): T {
  const records = values.filter(isRecord);
  const merged = {};
  for (const key of new Set(records.flatMap(Object.keys))) {
    const read = () => {
      const [first, ...later] = records.filter((record) => Object.hasOwn(record, key)).map((record) => record[key]);
      const value = later.reduce(combineCopies, first);
      Object.defineProperty(merged, key, { enumerable: true, value });
      return value;
    };
    if (key !== "__proto__") Object.defineProperty(merged, key, { configurable: true, enumerable: true, get: read });
  }
  return merged as T;
}

const combineCopies = (earlier: unknown, later: unknown) => combine(deepClone(earlier), later);

/** `own` belongs to the result and may be changed; `later` is copied. */
function combine(own: unknown, later: unknown): unknown {
  if (Array.isArray(own) && Array.isArray(later)) return [...own, ...deepClone(later)];
  return isRecord(own) && isRecord(later) && !isPicture(later) ? mergeInto(own, later) : deepClone(later);
}

/** A picture replaces another one whole: it must not inherit its size. */
const isPicture = (record: Record<string, unknown>) => typeof record.uri === "string";

function mergeInto(own: Record<string, unknown>, later: Record<string, unknown>) {
  for (const key of Object.keys(later)) {
    // A parsed server answer may hold this key; setting it would change the prototype.
    if (key !== "__proto__") own[key] = combine(own[key], later[key]);
  }
  return own;
}
