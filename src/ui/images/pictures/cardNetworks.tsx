/*
 * Makes the four card pictures with one factory that takes a name, a colour and a font size and
 * returns a component passing its props on to Picture. The longer the name, the smaller its font,
 * from 13 for VISA to 6 for MASTERCARD, as the card is just 46 units wide.
 */
import { Path, Rect, SvgText } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/** A small payment card that bears the name of its network. */
const networkCard = (name: string, color: string, fontSize: number) => (props: PictureProps) => (
  <Picture {...props} size={[48, 30]}>
    <Rect fill={palette.white} height={28} rx={4} stroke={palette.line} strokeWidth={1.5} width={46} x={1} y={1} />
    <Path d="M1 21h46v4a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4z" fill={color} />
    <SvgText fill={color} fontFamily="Lato-Bold" fontSize={fontSize} textAnchor="middle" x={24} y={15}>
      {name}
    </SvgText>
  </Picture>
);

export const Amex = networkCard("AMEX", palette.teal, 12);
export const Discover = networkCard("DISCOVER", "#b8501f", 7.5);
export const Mastercard = networkCard("MASTERCARD", "#a3282f", 6);
export const Visa = networkCard("VISA", palette.blue, 13);
