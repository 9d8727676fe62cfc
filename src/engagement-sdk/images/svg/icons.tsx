/*
 * Draws the small icons in flat colours, so none of them needs ids for paints. Factories serve the
 * icons that share a form: `glyph` leaves the fill to the `Svg`, while `padlock` and `watch` fix
 * the colour of each variant. The caller's props are spread after the defaults and can change the
 * size. The circle shape is imported as `Disc` because an icon here is called `Circle`.
 */
import { Circle as Disc, G, Path, Rect, Svg, type SvgProps } from "../../../platform/svg";
import { circleOutline, radialOutline, stroked } from "./outlines";

const grid = { height: 24, viewBox: "0 0 24 24", width: 24 };

/** An icon that takes the caller's `fill`. */
const glyph = (outline: string, defaults: SvgProps) => (props: SvgProps) => (
  <Svg {...grid} {...defaults} {...props}>
    <Path d={outline} fillRule="evenodd" />
  </Svg>
);

/**
 * Height and width replace those of `grid` but the `viewBox` stays, so the outline is drawn half
 * as large again. The plus is a hole in the disc.
 */
export const AddIcon = glyph(`${circleOutline(12, 12, 10)}M10.9 6.5h2.2v4.4h4.4v2.2h-4.4v4.4h-2.2v-4.4H6.5v-2.2h4.4z`, {
  fill: "#286ce2",
  height: 36,
  width: 36,
});
export const ArrowRightIcon = glyph("M3 11.2h12V7.5l6.5 4.5-6.5 4.5v-3.7H3z", { fill: "#0475ba" });
export const Caret = glyph("M9.3 5l7 7-7 7-1.6-1.6 5.4-5.4-5.4-5.4z", { fill: "#286ce2" });
export const ExclamationPoint = glyph(
  `M10.2 4.8a1.8 1.8 0 0 1 3.6 0l-.5 9a1.3 1.3 0 0 1-2.6 0z${circleOutline(12, 19, 1.9)}`,
  { fill: "white" },
);

/**
 * Without a `viewBox`, the percentages are what makes the disc follow the caller's size.
 */
export const Circle = (props: SvgProps) => (
  <Svg height={200} width={200} {...props}>
    <Disc cx="50%" cy="50%" fill="#0d6a97" r="50%" />
  </Svg>
);

export const CloseIcon = (props: SvgProps) => (
  <Svg height={15} viewBox="0 0 16 15" width={16} {...props}>
    <Path
      d="M1.2 2.3A1.13 1.13 0 0 1 2.8 .7L8 5.9L13.2 .7a1.13 1.13 0 0 1 1.6 1.6L9.6 7.5l5.2 5.2a1.13 1.13 0 0 1-1.6 1.6L8 9.1l-5.2 5.2a1.13 1.13 0 0 1-1.6-1.6L6.4 7.5z"
      fill="#3372E3"
      fillRule="evenodd"
    />
  </Svg>
);

export const InfoIcon = (props: SvgProps) => (
  <Svg {...grid} {...props}>
    <Disc cx={12} cy={12} r={11.25} {...stroked("#007ea8", 1.5)} />
    <Disc cx={12} cy={7} fill="#007ea8" r={1.3} />
    <Path d="M12 11v6.5" {...stroked("#007ea8", 2)} />
  </Svg>
);

/**
 * Six distances repeated eight times give 48 corners, 7.5 degrees apart, so a tooth and its gap
 * take 45 degrees. The last, first and second distance, each 10.8, form one tooth, which puts the
 * first tooth's middle straight up.
 */
export const SettingsIcon = (props: SvgProps) => (
  <Svg {...grid} {...props}>
    <Path
      d={radialOutline(12, 12, [10.8, 10.8, 8, 7.9, 8, 10.8], 8) + circleOutline(12, 12, 3.5)}
      {...stroked("#286CE2", 1.765)}
    />
  </Svg>
);

export const Trash = (props: SvgProps) => (
  <Svg height={25} viewBox="0 0 23 25" width={23} {...props}>
    <Path
      d="M1.5 5.5h20M8 5.5V3q0-1.5 1.5-1.5h4Q15 1.5 15 3v2.5M4 5.5l1 16q.1 2 2 2h9q1.9 0 2-2l1-16M9.3 10v9M13.7 10v9"
      {...stroked("#D0021B", 1.7)}
    />
  </Svg>
);

/** Has no size of its own. */
const padlock = (color: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 22 25" {...props}>
    <Path d="M5.5 11V7a5.5 5.5 0 0 1 11 0v4" {...stroked(color, 2.556)} />
    <Rect {...stroked(color, 1.433)} fill={color} height={13} rx={2.5} width={19} x={1.5} y={11} />
  </Svg>
);

export const GatekeeperLock = padlock("#CB2A73");
export const GatekeeperLockBlack = padlock("#4A4A4A");

/**
 * The shift by 2 makes room for the stroke, half of which lies outside its outline: 2 less 1.64
 * leaves 0.36 to the edge of the view box.
 */
const watch = (color: string) => (props: SvgProps) => (
  <Svg height={64} viewBox="0 0 39 64" width={39} {...props}>
    <G transform="translate(2 2)">
      <G {...stroked(color, 3.273)}>
        <Rect height={40} rx={8} width={35} y={10} />
        <Path d="M7 10l2-10h17l2 10M7 50l2 10h17l2-10" />
      </G>
      <G fill={color}>
        <Rect height={22} rx={2.25} width={4.5} x={7.5} y={19} />
        <Rect height={10} rx={2.25} width={4.5} x={15.25} y={31} />
        <Rect height={16} rx={2.25} width={4.5} x={23} y={25} />
      </G>
    </G>
  </Svg>
);

export const Watch = watch("#FFF");
export const WatchBlack = watch("#000000");
