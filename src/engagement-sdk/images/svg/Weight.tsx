/*
 * Draws a bathroom scale on a round disc. The body of the scale reaches down to y 37, beyond the
 * disc's lowest point at 34, and a clip trims it to the disc's edge. The dial is painted after the
 * clipped group and covers the top of the body.
 */
import { Circle, G, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { circleOutline, stroked } from "./outlines";
import { clip, linear, usePaints } from "./usePaints";

/**
 * `disc` changes colour within the top 20% and then keeps its last one. `platform` runs from left
 * to right with its three colours at 0, 50 and 100%. `edge` repeats the centre and radius of the
 * disc, so the two must change together.
 */
const paints = {
  disc: linear(["#FFA076", "#FF5E68"], [0, 0, 0, 20]),
  edge: clip(circleOutline(17, 17, 17)),
  footpad: linear(["#FFF0AF", "#FD7"]),
  frame: linear(["#FD7", "#E67F38"]),
  platform: linear(["#F4B35B", "#FD7", "#F4B35B"], [0, 0, 100, 0]),
};

export function Weight(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={34} viewBox="0 0 34 34" width={34} {...props}>
      {defs}
      <Circle cx={17} cy={17} fill={paint.disc} r={17} />
      <G clipPath={paint.edge}>
        <Rect fill={paint.frame} height={30} rx={6} width={26} x={4} y={7} />
        <Rect fill={paint.platform} height={27} rx={4.5} width={22.6} x={5.7} y={8.7} />
        <Rect
          fill={paint.footpad}
          height={12}
          rx={3.2}
          stroke="#F4B35B"
          strokeWidth={0.5}
          width={6.4}
          x={8.8}
          y={20.5}
        />
        <Rect
          fill={paint.footpad}
          height={12}
          rx={3.2}
          stroke="#F4B35B"
          strokeWidth={0.5}
          width={6.4}
          x={18.8}
          y={20.5}
        />
      </G>
      <Circle cx={17} cy={12} fill="#FFFFFF" r={6.4} stroke="#F4B35B" strokeWidth={1.3} />
      <Path d="M12.2 12h1.1M13.6 8.6l.8 .8M17 7.2v1.1M20.4 8.6l-.8 .8M21.8 12h-1.1" {...stroked("#4399FA", 0.7)} />
      <Circle cx={17} cy={13} fill="#F7E6AC" r={1.9} />
      <Path d="M17 13l1.3-3.5" {...stroked("#3CDCFC", 1.1)} />
    </Svg>
  );
}
