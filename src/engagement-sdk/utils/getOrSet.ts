/** The value kept under the key, else the computed one, which is then kept. Overlapping calls each compute. */
export async function getOrSet<Key, Value>(
  map: Map<Key, Value>,
  key: Key,
  compute: () => Promise<Value>,
  mapError = (error: unknown) => error,
): Promise<Value> {
  const kept = map.get(key);
  if (kept !== undefined) return kept;
  try {
    const value = await compute();
    map.set(key, value);
    return value;
  } catch (error) {
    throw mapError(error);
  }
}
