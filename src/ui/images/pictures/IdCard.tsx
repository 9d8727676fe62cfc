/*
 * Draws an identity card with a figure on the left and three lines of text on the right.
 */
import { Circle, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/**
 * The blue band repeats the card's corner radius of 6, so both must change together.
 */
export const IdCard = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <Rect fill={palette.sky} height={40} rx={6} width={56} x={4} y={12} />
    <Path d="M4 18a6 6 0 0 1 6-6h44a6 6 0 0 1 6 6v4H4z" fill={palette.blue} />
    <Circle cx={19} cy={33} fill={palette.teal} r={5} />
    <Path d="M10 47c0-5 4-8 9-8s9 3 9 8z" fill={palette.teal} />
    <Path d="M35 31h18M35 38h18M35 45h11" fill="none" stroke={palette.navy} strokeLinecap="round" strokeWidth={3} />
  </Picture>
);
