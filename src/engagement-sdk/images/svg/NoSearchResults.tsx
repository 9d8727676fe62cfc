/*
 * Draws a page under a magnifying glass, with pale cards scattered behind it. Thicker text lines
 * are painted over the glass and clipped to it, which makes them look enlarged.
 */
import { Circle, G, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { circleOutline, stroked } from "./outlines";
import { clip, usePaints } from "./usePaints";

/**
 * The rim has radius 33 and a stroke of 7, so its inner edge lies at 29.5. Clipping at 30 lets the
 * lines just reach it.
 */
const paints = { lens: clip(circleOutline(150, 98, 30)) };

/**
 * x, y, width, height and opacity. x is the React key as well, so no two cards may share it.
 */
const cards = [
  [0, 58, 40, 50, 0.161],
  [30, 8, 30, 38, 0.264],
  [46, 66, 22, 28, 0.372],
  [24, 118, 30, 38, 0.264],
  [62, 140, 22, 28, 0.161],
  [70, 12, 104, 136, 0.372],
  [184, 2, 40, 50, 0.161],
  [194, 62, 22, 28, 0.372],
  [224, 66, 30, 38, 0.264],
  [212, 116, 40, 50, 0.161],
];

export function NoSearchResults(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={168} viewBox="0 0 254 168" width={254} {...props}>
      {defs}
      {cards.map(([x, y, width, height, opacity]) => (
        <Rect fill="#44E2FF" height={height} key={x} opacity={opacity} rx={width / 8} width={width} x={x} y={y} />
      ))}
      <Rect fill="#FFFFFF" height={124} rx={8} width={92} x={76} y={18} />
      <Path d="M90 38h36M90 54h64M90 68h56M90 82h64M90 96h50M90 110h64M90 124h30" {...stroked("#2FB7E0", 4)} />
      <Path d="M174 122l26 28" {...stroked("#01496E", 12)} />
      <Circle cx={150} cy={98} fill="#FFFFFF" r={33} stroke="#01496E" strokeWidth={7} />
      <G clipPath={paint.lens}>
        <Path d="M110 79h52M110 98h34M110 117h52" {...stroked("#2FB7E0", 8)} />
      </G>
    </Svg>
  );
}
