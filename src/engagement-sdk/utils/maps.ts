/** Whether both hold the identical values under the same keys, in any order. */
export const mapsEqual = <Key, Value>(a: ReadonlyMap<Key, Value>, b: ReadonlyMap<Key, Value>) =>
  a.size === b.size && [...a].every(([key, value]) => b.has(key) && b.get(key) === value);

export const keysWithFilteredValues = <Key, Value>(map: ReadonlyMap<Key, Value>, test: (value: Value) => boolean) =>
  [...map].filter(([, value]) => test(value)).map(([key]) => key);

export const filterKeys = <Key, Value>(map: ReadonlyMap<Key, Value>, test: (key: Key) => boolean) =>
  new Map([...map].filter(([key]) => test(key)));

/** A key in both keeps its place from `a` and takes its value from `b`. */
export const mergeMaps = <Key, Value>(a: ReadonlyMap<Key, Value>, b: ReadonlyMap<Key, Value>) => new Map([...a, ...b]);

export const mapValues = <Key, Value, Result>(map: ReadonlyMap<Key, Value>, to: (key: Key, value: Value) => Result) =>
  new Map([...map].map(([key, value]) => [key, to(key, value)]));

export type NestedMap<Key, Value> = Map<Key, NestedMap<Key, Value> | Value>;

/** Maps of the same shape in which each value is replaced by what `to` returns for its key path. */
export function mapDeepValues<Key, Value, Result>(
  map: NestedMap<Key, Value>,
  to: (path: Key[], value: Value) => Result,
  path: Key[] = [],
): NestedMap<Key, Result> {
  return mapValues(map, (key, value) =>
    value instanceof Map ? mapDeepValues<Key, Value, Result>(value, to, [...path, key]) : to([...path, key], value),
  );
}

/** Whatever stands at the key path; undefined when the path leads through anything but maps. */
export const getByPath = <Key>(map: ReadonlyMap<Key, unknown>, path: readonly Key[]): unknown =>
  path.reduce<unknown>((value, key) => (value instanceof Map ? value.get(key) : undefined), map);
