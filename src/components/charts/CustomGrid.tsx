import type { ComponentProps } from "react";
import { Line } from "../../platform/svg";

type LineProps = ComponentProps<typeof Line>;

interface Props {
  customTicks?: number[];
  /** For the second, fourth and further lines; `svg` is for the others. */
  oddSvg?: LineProps;
  onDarkBackground?: boolean;
  svg?: LineProps;
  ticks: number[];
  width: number;
  y: (value: number) => number;
}

/** One line across the plot at each tick. */
export const CustomGrid = ({ customTicks, oddSvg, onDarkBackground, svg, ticks, width, y }: Props) =>
  (customTicks ?? ticks).map((tick, index) => (
    <Line
      key={tick}
      stroke={onDarkBackground ? "#cccccc" : "rgba(0,0,0,0.2)"}
      strokeWidth={1}
      x1={0}
      x2={width}
      y1={y(tick)}
      y2={y(tick)}
      {...(index % 2 && oddSvg ? oddSvg : svg)}
    />
  ));

export const dashed = { strokeDasharray: [10, 5], strokeWidth: 2 };
