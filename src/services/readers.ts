import { isRecord } from "../app/shared/merge";
import { asFlag, asNumber, asText } from "../platform/values";
import type { ServerRecord } from "../types";

export { asFlag, asNumber, asText };

// An answer may hold anything in any place. Each reader gives a value of its type: a value of another type is converted
// where its meaning is plain, and otherwise counts as absent, as null does.

export const asOneOf = <T>(enumeration: Record<string, T>, value: unknown): T | undefined =>
  Object.values(enumeration).find((known) => known === value);

/** An absent record is an empty one. */
export const asRecord = (value: unknown): ServerRecord => (isRecord(value) ? value : {});

/** The records of a list. An absent list is an empty one. */
export const asRecords = (value: unknown): ServerRecord[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Reads a record that stays absent when there is none. */
export const ifRecord = <T>(value: unknown, read: (record: ServerRecord) => T): T | undefined =>
  isRecord(value) ? read(value) : undefined;

/** Reads a list that stays absent when there is none. Entries that read as absent are left out. */
export const ifList = <T>(value: unknown, read: (entry: unknown) => T | undefined): T[] | undefined =>
  Array.isArray(value) ? value.map((entry) => read(entry)).filter((entry) => entry !== undefined) : undefined;

/** `ifList` for a list of records. */
export const ifRecords = <T>(value: unknown, read: (record: ServerRecord) => T): T[] | undefined =>
  ifList(value, (entry) => ifRecord(entry, read));

const pickWith =
  <T>(read: (value: unknown) => T | undefined) =>
  <K extends string>(record: unknown, ...names: K[]) => {
    const fields = asRecord(record);
    return Object.fromEntries(names.map((name) => [name, read(fields[name])])) as { [Name in K]?: T };
  };

/** A new record with the named fields, each read as a text. */
export const pickTexts = pickWith(asText);
export const pickNumbers = pickWith(asNumber);
export const pickFlags = pickWith(asFlag);

/** Fails the operation: for what an answer is of no use without. */
export function required<T>(value: T | undefined): T {
  if (value === undefined) throw new Error("The answer lacks what was asked for");
  return value;
}

export const requireRecord = (value: unknown): ServerRecord => required(ifRecord(value, asRecord));
export const requireRecords = (value: unknown): ServerRecord[] => required(ifRecords(value, asRecord));
