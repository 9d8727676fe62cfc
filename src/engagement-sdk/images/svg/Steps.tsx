/*
 * Draws a sports shoe on a gradient disc. The shoe has coordinates of its own around an origin
 * near its middle, and a single group fits it to the disc, so its parts can be edited without
 * regard to the tilt.
 */
import { Circle, G, Path, Svg, type SvgProps } from "../../../platform/svg";
import { stroked } from "./outlines";
import { linear, usePaints } from "./usePaints";

const paints = { disc: linear(["#3EE2F7", "#6548E2"]) };

/**
 * The transforms apply from right to left: shrink, turn by 22 degrees, then move. The sole, 67
 * units long, ends up about 29 long on a disc 34 wide.
 */
export function Steps(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={34} viewBox="0 0 36 34" width={36} {...props}>
      {defs}
      <Circle cx={17} cy={17} fill={paint.disc} r={17} />
      <G transform="translate(21 16.5) rotate(22) scale(.43)">
        <Path d="M-27-17l24-3v14h-24z" fill="#EFDED5" />
        <Path d="M-29-12l-2-11q3-3 6 0l3 8z" fill="#CC5606" />
        <Path d="M-31 11l2-26q1-4 5-2q7 9 15 0l3-4q3-2 5 2q7 13 24 17q10 3 10 13z" fill="#F2BC36" />
        <Path d="M20-3q13 3 13 13H14q0-9 6-13zM-31 11l1-17q11 3 12 17z" fill="#FFE45F" />
        <Path d="M-18-5h.1M-13-1h.1M-13 5h.1M-8 2h.1M-3 5h.1M2 3h.1M8 5h.1M-10-5h.1" {...stroked("#DB8216", 2.2)} />
        <Path d="M1-14l-6 4M6-9l-5 5M12-5l-4 5" {...stroked("#FFFFFF", 2.6)} />
        <Path d="M-33 9h67q1 8-10 8h-51q-7 0-6-8z" fill="#CC5606" />
        <Path d="M-32.5 9h66" {...stroked("#A52F00", 1.4)} />
      </G>
    </Svg>
  );
}
