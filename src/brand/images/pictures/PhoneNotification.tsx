import { Circle, G, Path, Rect } from "../../../platform/svg";
import type { PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Phone, PhoneCard } from "../parts/Phone";

/** A reminder that arrives on the phone. */
export const PhoneNotification = (props: PictureProps) => (
  <Phone {...props}>
    <Path d="M14 38h70" stroke={palette.white} strokeLinecap="round" strokeWidth={5} />
    <Circle cx={82} cy={146} fill={palette.sky} r={58} />
    <G transform="translate(82 148)">
      <Path d="M-30 22c8-8 8-16 8-28a22 22 0 0 1 44 0c0 12 0 20 8 28z" fill={palette.sun} />
      <Rect fill={palette.navy} height={8} rx={4} width={68} x={-34} y={20} />
      <Path d="M-9 31a9 9 0 0 0 18 0z" fill={palette.navy} />
      <Circle cx={24} cy={-26} fill={palette.coral} r={13} />
      <Path d="M22-31l3-2v14" fill="none" stroke={palette.white} strokeLinecap="round" strokeWidth={3} />
    </G>
    {[226, 282].map((y, index) => (
      <PhoneCard key={y} y={y}>
        <Rect fill={index ? palette.mint : palette.teal} height={24} rx={6} width={24} x={10} y={12} />
        <Path d="M46 18h58M46 30h80" stroke={palette.line} strokeLinecap="round" strokeWidth={5} />
      </PhoneCard>
    ))}
  </Phone>
);
