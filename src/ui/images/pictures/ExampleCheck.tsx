import { Path, Rect, SvgText } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../palette";

/** The foot of a check: the routing number stands out on the left, the account number beside it. */
export const ExampleCheck = (props: PictureProps) => (
  <Picture {...props} size={[340, 50]}>
    <Path d="M1 0v43a6 6 0 0 0 6 6h326a6 6 0 0 0 6-6V0" fill={palette.mist} stroke={palette.line} strokeWidth={1.5} />
    <Path d="M14 8h96M218 8h108" stroke={palette.line} strokeLinecap="round" strokeWidth={2} />
    <Rect fill={palette.blue} height={24} rx={4} width={112} x={12} y={18} />
    <Rect fill={palette.teal} height={24} rx={4} width={126} x={132} y={18} />
    {[
      { color: palette.white, text: "123456789", x: 68 },
      { color: palette.white, text: "000123456789", x: 195 },
      { color: palette.navy, text: "1001", x: 297 },
    ].map(({ color, text, x }) => (
      <SvgText
        fill={color}
        fontFamily="Arial-BoldMT"
        fontSize={14}
        key={text}
        letterSpacing={1.5}
        textAnchor="middle"
        x={x}
        y={35}
      >
        {text}
      </SvgText>
    ))}
  </Picture>
);
