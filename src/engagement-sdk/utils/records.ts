const hasMembers = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export function mapObjectValues<Source extends object, Result>(
  record: Source,
  map: (key: keyof Source & string, value: Source[keyof Source]) => Result,
) {
  const entries = Object.entries(record).map(([key, value]) => [key, map(key as keyof Source & string, value)]);
  return Object.fromEntries(entries) as Record<keyof Source, Result>;
}

/** A copy of a tree of texts in which each text is replaced by what `map` returns for its key path. */
export function mapDeepStringObject<Tree extends object>(
  tree: Tree,
  map: (path: string[], text: string) => string,
  path: string[] = [],
): Tree {
  return mapObjectValues(tree, (key, member) =>
    hasMembers(member) ? mapDeepStringObject(member, map, [...path, key]) : map([...path, key], member as string),
  ) as Tree;
}

/** Whatever stands at the key path; undefined when the path leads through anything but records. */
export const getStringByPath = (tree: unknown, path: readonly string[]): unknown =>
  path.reduce((member, key) => (hasMembers(member) ? member[key] : undefined), tree);
