/*
 * Draws a round badge with a star and two ribbon ends. Its fills are plain colours, so it needs no
 * ids and no hook.
 */
import { Circle, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { starOutline } from "./outlines";

/**
 * The corner radius of 30 turns the 60 by 60 rectangle into a disc.
 */
export const RewardsCompleted = (props: SvgProps) => (
  <Svg height={60} viewBox="0 0 60 60" width={60} {...props}>
    <Rect fill="#007EA8" height={60} rx={30} width={60} />
    <Circle cx={30} cy={30} fill="#44E2FF" r={25.5} />
    <Circle cx={30} cy={30} fill="#007EA8" r={22.5} />
    <Path d="M23 32l-4 12 5-1 3 4 3-10 3 10 3-4 5 1-4-12z" fill="#FAFAFA" />
    <Circle cx={30} cy={25.5} fill="#FAFAFA" r={11.5} stroke="#007EA8" strokeWidth={1.5} />
    <Path d={starOutline(30, 26, 7.2)} fill="#007EA8" />
  </Svg>
);
