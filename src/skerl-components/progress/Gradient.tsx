import { LinearGradient, type LinearGradientProps } from "../../platform/gradient";

/** A linear gradient over a list of any length: one colour is a plain fill. */
export function Gradient({ colors, ...props }: Omit<LinearGradientProps, "colors"> & { colors: string[] }) {
  const [first = "transparent", second = first, ...others] = colors;
  return <LinearGradient {...props} colors={[first, second, ...others]} />;
}
