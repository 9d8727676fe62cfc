import { type ReactElement, useId } from "react";
import { ClipPath, Defs, LinearGradient, Path, RadialGradient, Stop } from "../../../platform/svg";
import { mapObjectValues } from "../../utils/records";

type Paint = (id: string) => ReactElement;

const stops = (colors: string[], lastOpacity = 1) =>
  colors.map((color, index) => {
    const offset = index / (colors.length - 1);
    return <Stop key={offset} offset={offset} stopColor={color} stopOpacity={offset === 1 ? lastOpacity : 1} />;
  });

/** Evenly spaced colours, from top to bottom unless two points are given, in percent of the shape. */
export const linear =
  (colors: string[], [x1, y1, x2, y2] = [0, 0, 0, 100]): Paint =>
  (id) => (
    <LinearGradient id={id} key={id} x1={`${x1}%`} x2={`${x2}%`} y1={`${y1}%`} y2={`${y2}%`}>
      {stops(colors)}
    </LinearGradient>
  );

/** A colour that fades to nothing around a point, in percent of the shape. */
export const glow =
  (color: string, x: number, y: number, radius: number): Paint =>
  (id) => (
    <RadialGradient cx={`${x}%`} cy={`${y}%`} fx={`${x}%`} fy={`${y}%`} id={id} key={id} r={`${radius}%`}>
      {stops([color, color], 0)}
    </RadialGradient>
  );

export const clip =
  (outline: string): Paint =>
  (id) => (
    <ClipPath id={id} key={id}>
      <Path d={outline} />
    </ClipPath>
  );

/**
 * The definitions of a drawing's gradients and clips, and the value by which a shape refers to each.
 * Each drawing gets ids of its own: in a browser they hold for the whole page, and one on a hidden screen paints nothing.
 */
export function usePaints<Name extends string>(paints: Record<Name, Paint>) {
  const prefix = useId();
  const defs = <Defs>{Object.entries<Paint>(paints).map(([name, paint]) => paint(prefix + name))}</Defs>;
  return [defs, mapObjectValues(paints, (name) => `url(#${prefix}${name})`)] as const;
}
