/*
 * Draws a halved apple on a green disc, from back to front, so that later shapes cover earlier
 * ones. The gradients are described once for the module, and `usePaints` turns them into
 * definitions with ids for each mounted copy. The caller's props come last on `Svg` and so win
 * over the default size.
 */
import { Circle, Ellipse, Path, Svg, type SvgProps } from "../../../platform/svg";
import { stroked } from "./outlines";
import { linear, usePaints } from "./usePaints";

/**
 * `disc` runs from the upper right (85%, 15%) to the lower left (15%, 85%); the others use the
 * default direction, straight down.
 */
const paints = {
  core: linear(["#FFE372", "#F7E6AC"]),
  disc: linear(["#B4EC51", "#429321"], [85, 15, 15, 85]),
  flesh: linear(["#FFF4C7", "#FFFAE5"]),
  skin: linear(["#F5515F", "#9F041B"]),
};

export function Calories(props: SvgProps) {
  const [defs, paint] = usePaints(paints);
  return (
    <Svg height={35} viewBox="0 0 34 35" width={34} {...props}>
      {defs}
      <Circle cx={17} cy={17.5} fill={paint.disc} r={17} />
      <Ellipse cx={17} cy={28.3} fill="#266208" rx={8.5} ry={1.7} />
      <Path d="M17 12q0-3-1.5-4.8" {...stroked("#8C532C", 1.2)} />
      <Path d="M17.2 9.6c0-3.5 2.5-5 6-4.8 0 3.5-2.5 5.2-6 4.8z" fill="#337810" />
      <Path d="M17.2 9.6c0-3.5 2.5-5 6-4.8z" fill="#E3FFB9" />
      <Path d="M17.2 12c-5-3.2-10.7 .2-10 6.6c.7 6.4 5.2 10.4 10 8.6z" fill={paint.skin} />
      <Path d="M17 12c5-3.2 10.5 .2 9.8 6.6c-.7 6.4-5 10.4-9.8 8.6z" fill="#A0051C" />
      <Path d="M17 12.9c4.6-3 9.5 0 8.9 5.6c-.6 5.8-4.5 9.4-8.9 7.8z" fill={paint.flesh} />
      <Path d="M17 14.8c5.8 2 5.8 7.4 0 9.4z" fill={paint.core} />
      <Path
        d="M18.3 16.6c2.2 1.2 1.8 2.8 .8 2.7s-1.1-1.2-.8-2.7zM18.3 22.4c2.2-1 1.8-2.6 .8-2.5s-1.1 1.1-.8 2.5z"
        fill="#8C532C"
      />
      <Path d="M9.8 17.5q0-3 2.4-4" opacity={0.6} {...stroked("#FFFAE5", 1)} />
    </Svg>
  );
}
