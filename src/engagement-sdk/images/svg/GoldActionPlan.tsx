/*
 * Draws a golden shield with a lettered band, flags and stars. Repeated parts come from tables of
 * positions, and the order of the shapes decides what covers what: the band is painted after the
 * poles and before the letters.
 */
import { G, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { starOutline, stroked } from "./outlines";
import { linear, usePaints } from "./usePaints";

const paints = {
  gold: linear(["#FFE45F", "#DB8216"]),
  pole: linear(["#FFFFFF", "#FFF4C6"]),
  rim: linear(["#FFEE9D", "#DB8216"]),
  shadedGold: linear(["#FFE45F", "#C26D06"]),
};

/**
 * Left edge and top of each pole. The height is `54 - top`, so the pole that starts at 31 is 23
 * long and each ends at y 54. The band starts at 52 and hides the last two units.
 */
const poles = [
  [20, 31],
  [34, 21],
  [48, 27],
];
/**
 * Centres of the stars. The x values are also the React keys, so they have to differ.
 */
const stars = [
  [15, 11],
  [30, 6.5],
  [46, 6.5],
  [61, 11],
];
/**
 * Strokes instead of a text element, so the device's fonts have no say in their shape.
 */
const letters =
  "M26.5 56.3a3.4 3.7 0 1 0 1 3.2h-2.7M34.3 55.3a3.3 3.7 0 0 0 0 7.4a3.3 3.7 0 0 0 0-7.4M41.2 55.4v7.2h4.6M49.2 55.4v7.2h2a3.6 3.6 0 0 0 0-7.2z";

export function GoldActionPlan(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={82} viewBox="0 0 76 82" width={76} {...props}>
      {defs}
      <Path d="M0 55h14v14H0l4-7zM76 55H62v14h14l-4-7z" fill="#F0AB15" />
      <Path d="M8 15Q38 3 68 15v31c0 18-14 30-30 36C22 76 8 64 8 46z" fill={paint.rim} />
      <Path d="M12 18q13-5 26.2-5v64.5C24 72 12 62 12 46z" fill={paint.gold} />
      <Path d="M64 18q-13-5-26-5v64.5C52 72 64 62 64 46z" fill={paint.shadedGold} />
      {poles.map(([x, top]) => (
        <G key={x} transform={`translate(${x} ${top})`}>
          <Path d="M2 1l10 4-10 4z" {...stroked("#DB8216", 0.8)} fill={paint.gold} />
          <Rect fill={paint.pole} height={54 - top} rx={1.3} width={2.6} />
          <Path d="M0 11h2.6" fill="none" stroke="#E3AC42" />
          <Path d="M0 13h2.6" fill="none" stroke="#DB8216" />
        </G>
      ))}
      <Path d="M7 66h7v3zM69 66h-7v3z" fill="#CA642E" />
      <Rect fill="#FFE45F" height={14} rx={1} width={62} x={7} y={52} />
      <Path d={letters} {...stroked("#DE7944", 1.7)} />
      {stars.map(([x, y]) => (
        <Path d={starOutline(x, y, 5.8)} key={x} {...stroked("#FFFFFF", 1)} fill="#FFE45F" />
      ))}
    </Svg>
  );
}
