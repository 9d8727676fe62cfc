/*
 * Holds vector drawings, each a component that hands its shapes to `Picture` with the size its
 * coordinates are drawn for. That size comes after the spread props, so a caller can't replace it
 * and push the shapes out of proportion. Plain line icons come from one factory and take a
 * `color`, while the error and info signs keep fixed colours.
 */
import { Circle, Path, Rect } from "../../platform/svg";
import { Picture, type PictureProps } from "../../platform/svg/Picture";

type Props = PictureProps & { color?: string };

/**
 * Spread first on a path, so a later attribute wins: `ErrorSign` draws 2.4 wide, `PageTop` keeps
 * the 2.
 */
const line = { fill: "none", strokeLinecap: "round", strokeLinejoin: "round", strokeWidth: 2 } as const;

/**
 * Call it at module level only. Each call makes a new component type, and React would remount the
 * drawing if that happened during a render.
 */
const lineDrawing =
  (size: [number, number], d: string, defaultColor: string, strokeWidth = 2) =>
  ({ color = defaultColor, ...props }: Props) => (
    <Picture {...props} size={size}>
      <Path {...line} d={d} stroke={color} strokeWidth={strokeWidth} />
    </Picture>
  );

export const AngleDown = lineDrawing([20, 10], "M3 1.5l7 7 7-7", "#666666");
export const AngleLeft = lineDrawing([10, 20], "M8.5 3l-7 7 7 7", "#026aea");
export const AngleRight = lineDrawing([10, 20], "M1.5 3l7 7-7 7", "#026aea");
export const ArrowUp = lineDrawing([22, 22], "M4 14.5l7-7 7 7", "#666666");
export const Tick = lineDrawing([16, 16], "M2.5 8.5l3.7 3.7 7.3-8", "#ffffff", 2.4);

/**
 * The second stroke is only 0.1 long; its round caps make it a dot 2.4 across.
 */
export const ErrorSign = (props: PictureProps) => (
  <Picture {...props} size={[22, 22]}>
    <Circle cx={11} cy={11} fill="#cc0033" r={11} />
    <Path {...line} d="M11 5.5v7M11 16.4v.1" stroke="#ffffff" strokeWidth={2.4} />
  </Picture>
);

export const InfoSign = (props: PictureProps) => (
  <Picture {...props} size={[22, 22]}>
    <Circle cx={11} cy={11} fill="#286ce2" r={11} />
    <Path {...line} d="M11 10v6.5M11 5.8v.1" stroke="#ffffff" strokeWidth={2.4} />
  </Picture>
);

/**
 * `color` fills the disc only. The arrow stays white, so a pale colour would hide it.
 */
export const PageTop = ({ color, ...props }: Props) => (
  <Picture {...props} size={[40, 40]}>
    <Circle cx={20} cy={20} fill={color} r={20} />
    <Path {...line} d="M13 11.5h14M20 29V16.5M14.5 22l5.5-5.5 5.5 5.5" stroke="#ffffff" />
  </Picture>
);

/** The product's small logo: a heart with a pulse. */
export const PeloraLogo = ({ color, ...props }: Props) => (
  <Picture {...props} size={[28, 28]}>
    <Circle cx={14} cy={14} fill={color} r={14} />
    <Path d="M14 22c-5-3.6-8-6.3-8-10a4.3 4.3 0 0 1 8-2.2 4.3 4.3 0 0 1 8 2.2c0 3.7-3 6.4-8 10z" fill="#ffffff" />
    <Path {...line} d="M6 14.5h5l1.5-2.7 2.7 5 1.5-2.3H22" stroke={color} strokeWidth={1.3} />
  </Picture>
);

/** Hills under a sun, for a card whose own picture is missing. */
export const MissingImage = (props: PictureProps) => (
  <Picture resizeMode="cover" {...props} size={[160, 120]}>
    <Rect fill="#e6efff" height={120} width={160} />
    <Circle cx={116} cy={38} fill="#ffffff" r={13} />
    <Path d="M0 84c22-30 42-36 66-14s52-8 94 10v40H0z" fill="#bed2f6" />
    <Path d="M0 104c34-14 56 2 88-10s48-12 72-2v28H0z" fill="#97b6ee" />
  </Picture>
);
