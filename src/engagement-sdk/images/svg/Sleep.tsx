/*
 * Draws a bed inside a round frame. Everything lies in one clipped group and is painted from back
 * to front: backdrop, lights, headboard and its posts, pillows, blanket, confetti, then the
 * footboard with its posts. The dots come from tables of outlines by colour, the posts from a
 * helper that uses the paints of this copy.
 */
import { Circle, G, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { circleOutline, stroked } from "./outlines";
import { clip, glow, linear, usePaints } from "./usePaints";

/**
 * `light` and `shade` fade to transparent, so each is laid over a shape that is already filled.
 */
const paints = {
  edge: clip(circleOutline(30.5, 31, 29.887)),
  footboard: linear(["#4C1C83", "#110744"]),
  headboard: linear(["#B746BD", "#4C1C83"]),
  knob: linear(["#FFEE95", "#B746BD"]),
  light: glow("#FFEE95", 50, 15, 70),
  linen: linear(["#FFFFFF", "#DBACBF"]),
  post: linear(["#FD726D", "#B746BD"]),
  shade: glow("#B746BD", 100, 70, 60),
};

const blanket = "M19.5 28.5h29v8L39 49H10v-9q0-3 2.5-5z";

/** The lights behind the bed, then the confetti on its blanket. */
const lights = {
  "#F88E77": "M9 24h.1M44 8h.1",
  "#FEF3CE": "M6 33h.1M55 39h.1M15 13h.1",
  "#FFD17F": "M50 48h.1M30 56h.1",
  "#FFE285": "M56 28h.1M42 55h.1",
};
const confetti = {
  "#3CDCFC": "M20 34h.1M42 37h.1",
  "#4399FA": "M27 35h.1M44 33h.1",
  "#6548E2": "M33 33.5h.1",
  "#6FCFB5": "M38 34h.1M24 32.5h.1",
  "#FFFFFF": "M41.5 41h.1",
};

/**
 * Each `h.1` is a line whose round ends make it a dot about `size` wide. Dots of one colour share
 * a path, with the colour as its key.
 */
const dots = (places: Record<string, string>, size: number) =>
  Object.entries(places).map(([color, outline]) => <Path d={outline} key={color} {...stroked(color, size)} />);

export function Sleep(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  // `x` is the middle of the post: `post(22, 15, 16)` fills x 20.6 to 23.4 and y 15 to 31, with
  // the knob centred at y 14.
  const post = (x: number, top: number, height: number) => (
    <>
      <Rect fill={paint.post} height={height} rx={1} width={2.8} x={x - 1.4} y={top} />
      <Circle cx={x} cy={top - 1} fill={paint.knob} r={2.2} />
    </>
  );
  return (
    <Svg height={62} viewBox="0 0 61 62" width={61} {...props}>
      {defs}
      <G clipPath={paint.edge}>
        <Rect fill="#ED9A6A" height={62} width={61} />
        <Rect fill={paint.light} height={62} width={61} />
        {dots(lights, 2.2)}
        <Path d="M22 18q13.5-10 27 0v14H22z" fill={paint.headboard} />
        {post(22, 15, 16)}
        {post(49, 15, 26)}
        <Rect fill={paint.linen} height={8} rx={3} width={11.5} x={23} y={21.5} />
        <Rect fill={paint.linen} height={8} rx={3} width={11.5} x={35.3} y={21.5} />
        <Path d={blanket} fill={paint.linen} />
        <Path d={blanket} fill={paint.shade} opacity={0.35} />
        {dots(confetti, 1.5)}
        <Path d="M11 41q13.5-6 27 0v8.5H11z" fill={paint.footboard} />
        {post(11, 37, 16)}
        {post(38, 37, 16)}
      </G>
    </Svg>
  );
}
