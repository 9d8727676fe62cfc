import { isRecord } from "../../platform/merge";
import { asFlag, asNumber, asText } from "../../platform/values";

export { asFlag, asNumber, asText };

/** Gives a value of its type. One of another type is converted where its meaning is plain, and else counts as absent. */
export type Reader<T> = (value: unknown) => T | undefined;

type NotText<T> = { [Name in keyof T]-?: NonNullable<T[Name]> extends string ? never : Name }[keyof T];

/** How the fields of a record are read. Those that it doesn't name are texts, as most fields of the answers are. */
type Shape<T> = { [Name in NotText<T>]: Reader<NonNullable<T[Name]>> };

export const recordOf =
  <T extends object>(shape: Shape<T>): Reader<T> =>
  (value) =>
    readFields(value, (name) => (Object.hasOwn(shape, name) ? shape[name as NotText<T>] : asText));

/** A record with the same kind of value under every key. */
export const tableOf =
  <T>(read: Reader<T>): Reader<Record<string, T>> =>
  (value) =>
    readFields(value, () => read);

/** Entries that read as absent are left out. */
export const listOf =
  <T>(read: Reader<T>): Reader<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : undefined;

export const asTexts = listOf(asText);

/** For what is only handed on. */
export const asItIs = (value: unknown) => value ?? undefined;

function readFields<T extends object>(value: unknown, getReader: (name: string) => Reader<unknown>): T | undefined {
  if (!isRecord(value)) return undefined;
  const fields = Object.entries(value).map(([name, field]) => [name, getReader(name)(field)]);
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined)) as T;
}
