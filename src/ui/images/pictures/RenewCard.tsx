/*
 * Draws a calendar page with a round badge of two circling arrows over its lower right corner.
 */
import { Circle, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/**
 * The second arrow is the first after a half turn about the badge's centre (46, 46): a point at x
 * 39.5 has its partner at 92 - 39.5 = 52.5. Move both together.
 */
export const RenewCard = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <Rect fill={palette.white} height={44} rx={6} stroke={palette.blue} strokeWidth={3} width={48} x={5} y={10} />
    <Path d="M5 16a6 6 0 0 1 6-6h36a6 6 0 0 1 6 6v7H5z" fill={palette.blue} />
    <Path d="M17 5v10M41 5v10" stroke={palette.navy} strokeLinecap="round" strokeWidth={4} />
    <Path d="M14 31h6M26 31h6M38 31h6M14 39h6M26 39h4" stroke={palette.line} strokeLinecap="round" strokeWidth={4} />
    <Circle cx={46} cy={46} fill={palette.coral} r={14} />
    <Path
      d="M39.5 46a6.5 6.5 0 0 1 11.5-4M52.5 46a6.5 6.5 0 0 1-11.5 4"
      fill="none"
      stroke={palette.white}
      strokeLinecap="round"
      strokeWidth={2.5}
    />
    <Path d="M52.5 38v5h-5zM39.5 54v-5h5z" fill={palette.white} />
  </Picture>
);
