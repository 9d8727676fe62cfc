// Things that the pictures are made of. Each is drawn around the origin and is about 64 across.
import { around, box, c, disc, faded, group, heart, line, path, place, soft, sparkle, star, tick } from "./shapes.mjs";

/**
 * The stem is at the origin and the tip 30 above it, so a turn swings the leaf around its stem.
 * The fans of leaves below depend on this.
 */
export const leaf = (color = c.leaf) => path("M0 0C-10-8-9-22 0-30C9-22 10-8 0 0z", color);

export const apple = group(
  line("M0-14q0-8-4-13", c.navy, 3),
  place(leaf(), 0, -17, 0.65, 55),
  path("M0-15C14-24 29-14 27 4C25 22 13 32 0 27C-13 32-25 22-27 4C-29-14-14-24 0-15z", c.coral),
  line("M-19 1q0-8 7-10", c.cream, 3),
);

/**
 * The leaves come first, so that the root covers the place where their stems meet.
 */
export const carrot = group(
  ...[-28, 0, 28].map((turn) => place(leaf(), 0, -16, 0.6, turn)),
  soft("M-6-14q6-5 12 0L0 24z", c.sun),
  line("M-6-7h5M2 0h3", c.amber, 1.5),
);

/**
 * The food is drawn before the bowl, whose rim at y 0 hides the lower part of it. The apple, for
 * example, reaches to about y 8.
 */
export const bowl = group(
  place(leaf(c.forest), -17, 2, 1, -32),
  place(leaf(), -10, 0, 1.1, -8),
  place(carrot, 16, -8, 0.8, 24),
  place(apple, -2, -5, 0.48),
  path("M-32 0h64c0 14-8 23-18 26v4h-28v-4C-24 23-32 14-32 0z", c.white),
  path("M-31 7h62l-2 6h-58z", c.brand),
);

export const shoe = group(
  path("M-31 11l2-28q1-4 5-2q7 9 15 0l3-3q3-2 5 2q7 13 24 17q10 3 10 12z", c.coral),
  path("M20-2q13 2 13 12H14q0-8 6-12z", c.sun),
  path("M-31 11l1-17q11 3 12 17z", c.brick),
  line("M0-13l-6 4M5-8l-5 5M11-4l-4 5", c.white, 2.4),
  path("M-33 8h67q1 10-10 10h-51q-7 0-6-10z", c.white),
  line("M-28 18h52", c.line, 2),
);

export const scale = group(
  box(-28, -28, 56, 56, 13, c.sun),
  path("M-17-15q17-13 34 0l-7 12q-10-6-20 0z", c.white),
  line("M-10-15l1.5 3M0-18v3M10-15l-1.5 3", c.blue, 1.6),
  line("M0-6l4-8", c.coral, 2.2),
  box(-19, 2, 14, 20, 7, c.cream),
  box(5, 2, 14, 20, 7, c.cream),
);

export const bolt = (color) => soft("M5-17L-10 3h9l-3 14L10-4H2z", color, 2);
/**
 * Twelve rays, 30 degrees apart. They start at 27 and their round ends add 2, so a gap of 4 stays
 * between them and the disc of 21.
 */
export const sun = group(
  around(12, line("M0-27v-6", c.sun, 4)),
  disc(0, 0, 21, c.sun),
  place(bolt(c.white), 0, 0, 0.8),
);

/**
 * The petals go from the outside in, so that the upright one ends on top. Its turn of 0 counts as
 * false and picks the larger scale: 30 * 1.5 = 45, from y 18 up to -27.
 */
export const lotus = group(
  ...[
    [-72, c.brick],
    [72, c.brick],
    [-38, c.coral],
    [38, c.coral],
    [0, c.cream],
  ].map(([turn, color]) => place(leaf(color), 0, 18, turn ? 1.25 : 1.5, turn)),
  line("M-20 25h40", c.leaf, 4),
);

/**
 * A function, unlike most things here, so that the colour can change; it must be called even for
 * the default white.
 */
export const cloud = (color = c.white) =>
  path("M-20 10a9 9 0 0 1-1-18a14 14 0 0 1 26-4a10 10 0 0 1 13 7a7.5 7.5 0 0 1 1 15z", color);
/**
 * The crescent is one path: a long arc of radius 27 around the outside and an arc of radius 22
 * back to the start.
 */
export const moon = group(
  path("M-2-27A27 27 0 1 0 26 8A22 22 0 0 1-2-27z", c.sun),
  sparkle(15, -13, 7, c.cream),
  sparkle(27, -25, 4, c.cream),
);

export const bottle = group(
  box(-7, -33, 14, 9, 3, c.navy),
  box(-13, -25, 26, 56, 9, c.brand),
  box(-13, -8, 26, 24, 0, c.white),
  path("M0-4c3 5 6 7 6 11a6 6 0 0 1-12 0c0-4 3-6 6-11z", c.blue),
);

/**
 * The x values are left edges, so each pair mirrors only with its width counted: -21 to -11 faces
 * 11 to 21, and -29 to -21 faces 21 to 29.
 */
export const dumbbell = group(
  box(-33, -3.5, 66, 7, 3.5, c.navy),
  ...[-21, 11].map((x) => box(x, -18, 10, 36, 4, c.blue)),
  ...[-29, 21].map((x) => box(x, -12, 8, 24, 3, c.coral)),
);

export const trophy = group(
  line("M-16-21h-11c0 13 5 19 15 20M16-21h11c0 13-5 19-15 20", c.amber, 4),
  box(-4, 4, 8, 16, 0, c.amber),
  path("M-18-28h36v18a18 18 0 0 1-36 0z", c.sun),
  star(0, -11, 8, c.white),
  box(-12, 16, 24, 7, 2, c.sun),
  box(-18, 22, 36, 8, 3, c.blue),
);

/**
 * Twelve discs of radius 6, set 19 from the centre, make the wavy edge at 25. The disc of 20 fills
 * the middle, and the ribbons come first so that they hang from behind.
 */
export const rosette = group(
  soft("M-14 6l-8 24 9-2 6 6 7-24zM14 6l8 24-9-2-6 6-7-24z", c.coral, 2),
  place(
    group(
      around(12, disc(0, -19, 6, c.blue)),
      disc(0, 0, 20, c.blue),
      disc(0, 0, 16, c.white),
      star(0, 0.5, 10, c.sun),
    ),
    0,
    -8,
  ),
);

/**
 * The rings go from large to small, since each covers the middle of the one before. Their centre
 * at -2, 2 is also where the arrow's line begins.
 */
export const target = group(
  ...[
    [29, c.coral],
    [21, c.white],
    [13, c.coral],
    [5, c.white],
  ].map(([radius, color]) => disc(-2, 2, radius, color)),
  soft("M17-17v-8l7-7 1 7 7 1-7 7z", c.blue, 2),
  line("M-2 2l26-26", c.navy, 3),
);

const coin = (face) => group(disc(0, 0, 20, c.amber), disc(0, 0, 16.5, c.sun), face);
export const starCoin = coin(star(0, 0.5, 9.5, c.white));
export const dollarCoin = coin(line("M6-5c-2-5-12-4-12 .5c0 6 12 3 12 9c0 5-10 5.5-12.5 .5M0-12v24", c.navy, 2.6));
/**
 * Stands on the origin instead of lying around it: each coin is 7 high, so three have their tops
 * at -7, -14 and -21. Every second coin is shifted by 2 and lighter, which keeps them apart to the
 * eye. A count of 0 gives an empty text.
 */
export const coinStack = (count) =>
  group(
    ...Array.from({ length: count }, (_, at) =>
      box(-14 + (at % 2) * 2, -7 * (at + 1), 28, 7, 3, at % 2 ? c.sun : c.amber),
    ),
  );

export const jar = group(
  box(-23, -14, 46, 46, 11, c.white),
  box(-19, -19, 38, 8, 4, c.blue),
  ...[
    [-10, 20],
    [10, 20],
    [0, 5],
  ].map(([x, y]) => place(starCoin, x, y, 0.48)),
  place(starCoin, 3, -30, 0.46, 15),
);

/**
 * The bow comes first, so the lid covers its knot. The upright band comes last, since it crosses
 * both lid and box, from y -15 to 30.
 */
export const gift = (paper, lid, ribbon) =>
  group(
    line("M0-14C-4-32-24-26-14-16zM0-14C4-32 24-26 14-16z", ribbon, 4),
    box(-23, -6, 46, 36, 4, paper),
    box(-27, -15, 54, 13, 4, lid),
    box(-4.5, -15, 9, 45, 0, ribbon),
  );

export const bag = group(
  soft("M-20-12h40l4 41h-48z", c.coral, 5),
  line("M-10-7v-12a10 10 0 0 1 20 0v12", c.navy, 3.5),
  star(0, 12, 11, c.white),
);

/**
 * The face is drawn last, around the origin. Nothing cuts it, so it has to fit the white screen of
 * 30 by 36: `pulse`, for one, needs a scale of 0.38.
 */
export const watch = (face) =>
  group(
    box(-11, -34, 22, 68, 7, c.blue),
    box(17, -8, 6, 9, 2, c.navy),
    box(-19, -22, 38, 44, 11, c.navy),
    box(-15, -18, 30, 36, 7, c.white),
    face,
  );

export const pulse = group(heart(0, 1, 31, c.coral), line("M-22-1h11l4-10 8 20 5-10h16", c.white, 3.5));

/**
 * The three rows are 14 apart; each `y` places the disc, its tick and its line together.
 */
export const clipboard = group(
  box(-25, -30, 50, 64, 6, c.blue),
  box(-20, -24, 40, 53, 3, c.white),
  box(-10, -34, 20, 12, 4, c.sun),
  ...[-11, 3, 17].map((y) => group(disc(-11, y, 5, c.teal), tick(-11, y, 3, c.white), line(`M-1 ${y}h15`, c.line, 3))),
);

export const capsule = group(
  box(-30, -13, 60, 26, 13, c.white),
  path("M0-13v26h-17a13 13 0 0 1 0-26z", c.coral),
  faded(0.6, line("M-20-6h13", c.white, 3)),
);

export const pillBottle = group(
  box(-20, -18, 40, 50, 7, c.sun),
  box(-22, -32, 44, 15, 4, c.brand),
  line("M-14-28v7M-7-28v7M0-28v7M7-28v7M14-28v7", c.mint, 1.5),
  box(-20, -6, 40, 27, 0, c.white),
  path("M-3-1.5h6v6h6v6H3v6h-6v-6h-6v-6h6z", c.blue),
);

/**
 * Built like `lotus`, with the upright leaf last and larger. The pot follows the leaves and covers
 * their stems at y 9.
 */
export const plant = group(
  ...[
    [-38, c.forest],
    [38, c.forest],
    [0, c.leaf],
  ].map(([turn, color]) => place(leaf(color), 0, 9, turn ? 1.1 : 1.4, turn)),
  soft("M-13 8h26l-4 23h-18z", c.coral),
);

export const articleCard = group(
  box(-24, -30, 48, 60, 6, c.white),
  box(-18, -24, 36, 24, 3, c.mint),
  heart(0, -12, 7, c.coral),
  line("M-16 8h32M-16 15h32M-16 22h18", c.line, 3),
);
