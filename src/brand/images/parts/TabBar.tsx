/*
 * Draws icons in equal slots under a thin line, with the active one in white on a blue disc. Icon
 * paths are centred on the origin, so one translate to a slot's middle places them: with width 164
 * and three tabs the second lands at 1.5 * 164 / 3 = 82.
 */
import { Circle, G, Path } from "../../../platform/svg";
import { palette } from "../../../ui/images/palette";

/**
 * The strokes of "more" are only 0.1 long and show as dots through the round caps and the width of
 * 5.
 */
const icons = {
  home: "M-9 0L0-9L9 0M-6-2v10H6V-2",
  idCard: "M-10-7h20v14h-20zM-6 3h5M3-2h4M3 2h4M-4-3h1",
  findCare: "M4 4l6 6M5-2a7 7 0 1 1-14 0a7 7 0 1 1 14 0z",
  pharmacy: "M-6-9H6M-5-5H5v13H-5zM0-2v6M-3 1h6",
  more: "M-8 0h.1M0 0h.1M8 0h.1",
};

interface Props {
  active: keyof typeof icons;
  /**
   * Order is left to right, and a name may appear only once because it is also the React key.
   */
  tabs: (keyof typeof icons)[];
  width: number;
  x?: number;
  y: number;
}

/** The app's tab bar, 62 high, with one tab marked, for a white ground. */
export const TabBar = ({ active, tabs, width, x = 0, y }: Props) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d={`M0 0h${width}`} stroke={palette.line} strokeWidth={1.5} />
    {tabs.map((tab, index) => {
      const color = tab === active ? palette.white : palette.navy;
      return (
        <G key={tab} transform={`translate(${((index + 0.5) * width) / tabs.length} 31)`}>
          {tab === active && <Circle fill={palette.blue} r={23} />}
          <Path
            d={icons[tab]}
            fill="none"
            stroke={color}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={tab === "more" ? 5 : 2.5}
          />
        </G>
      );
    })}
  </G>
);
