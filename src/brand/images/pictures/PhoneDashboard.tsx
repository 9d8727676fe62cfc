/*
 * Fills the phone frame with a header, three cards and a tab bar, in the coordinates of the
 * frame's screen. Later shapes cover earlier ones, so the white panel at the bottom has to come
 * before the tab bar that stands on it.
 */
import { Circle, Path, Rect } from "../../../platform/svg";
import type { PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Phone, PhoneCard } from "../parts/Phone";
import { TabBar } from "../parts/TabBar";

/**
 * The card's top is y less 10, so the cards start at 102, 158 and 214, with gaps of 8 at the
 * default height of 48. The last ends at 262, above the bar at 272.
 */
const cards = [
  { color: palette.teal, sign: "M20 34c-6-4-9-7-9-11a4.7 4.7 0 0 1 9-2 4.7 4.7 0 0 1 9 2c0 4-3 7-9 11z", y: 112 },
  { color: palette.coral, sign: "M17 15h6v6h6v6h-6v6h-6v-6h-6v-6h6z", y: 168 },
  { color: palette.blue, sign: "M11 17h18v14H11z", y: 224 },
];

/** The app's home screen. */
export const PhoneDashboard = (props: PictureProps) => (
  <Phone {...props}>
    <Path d="M14 38h70" stroke={palette.white} strokeLinecap="round" strokeWidth={5} />
    <Circle cx={142} cy={36} fill={palette.white} r={8} />
    <Rect fill={palette.blue} height={42} width={164} y={49} />
    <Path d="M14 62h96M14 75h60" stroke={palette.sky} strokeLinecap="round" strokeWidth={6} />
    {cards.map(({ color, sign, y }) => (
      <PhoneCard key={y} y={y - 10}>
        <Path d={sign} fill={color} />
        <Path d="M42 18h66M42 30h84" stroke={palette.line} strokeLinecap="round" strokeWidth={5} />
      </PhoneCard>
    ))}
    <Path d="M0 272h164v51a21 21 0 0 1-21 21H21a21 21 0 0 1-21-21z" fill={palette.white} />
    <TabBar active="home" tabs={["home", "idCard", "more"]} width={164} y={272} />
  </Phone>
);
