export function urlJoin(base: string, path: string): string {
  if (/^(https?:\/\/|data:image\/)/.test(path)) return path;
  return base.endsWith("/") ? base + path : `${base}/${path}`;
}

/**
 * The parameters of the query, or of the fragment where there is no query. Names such as "a[]" and "a[2]" fill a list.
 * Throws on a malformed percent escape.
 */
export function urlParams(url: string): Record<string, string | string[]> {
  const [address, fragment] = splitAtFirst(url, "#");
  const [, query] = splitAtFirst(address, "?");
  const params = new Map<string, string | string[]>();
  for (const pair of (query || fragment).split("&").filter(Boolean)) {
    const [name, encodedValue] = splitAtFirst(pair.replaceAll("+", " "), "=");
    const value = decodeURIComponent(encodedValue);
    const [key, index] = splitAtFirst(name, "[").map(decodeURIComponent);
    if (name.includes("[")) {
      const held = params.get(key);
      const list = Array.isArray(held) ? held : [];
      list[Number.parseInt(index, 10) || list.length] = value;
      params.set(key, list);
    } else {
      params.set(key, value);
    }
  }
  return Object.fromEntries(params);
}

/** Appends to the query of an absolute URL, and throws for any other. */
export function urlAddingParams(url: string, params: Record<string, string>): string {
  // The error leaves the URL out: it may carry a token.
  if (!/^[a-z][a-z\d+.-]*:\/\//i.test(url)) throw new Error("Parameters can only be added to an absolute URL");
  const [address, fragment] = splitAtFirst(url, "#");
  const [path, query] = splitAtFirst(address, "?");
  const pairs = [query, toQueryText(params)].filter(Boolean).join("&");
  return path + (pairs && `?${pairs}`) + (fragment && `#${fragment}`);
}

export const urlWithRedirect = (url: string, redirect: string): string =>
  urlAddingParams(url, { redirect_uri: redirect });

type QueryItem = string | number | boolean | null;
export type QueryValue = QueryItem | QueryItem[] | undefined;

/** In the record's order. Undefined is left out, null has an empty value, a list gives one pair per item. */
export const toQueryText = (query: Record<string, QueryValue>): string =>
  Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .flatMap(([name, value]) =>
      [value].flat().map((item) => `${encodeURIComponent(name)}=${encodeURIComponent(item ?? "")}`),
    )
    .join("&");

function splitAtFirst(text: string, separator: string): [before: string, after: string] {
  const at = text.indexOf(separator);
  return at < 0 ? [text, ""] : [text.slice(0, at), text.slice(at + 1)];
}
