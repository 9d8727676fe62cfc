const LARGEST_DENOMINATOR = 10;

type Fraction = [numerator: number, denominator: number];

/** Narrows two bounds by their mediant, until one is the value or has too large a denominator. */
function toFraction(value: number): Fraction {
  let [a, b] = [Math.floor(value), 1];
  let [c, d] = [a + 1, 1];
  if (value === a) return [a, b];
  while (b <= LARGEST_DENOMINATOR && d <= LARGEST_DENOMINATOR) {
    const mediant = (a + c) / (b + d);
    if (value === mediant) {
      if (b + d <= LARGEST_DENOMINATOR) return [a + c, b + d];
      return b > d ? [a, b] : [c, d];
    }
    if (value < mediant) [c, d] = [a + c, b + d];
    else [a, b] = [a + c, b + d];
  }
  return b > LARGEST_DENOMINATOR ? [c, d] : [a, b];
}

/** A quantity as a cook reads it: 2, "1/3" or "1 1/2". */
export function parseQuantity(value?: number): number | string {
  const [numerator, denominator] = toFraction(Number(value) || 0);
  const whole = Math.floor(numerator / denominator);
  const rest = numerator - whole * denominator;
  return rest ? `${whole ? `${whole} ` : ""}${rest}/${denominator}` : whole;
}
