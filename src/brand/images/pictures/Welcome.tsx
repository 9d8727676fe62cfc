import { Circle, Ellipse, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Person } from "../parts/Person";

/** A family in front of its home. */
export const Welcome = (props: PictureProps) => (
  <Picture {...props} size={[320, 300]}>
    <Circle cx={160} cy={150} fill={palette.mist} r={148} />
    <Circle cx={246} cy={62} fill={palette.sun} r={22} />
    <Path d="M60 92a14 14 0 0 1 14-14 18 18 0 0 1 34 0 14 14 0 0 1 4 27H70a13 13 0 0 1-10-13z" fill={palette.white} />
    <Path
      d="M72 150L160 78l88 72"
      fill="none"
      stroke={palette.teal}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={14}
    />
    <Path d="M88 146l72-58 72 58v100H88z" fill={palette.sky} />
    <Rect fill={palette.white} height={26} rx={3} width={26} x={147} y={118} />
    <Path d="M160 118v26M147 131h26" stroke={palette.line} strokeWidth={3} />
    <Person hair="#3a2a22" hairStyle="long" shirt={palette.coral} skin="#c68863" x={112} y={168} />
    <Person hair="#1f1b1a" shirt={palette.blue} skin="#8d5a3c" x={212} y={162} />
    <Person hair="#1f1b1a" hairStyle="curly" scale={0.72} shirt={palette.sun} skin="#a66f4b" x={162} y={206} />
    <Path d="M30 272c60-10 200-10 260 0 6 8 2 22-14 22H44c-16 0-20-14-14-22z" fill={palette.teal} />
    <Ellipse cx={44} cy={250} fill={palette.teal} rx={18} ry={26} />
    <Ellipse cx={278} cy={254} fill={palette.teal} rx={15} ry={22} />
    <Path d="M160 62c-9-6-14-11-14-17a7.5 7.5 0 0 1 14-4 7.5 7.5 0 0 1 14 4c0 6-5 11-14 17z" fill={palette.coral} />
  </Picture>
);
