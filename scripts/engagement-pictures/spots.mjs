// Small pictures for tiles and cards, on a transparent ground.
import { people, person } from "./person.mjs";
import { box, c, disc, group, heart, line, oval, path, place, soft, sparkle, star, tick } from "./shapes.mjs";
import * as things from "./things.mjs";

/**
 * Moves the origin to the middle of the disc, so that things drawn around their own origin need no
 * further placing. The disc leaves a margin of 2, and nothing cuts shapes that reach beyond it.
 */
export const spot = (...shapes) => ({
  shapes: [disc(50, 50, 48, c.sky), place(group(...shapes), 50, 50)],
  size: [100, 100],
});
const sparkles = group(sparkle(-34, 10, 5, c.white), sparkle(35, 12, 4, c.white));

/**
 * The small box comes second and so stands in front of the large one. Its ribbon takes the colour
 * of the large lid, which makes each pair match whatever colours are given.
 */
const giftBoxes = (paper, lid, ribbon) =>
  spot(
    place(things.gift(paper, lid, ribbon), -9, -2, 0.9),
    place(things.gift(c.white, c.mist, lid), 21, 11, 0.52),
    sparkle(27, -21, 6, c.white),
  );

/**
 * The outline is 34 high from its centre and the stroke adds 5. At scale 1.08 that makes 42.12,
 * which just fits around the centre at 44 in a picture 88 high.
 */
const hexagon = (scale, color) => place(soft("M0-34L29-17v34L0 34L-29 17v-34z", color, 10), 50, 44, scale);

/**
 * The extras go in as `holding`, though the arms get no pose for them. The arc ends at 21 on both
 * sides, which is the middle of each 8 wide box, so a change of one needs a change of the other.
 */
export const pharmacist = person(
  { ...people.dee, shirt: c.brand },
  {
    holding: group(
      path("M-10 29l10 6 10-6L0 52z", c.white),
      line("M-21-2C-24-34 24-34 21-2M21 4q0 13-13 13", c.blue, 3),
      box(17, -5, 8, 14, 4, c.blue),
      box(-25, -5, 8, 14, 4, c.blue),
    ),
  },
);

/**
 * Most entries come from `spot`; those with their own `shapes` and `size` stand on no common disc.
 * Order is depth: in `takeActionBasic` the hexagons shrink from 1.08 to 0.86 to 0.76, so the
 * larger ones remain as rings. `benefits-rewards` spreads its spot to add a density. In `group39`
 * the seven coins stand on y 24 and reach up to 24 - 49 = -25.
 */
export const spots = {
  achieve: spot(things.trophy, sparkles),
  badges: spot(things.rosette, sparkles),
  "benefits-rewards": {
    ...spot(
      place(things.gift(c.blue, c.deep, c.sun), -8, 0, 0.92),
      disc(23, 19, 15, c.white),
      heart(23, 19.5, 9, c.coral),
      sparkle(28, -20, 6, c.white),
    ),
    density: 4,
  },
  challenges: spot(things.target),
  collectRewardsPoints: spot(place(things.jar, 0, 2), sparkles),
  giftBoxesBlueCopy: giftBoxes(c.blue, c.deep, c.sun),
  giftBoxesGrayCopy: giftBoxes("#93a5b1", "#6c808d", c.white),
  giftBoxesPinkCopy: giftBoxes("#e5659f", c.pink, c.cream),
  giftBoxesYellowCopy: giftBoxes(c.sun, c.amber, c.blue),
  group5: spot(things.pulse),
  group9: spot(place(things.bottle, -13, -1), place(things.apple, 14, 13, 0.64)),
  group29: spot(place(things.shoe, 0, 0, 1.05, -10)),
  group39: spot(
    place(things.coinStack(7), 17, 24),
    place(things.dollarCoin, -11, 4, 1.2),
    sparkle(-14, -31, 6, c.white),
  ),
  icons8AppleWatchApps: spot(
    things.watch(group(disc(-6, -7, 5, c.coral), disc(6, -7, 5, c.sun), disc(-6, 7, 5, c.teal), disc(6, 7, 5, c.blue))),
  ),
  myRewards: spot(place(things.gift(c.teal, c.deep, c.sun), -3, -1), place(things.starCoin, 21, 20, 0.68)),
  redeemRewards: spot(things.bag, sparkles),
  watchInCircle: spot(things.watch(place(things.pulse, 0, 0, 0.38)), sparkles),
  workout: spot(place(things.dumbbell, 0, 0, 1.05, -25)),

  takeActionBasic: {
    shapes: [
      hexagon(1.08, c.blue),
      hexagon(0.86, c.sky),
      hexagon(0.76, c.brand),
      tick(50, 40, 16, c.white),
      star(50, 61, 5, c.sun),
    ],
    size: [100, 88],
  },
  successFlag: {
    shapes: [
      disc(75, 75, 72, c.sky),
      path("M17 118C40 96 58 92 75 92s35 4 58 26a72 72 0 0 1-116 0z", c.teal),
      path("M62 30c18-9 30 9 52 0v36c-22 9-34-9-52 0z", c.coral),
      line("M60 26v74", c.navy, 4),
      disc(60, 24, 5, c.sun),
      tick(88, 48, 10, c.white),
      sparkle(33, 58, 8),
      sparkle(122, 84, 6, c.white),
    ],
    size: [150, 150],
  },
  HealthNewsNoSaved: {
    shapes: [
      box(25, 14, 190, 66, 33, c.sky),
      place(things.articleCard, 74, 49, 0.8, -10),
      place(things.articleCard, 166, 49, 0.8, 10),
      box(89, 6, 62, 77, 9, c.blue),
      place(things.articleCard, 120, 44.5, 1.18),
      soft("M130 4h13v27l-6.5-5-6.5 5z", c.sun, 2),
      sparkle(22, 18, 7),
      sparkle(220, 74, 6, c.coral),
    ],
    size: [240, 90],
  },

  // The screen lays the pharmacist 15 to the right of the disc, and cuts both to the disc.
  appointmentMask: { shapes: [disc(47, 47, 47, c.line), oval(47, 47, 41, 41, c.sky)], size: [94, 94] },
  appointmentForeground: { shapes: [place(pharmacist, 32, 40, 0.72)], size: [120, 120] },
};
