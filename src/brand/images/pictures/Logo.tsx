/*
 * Draws the heart sign, alone or with the wordmark beside it. Both pictures use the same Heart,
 * whose leaves are turned 45 degrees about a shared tip at (16, 30), so it fits the sign's 32 by
 * 32 field.
 */
import { G, Path } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { wordmark } from "./wordmark";

/** Two leaves that make a heart, from its tip upwards. */
const Heart = () => (
  <G transform="translate(16 30)">
    <Path d="M0 0v-16a8 8 0 0 1 16 0V0z" fill={palette.teal} transform="rotate(-45)" />
    <Path d="M0 0v-16a8 8 0 0 0-16 0V0z" fill={palette.blue} transform="rotate(45)" />
    <Path d="M0 0v-16h16V0z" fill="#005584" transform="rotate(-45)" />
    <Path d="M0-16v9M-4.5-11.5h9" stroke={palette.white} strokeLinecap="round" strokeWidth={2.6} />
  </G>
);

/**
 * The wordmark starts at x 34, just clear of the 32 units that the heart is drawn for.
 */
export const Logo = (props: PictureProps) => (
  <Picture {...props} size={[130, 35]}>
    <Heart />
    <Path d={wordmark} fill={palette.navy} transform="translate(34 24.5) scale(0.8)" />
  </Picture>
);

export const LogoSign = (props: PictureProps) => (
  <Picture {...props} size={[32, 32]}>
    <Heart />
  </Picture>
);
