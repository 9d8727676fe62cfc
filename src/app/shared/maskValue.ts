/** The end of a value behind a fixed number of mask characters. */
export const maskValue = (mask = "*", count = 4, visible = 4, value: string | number = ""): string =>
  mask.repeat(count) + (visible ? String(value).slice(-visible) : "");
