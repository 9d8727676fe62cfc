import { Circle, Path, Rect } from "../../../platform/svg";
import type { PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Phone, PhoneCard } from "../parts/Phone";

/** A health profile being filled in. */
export const PhoneMedicalProfile = (props: PictureProps) => (
  <Phone {...props}>
    <Path d="M14 38h92" stroke={palette.white} strokeLinecap="round" strokeWidth={5} />
    <Circle cx={82} cy={104} fill={palette.sky} r={36} />
    <Circle cx={82} cy={94} fill={palette.blue} r={13} />
    <Path d="M56 129c2-25 50-25 52 0a36 36 0 0 1-52 0z" fill={palette.blue} />
    <PhoneCard height={62} y={152}>
      <Path
        d="M10 34h30l8-18 13 32 10-22 6 8h57"
        fill="none"
        stroke={palette.coral}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={4}
      />
    </PhoneCard>
    {[224, 262, 300].map((y, index) => (
      <PhoneCard height={32} key={y} y={y}>
        <Rect
          fill={index < 2 ? palette.teal : palette.white}
          height={16}
          rx={4}
          stroke={index < 2 ? palette.teal : palette.line}
          strokeWidth={2}
          width={16}
          x={11}
          y={8}
        />
        {index < 2 && (
          <Path d="M15 16l3 3 5-6" fill="none" stroke={palette.white} strokeLinecap="round" strokeWidth={2.4} />
        )}
        <Path d="M40 16h84" stroke={palette.line} strokeLinecap="round" strokeWidth={5} />
      </PhoneCard>
    ))}
  </Phone>
);
