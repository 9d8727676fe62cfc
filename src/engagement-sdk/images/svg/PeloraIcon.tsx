/*
 * Draws a small smiling face in a blue hood. The eyes are strokes only 0.1 long, which their round
 * ends turn into dots.
 */
import { Circle, Path, Svg, type SvgProps } from "../../../platform/svg";
import { stroked } from "./outlines";
import { linear, usePaints } from "./usePaints";

/**
 * Above 72% of the circle's height the first colour holds, so the tint is confined to the chin.
 */
const paints = { chin: linear(["#FFFFFF", "#3DE2F6"], [0, 72, 0, 100]) };

export function PeloraIcon(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={30} viewBox="0 0 37 30" width={37} {...props}>
      {defs}
      <Path
        d="M18.5 0C27 0 33 6.5 33 15c0 5 1 8.5 4 11-3 1.3-6 1.2-8.5 .2C26 28.6 22.5 30 18.5 30S11 28.6 8.5 26.2C6 27.2 3 27.3 0 26c3-2.5 4-6 4-11C4 6.5 10 0 18.5 0z"
        fill="#1755A8"
      />
      <Circle cx={18.5} cy={16} fill={paint.chin} r={11} />
      <Path d="M14.3 14h.1M22.6 14h.1" {...stroked("#1755A8", 3.2)} />
      <Path d="M15.3 18.5q3.2 2.8 6.4 0" {...stroked("#3EE2F7", 1.6)} />
    </Svg>
  );
}
