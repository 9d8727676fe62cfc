/** Wraps a pure function so that it runs again only when an argument differs from that of the last call. */
export function remember<Values extends unknown[], Result>(compute: (...values: Values) => Result) {
  let last: { result: Result; values: Values } | undefined;
  return (...values: Values): Result => {
    const isSame = last?.values.length === values.length && last.values.every((value, i) => value === values[i]);
    if (!last || !isSame) last = { result: compute(...values), values };
    return last.result;
  };
}
