/*
 * Draws a clipboard whose sheet bears a medical cross and two lines of writing.
 */
import { Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/**
 * Later shapes cover earlier ones: board, sheet, clip. The cross spans x 24 to 40, centred at 32.
 */
export const MedicalClipboard = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <Rect fill={palette.teal} height={52} rx={6} width={44} x={10} y={8} />
    <Rect fill={palette.white} height={40} rx={2} width={34} x={15} y={15} />
    <Rect fill={palette.navy} height={9} rx={3} width={20} x={22} y={4} />
    <Path d="M29 20h6v5h5v6h-5v5h-6v-5h-5v-6h5z" fill={palette.coral} />
    <Path d="M21 43h22M21 49h14" stroke={palette.line} strokeLinecap="round" strokeWidth={3} />
  </Picture>
);
