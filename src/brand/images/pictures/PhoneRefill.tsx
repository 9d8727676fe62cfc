import { Circle, Path, Rect } from "../../../platform/svg";
import type { PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Phone, PhoneCard } from "../parts/Phone";
import { PillBottle } from "../parts/PillBottle";

/** Prescriptions picked for a refill. */
export const PhoneRefill = (props: PictureProps) => (
  <Phone {...props}>
    <Path d="M14 38h92" stroke={palette.white} strokeLinecap="round" strokeWidth={5} />
    {[64, 120, 176].map((y, index) => (
      <PhoneCard key={y} y={y}>
        <Circle
          cx={20}
          cy={24}
          fill={index < 2 ? palette.teal : palette.white}
          r={10}
          stroke={index < 2 ? palette.teal : palette.line}
          strokeWidth={2}
        />
        {index < 2 && (
          <Path
            d="M15 24l4 4 7-8"
            fill="none"
            stroke={palette.white}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={2.8}
          />
        )}
        <Path d="M42 18h58M42 30h84" stroke={palette.line} strokeLinecap="round" strokeWidth={5} />
      </PhoneCard>
    ))}
    <Rect fill={palette.blue} height={36} rx={6} width={88} x={10} y={246} />
    <Path d="M26 264h56" stroke={palette.white} strokeLinecap="round" strokeWidth={5} />
    <PillBottle scale={1.15} x={101} y={244} />
  </Phone>
);
