// Whatever its type says, any part of a server's answer may be missing, null or of another kind.

/** The records of a list; none when it is no list. */
export const recordsOf = <T extends object>(list: readonly T[] | null | undefined): T[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === "object" && item !== null) : [];

/** The texts of a list; none when it is no list. */
export const textsOf = (list: readonly string[] | null | undefined): string[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === "string") : [];

export const textOf = (value: unknown): string => (typeof value === "string" ? value : "");

export const equalsIgnoringCase = (value: unknown, wanted: unknown): boolean =>
  typeof value === "string" && value.toLowerCase() === textOf(wanted).toLowerCase();

/** 0 for what doesn't read as a number. */
export const wholeNumberOf = (value: unknown): number => Number.parseInt(String(value), 10) || 0;

/** 0 of a total of 0. */
export const percentOf = (part: number, total: number): number => (total ? (part / total) * 100 : 0) || 0;

/** A new record with the named fields, in that order. */
export function pick<T extends object, K extends keyof T>(record: T | null | undefined, ...names: K[]): Pick<T, K> {
  return Object.fromEntries(names.map((name) => [name, record?.[name]])) as Pick<T, K>;
}
