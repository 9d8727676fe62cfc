import { isRecord } from "./merge";

export const keyValues = <T>(record: Record<string, T>): [string, T][] => Object.entries(record);

/**
 * The value at a dotted path. A missing or false-like value on the way (0 and the empty text too) gives the default,
 * or null without one.
 */
export function _get<T = unknown>(record: unknown, path: string, defaultValue?: T): T {
  let value = record;
  for (const key of path.split(".")) {
    value = (value as Record<string, unknown> | undefined)?.[key];
    if (!value) return (defaultValue || null) as T;
  }
  return value as T;
}

export function _omit<T extends object, K extends string>(record: T | null | undefined, ...keys: K[]): Omit<T, K> {
  return Object.fromEntries(
    Object.entries(record ?? {}).filter(([key]) => !(keys as string[]).includes(key)),
  ) as unknown as Omit<T, K>;
}

/** All texts of a record, to search in. */
export function objectToTextBlob(record: object | null | undefined): string {
  return Object.values(record ?? {})
    .map((value) => (Array.isArray(value) || isRecord(value) ? objectToTextBlob(value) : (value ?? "")))
    .join(" / ");
}

/** Tests whether an item shows the text in one of the fields, or anywhere when no field is named. */
export function hasText(text: string, ...paths: string[]) {
  const wanted = text.toLowerCase();
  return (item: object): boolean => {
    const shown = paths.length ? paths.map((path) => _get(item, path) ?? "").join(" ") : objectToTextBlob(item);
    return shown.toLowerCase().includes(wanted);
  };
}

/** Whether a text reads whole as a number; the empty text reads as 0. */
export const isStringNumber = (value: unknown): boolean => typeof value === "string" && !Number.isNaN(Number(value));

/** Stands in for a callback that the parent must supply. */
export function undefinedAction(): never {
  throw new Error("Undefined Action");
}
