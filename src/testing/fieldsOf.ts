import { isRecord } from "../app/shared/merge";

type Path = (number | string)[];

/** One place for each field of an answer, by a name in which "*" stands for the entries of a list. */
export function findFields(node: unknown, path: Path = [], fields = new Map<string, { path: Path; value: unknown }>()) {
  const name = path.map((key) => (typeof key === "number" ? "*" : key)).join(".");
  if (name && (fields.get(name)?.value ?? null) === null) fields.set(name, { path, value: node });
  const members = Array.isArray(node) ? [...node.entries()] : Object.entries(isRecord(node) ? node : {});
  for (const [key, member] of members) findFields(member, [...path, key], fields);
  return fields;
}

/** A copy with another value at the path. Of each list on the way only the entry that leads there is kept. */
export function swap(node: unknown, [key, ...rest]: Path, value: unknown): unknown {
  if (key === undefined) return value;
  const member = swap(Object(node)[key], rest, value);
  if (Array.isArray(node)) return member === undefined ? [] : [member];
  return { ...Object(node), [key]: member };
}
