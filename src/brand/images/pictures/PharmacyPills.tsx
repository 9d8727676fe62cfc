/*
 * Sets a small bottle beside a tilted capsule. The capsule is drawn around its group's origin, so
 * the rotation turns it about its own middle, which the translate puts at (49, 44).
 */
import { G, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { PillBottle } from "../parts/PillBottle";

export const PharmacyPills = (props: PictureProps) => (
  <Picture {...props} size={[64, 64]}>
    <PillBottle scale={0.62} x={4} y={4} />
    <G transform="translate(49 44) rotate(35)">
      <Rect fill={palette.coral} height={26} rx={6.5} width={13} x={-6.5} y={-13} />
      <Rect fill={palette.white} height={13} stroke={palette.coral} width={13} x={-6.5} y={0} rx={6.5} />
    </G>
  </Picture>
);
