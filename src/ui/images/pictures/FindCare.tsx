/*
 * Draws a magnifying glass with a heart in its lens.
 */
import { Circle, Path } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/**
 * The handle is painted first: it starts at (42, 42), about 21 from the lens centre, so the lens
 * covers its inner end.
 */
export const FindCare = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <Path d="M42 42l15 15" stroke={palette.navy} strokeLinecap="round" strokeWidth={7} />
    <Circle cx={27} cy={27} fill={palette.sky} r={21} stroke={palette.blue} strokeWidth={5} />
    <Path
      d="M27 39c-8-5-12-9.5-12-14.500a6.3 6.3 0 0 1 12-3 6.3 6.3 0 0 1 12 3c0 5-4 9.5-12 14.500z"
      fill={palette.coral}
    />
  </Picture>
);
