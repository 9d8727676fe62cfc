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
export function merge<T = any>(...values: unknown[]): T {
  return values
    .filter((value) => isRecord(value) || Array.isArray(value))
    .reduce((merged: unknown, value) => combine(merged, value), {}) as T;
}

/** `own` belongs to the result and may be changed; `later` is copied. */
function combine(own: unknown, later: unknown): unknown {
  if (Array.isArray(own) && Array.isArray(later)) return [...own, ...deepClone(later)];
  return isRecord(own) && isRecord(later) ? mergeInto(own, later) : deepClone(later);
}

function mergeInto(own: Record<string, unknown>, later: Record<string, unknown>) {
  for (const key of Object.keys(later)) {
    // A parsed server answer may hold this key; setting it would change the prototype.
    if (key !== "__proto__") own[key] = combine(own[key], later[key]);
  }
  return own;
}
