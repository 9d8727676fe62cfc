/** About `count` round values within a range, rising in steps of 1, 2 or 5 times a power of ten. */
export function roundTicks(min: number, max: number, count: number): number[] {
  const rough = (max - min) / count;
  if (!(rough > 0 && Number.isFinite(rough))) return Number.isFinite(min) ? [min] : [];
  const power = 10 ** Math.floor(Math.log10(rough));
  const rest = rough / power;
  const step = power * (rest >= Math.sqrt(50) ? 10 : rest >= Math.sqrt(10) ? 5 : rest >= Math.SQRT2 ? 2 : 1);
  const first = Math.ceil(min / step - 1e-9);
  const length = Math.floor(max / step + 1e-9) - first + 1;
  return Array.from({ length }, (_, index) => Number(((first + index) * step).toPrecision(12)));
}

/** Maps values onto positions. A range of one value stands at the start. */
export const linearScale =
  ([min, max]: [number, number], [start, end]: [number, number]) =>
  (value: number) =>
    start + ((value - min) / (max - min || 1)) * (end - start);

/** Places `count` bands side by side. The paddings between and around them are shares of one step. */
export function bandScale(count: number, width: number, innerPadding: number, outerPadding: number) {
  const step = width / (count - innerPadding + 2 * outerPadding);
  return { bandWidth: step * (1 - innerPadding), start: (index: number) => step * (outerPadding + index) };
}
