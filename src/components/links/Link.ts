export enum LinkType {
  LARGE,
  MEDIUM,
  SMALL,
}

/** Holds its name in the library; no kind has a look. */
export function Link({ type }: { styleOverrides?: object; type: LinkType }) {
  if (typeof LinkType[type] !== "string") throw new Error(`cannot create link of type ${type}`);
  return null;
}
