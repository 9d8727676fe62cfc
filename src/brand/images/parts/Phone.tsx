import type { ReactNode } from "react";
import { G, Path, Rect } from "../../../platform/svg";
import { Picture, type PictureProps } from "../../../platform/svg/Picture";
import { palette } from "../../../ui/images/palette";

interface Props extends PictureProps {
  /** What the screen shows, on a field 164 wide and 344 high. */
  children: ReactNode;
}

/** A phone with the app's header on its screen. */
export const Phone = ({ children, ...props }: Props) => (
  <Picture {...props} size={[187, 372]}>
    <G transform="translate(3 6)">
      <Rect fill={palette.navy} height={360} rx={28} width={180} />
      <Rect fill={palette.mist} height={344} rx={21} width={164} x={8} y={8} />
      <Path d="M8 29a21 21 0 0 1 21-21h122a21 21 0 0 1 21 21v29H8z" fill={palette.blue} />
      <Rect fill={palette.navy} height={8} rx={4} width={44} x={68} y={15} />
      <G transform="translate(8 8)">{children}</G>
    </G>
  </Picture>
);

interface RowProps {
  children: ReactNode;
  height?: number;
  y: number;
}

/** A white card across the phone's screen; its drawing starts at the card's corner. */
export const PhoneCard = ({ children, height = 48, y }: RowProps) => (
  <G transform={`translate(10 ${y})`}>
    <Rect fill={palette.white} height={height} rx={8} stroke={palette.line} width={144} />
    {children}
  </G>
);
