/*
 * Draws a bottle from flat shapes in its own units, then lets the outer group place and size it.
 * The translate stands before the scale, so x and y stay in the caller's units: at scale 0.72 and
 * x 222 the bottle spans 222 to 265.2.
 */
import { G, Path, Rect } from "../../../platform/svg";
import { palette } from "../../../ui/images/palette";

interface Props {
  scale?: number;
  x: number;
  y: number;
}

/** A medicine bottle, 60 wide and 90 high. */
export const PillBottle = ({ scale = 1, x, y }: Props) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Rect fill={palette.sun} height={70} rx={10} width={56} x={2} y={20} />
    <Rect fill={palette.teal} height={20} rx={5} width={60} />
    <Path d="M12 5v10M21 5v10M30 5v10M39 5v10M48 5v10" stroke={palette.mint} strokeLinecap="round" strokeWidth={2} />
    <Rect fill={palette.white} height={36} width={56} x={2} y={38} />
    <Path d="M26 43h8v8h8v8h-8v8h-8v-8h-8v-8h8z" fill={palette.blue} />
  </G>
);
