/*
 * Draws a mortar with its pestle and a white cross on the bowl.
 */
import { Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/**
 * The pestle comes first, so that the rim, from y 26 to 33, hides its lower end at y 28.
 */
export const Mortar = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <Path d="M34 28L48 7" stroke={palette.navy} strokeLinecap="round" strokeWidth={7} />
    <Path d="M8 30h48c0 12-6 20-14 23H22C14 50 8 42 8 30z" fill={palette.blue} />
    <Rect fill={palette.teal} height={7} rx={3.5} width={56} x={4} y={26} />
    <Rect fill={palette.navy} height={6} rx={3} width={28} x={18} y={52} />
    <Path d="M29.5 36h5v4h4v5h-4v4h-5v-4h-4v-5h4z" fill={palette.white} />
  </Picture>
);
