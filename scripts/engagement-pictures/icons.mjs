/*
 * Describes the dashboard's small pictures as lists of shapes with a size, from which a script
 * draws one file per key. Two helpers hold what related icons share, the star's outline and the
 * frame of an app tile, so that a change there reaches both icons of the kind.
 */
import { box, c, disc, heart, line, place, starOutline } from "./shapes.mjs";
import { pulse } from "./things.mjs";

/**
 * The two stars differ in their fill alone, so swapping one for the other moves no edge.
 */
const ratingStar = (fill) => ({
  shapes: [place(line(starOutline(19), "#b8740f", 2.5, fill), 22, 23.5)],
  size: [44, 44],
});
/**
 * The white box lies one unit inside the grey one on every side, which leaves a thin border. Its
 * corner radius is one less, too, so the border keeps its width around the corners.
 */
const appTile = (...shapes) => ({
  shapes: [box(0, 0, 64, 64, 15, c.line), box(1, 1, 62, 62, 14, c.white), ...shapes],
  size: [64, 64],
});

export const icons = {
  backArrow: { shapes: [line("M21 12H3.5M11 4l-8 8 8 8", c.white, 2.4)], size: [24, 24] },
  iconCalendar: {
    shapes: [
      line(
        "M5 4.5h14a2 2 0 0 1 2 2V20a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2zM3 9.5h18M8 2v4.5M16 2v4.5",
        c.brand,
        1.8,
      ),
      ...[7.5, 12, 16.5].flatMap((x) => [disc(x, 13.5, 1.2, c.brand), disc(x, 18, 1.2, c.brand)]),
    ],
    size: [24, 24],
  },
  "hollow-star": ratingStar("none"),
  "solid-star": ratingStar(c.sun),
  pillGrey: { shapes: [box(0, 0, 40, 5, 2.5, "#8a949b")], size: [40, 5] },

  // Not the makers' logos, which only they may license.
  ic_apple_health: appTile(heart(32, 33, 19, c.pink)),
  google_fit_512: appTile(
    line("M32 9a23 23 0 1 1-23 23", c.blue, 5),
    line("M10.5 23A23 23 0 0 1 23 11", c.leaf, 5),
    place(pulse, 32, 32.5, 0.43),
  ),
};
