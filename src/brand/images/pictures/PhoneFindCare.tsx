/*
 * Draws a map with pins, a search field over it and two cards on a panel below, all inside the
 * phone frame's screen. The order of the shapes is their depth: roads lie on the mint ground, pins
 * on the roads, and the panel from y 232 covers the last 10 units of the map, which ends at 242.
 */
import { Circle, G, Path, Rect } from "../../../platform/svg";
import type { PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { Phone, PhoneCard } from "../parts/Phone";

/**
 * Here x and y are where a pin's tip points. The pin's path starts at the origin and rises 43
 * units, so scaling leaves the tip in place: the pin at y 128 with scale 0.8 tops out at 93.6,
 * just below the search field, which ends at 92. The x values must differ, as they are the React
 * keys.
 */
const pins = [
  { color: palette.teal, scale: 0.8, x: 42, y: 132 },
  { color: palette.coral, scale: 1.25, x: 88, y: 172 },
  { color: palette.teal, scale: 0.8, x: 130, y: 128 },
];

/** Doctors near the member, on a map. */
export const PhoneFindCare = (props: PictureProps) => (
  <Phone {...props}>
    <Rect fill={palette.mint} height={192} width={164} y={50} />
    <Path
      d="M0 96c50 12 90-14 164 10M52 50c-8 70 30 110 10 192M124 50c10 60-20 120 6 192M0 196c60-18 110 8 164-8"
      fill="none"
      stroke={palette.white}
      strokeWidth={9}
    />
    <Rect fill={palette.white} height={30} rx={15} stroke={palette.line} width={140} x={12} y={62} />
    <Circle cx={30} cy={76} fill="none" r={5.5} stroke={palette.blue} strokeWidth={2.5} />
    <Path d="M34 80l5 5M50 77h70" stroke={palette.blue} strokeLinecap="round" strokeWidth={2.5} />
    {pins.map(({ color, scale, x, y }) => (
      <G key={x} transform={`translate(${x} ${y}) scale(${scale})`}>
        <Path d="M0 0c-10-14-15-20-15-28a15 15 0 0 1 30 0c0 8-5 14-15 28z" fill={color} />
        <Path d="M-2.5-35h5v5h5v5h-5v5h-5v-5h-5v-5h5z" fill={palette.white} />
      </G>
    ))}
    <Path d="M0 232h164v91a21 21 0 0 1-21 21H21a21 21 0 0 1-21-21z" fill={palette.mist} />
    {[244, 292].map((y) => (
      <PhoneCard height={40} key={y} y={y}>
        <Circle cx={20} cy={20} fill={palette.sky} r={12} />
        <Circle cx={20} cy={17} fill={palette.blue} r={4} />
        <Path d="M13 27c0-7 14-7 14 0z" fill={palette.blue} />
        <Path d="M42 15h58M42 26h80" stroke={palette.line} strokeLinecap="round" strokeWidth={4.5} />
      </PhoneCard>
    ))}
  </Phone>
);
