import { Circle, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Person } from "../parts/Person";
import { PillBottle } from "../parts/PillBottle";

/** A pharmacist behind the counter. */
export const Pharmacist = (props: PictureProps) => (
  <Picture {...props} size={[320, 300]}>
    <Circle cx={160} cy={150} fill={palette.mist} r={148} />
    <Rect fill={palette.white} height={104} rx={6} stroke={palette.line} strokeWidth={2} width={232} x={44} y={64} />
    <Path d="M44 116h232" stroke={palette.line} strokeWidth={4} />
    {[58, 80, 102, 206, 228, 250].map((x, index) => (
      <Rect
        fill={[palette.teal, palette.coral, palette.sun][index % 3]}
        height={26}
        key={x}
        rx={3}
        width={16}
        x={x}
        y={88}
      />
    ))}
    {[58, 82, 208, 232].map((x, index) => (
      <Rect fill={index % 2 ? palette.blue : palette.mint} height={30} key={x} rx={4} width={20} x={x} y={136} />
    ))}
    <Path d="M152 22h16v14h14v16h-14v14h-16V52h-14V36h14z" fill={palette.teal} />
    <Person hair="#4a2c1d" hairStyle="bun" scale={1.35} shirt={palette.white} skin="#e2a982" x={160} y={132} />
    <Path d="M144 172l16 28 16-28" fill="none" stroke={palette.blue} strokeLinejoin="round" strokeWidth={5} />
    <Rect fill={palette.blue} height={62} rx={8} width={272} x={24} y={226} />
    <Rect fill={palette.navy} height={14} rx={7} width={288} x={16} y={218} />
    <PillBottle scale={0.72} x={222} y={153} />
    <Rect fill={palette.white} height={34} rx={4} stroke={palette.line} strokeWidth={2} width={46} x={56} y={184} />
    <Path d="M64 194h30M64 202h30M64 210h16" stroke={palette.teal} strokeLinecap="round" strokeWidth={2.5} />
  </Picture>
);
