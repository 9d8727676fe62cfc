/*
 * Draws a member card from plain shapes, the shared wordmark and fixed sample text. The ring is
 * painted after the ID but has no fill, so the text stays visible inside it. It runs from x 162 to
 * 310 and y 56 to 100, which leaves room for the label at y 72 and the number at y 90.
 */
import { G, Path, Rect, SvgText } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";
import { wordmark } from "./wordmark";

/**
 * A plain function that returns an element, not a component. The defaults suit the small labels;
 * the values below them pass a larger size and the bold face.
 */
const line = (text: string, x: number, y: number, size = 10, fontFamily = "ArialMT") => (
  <SvgText fill={palette.navy} fontFamily={fontFamily} fontSize={size} x={x} y={y}>
    {text}
  </SvgText>
);

/** A member's card, with a ring around the member ID. */
export const SampleIdCard = (props: PictureProps) => (
  <Picture {...props} size={[320, 200]}>
    <Rect fill={palette.white} height={197} rx={14} stroke={palette.line} strokeWidth={2} width={317} x={1.5} y={1.5} />
    <Path d="M2.5 15a12 12 0 0 1 12-12h291a12 12 0 0 1 12 12v33h-315z" fill={palette.sky} />
    <G transform="translate(20 36)">
      <Path d={wordmark} fill={palette.blue} />
    </G>
    {line("Member name", 20, 72)}
    {line("JANE SAMPLE", 20, 88, 14, "Arial-BoldMT")}
    {line("ID Number", 172, 72)}
    {line("ABC123456789", 172, 90, 16, "Arial-BoldMT")}
    <Rect fill="none" height={44} rx={10} stroke={palette.coral} strokeWidth={3.5} width={148} x={162} y={56} />
    <Path d="M20 168h110M20 180h80" stroke={palette.line} strokeLinecap="round" strokeWidth={4} />
    <Path
      d="M20 116h110M20 132h84M172 116h100M172 132h70"
      stroke={palette.line}
      strokeLinecap="round"
      strokeWidth={4}
    />
    <Path d="M268 154h14v12h12v14h-12v12h-14v-12h-12v-14h12z" fill={palette.mint} />
  </Picture>
);
