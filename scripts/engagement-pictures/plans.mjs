// The six action plans, each as a card of the carousel and as the picture of its rating.
import { people, person } from "./person.mjs";
import { box, c, clipped, disc, faded, ground, group, line, path, place, sparkle } from "./shapes.mjs";
import * as things from "./things.mjs";

/** White text covers the upper two thirds. */
const card = (color, thing) => ({
  shapes: [
    ground(color),
    faded(0.18, disc(10, -8, 52, c.navy), path("M0 190Q70 150 160 160v60H0z", c.navy), disc(130, 192, 42, c.navy)),
    place(thing, 128, 190, 0.74),
    sparkle(146, 154, 4, c.cream),
  ],
  size: [160, 220],
});

/**
 * The corner radius of 77 is half the width of 154, so top and bottom are half circles. In the
 * picture of 158 by 246 it leaves 2 free at the sides and 6 above and below.
 */
const arch = box(2, 6, 154, 234, 77, c.sky);
/**
 * The arch serves twice: drawn as the sky, then as the outline that cuts everything else. The
 * shapes of `behind` come before the figure and so lie under it; 79 is the middle of the width.
 */
const portrait = (figure, ...behind) => ({
  density: 2,
  shapes: [arch, clipped(arch, ...behind, place(figure, 79, 122, 1.04))],
  size: [158, 246],
});

/**
 * A part of a pose, passed alone or spread into a larger one. A greater `y` puts the thing lower.
 */
export const holding = (thing, y = 80) => ({ holding: place(thing, 0, y, 0.9), left: "hold", right: "hold" });
const clouds = group(place(things.cloud(), 48, 56, 0.9), place(things.cloud(), 118, 76, 0.6));
const weigher = person(people.joe, holding(things.scale));

/**
 * Later shapes cover earlier ones, so the pillow comes first and the blanket after the person. The
 * blanket's upper edge runs from y 58 at the sides to 43 in the middle.
 */
export const sleeper = group(
  box(-52, -34, 104, 66, 22, c.white),
  person({ ...people.tom, shirt: c.mint }, { calm: true }),
  path("M-80 58q80-30 160 0v70H-80z", c.blue),
  line("M-80 58q80-30 160 0", c.white, 13),
  sparkle(-30, 82, 7, c.sky),
  sparkle(24, 76, 5, c.sky),
);

/**
 * `sleepBetter_2x` gives the dark ground as its first shape behind the figure: it covers the sky
 * of the arch, and the clip keeps it from filling the corners.
 */
export const plans = {
  illustrationBkgdEatHealthy_2x: card("#1f7050", things.bowl),
  group29_2x: card(c.blue, place(things.shoe, 0, 0, 1, -12)),
  MHDHealthyWeightCarouselCard_2x: card(c.teal, things.scale),
  illustrationBkgdIncreaseEnergy_2x: card("#b4472c", things.sun),
  group2_2x: card("#5b4b9e", things.lotus),
  MHDSleepWellCarouselCard_2x: card(c.deep, things.moon),

  eatHealthy_2x: portrait(person(people.ana, holding(things.bowl, 74)), clouds),
  getActive_2x: portrait(person(people.dee, { holding: place(things.dumbbell, 50, 30, 0.6), right: "wave" }), clouds),
  healthyWeight_2x: portrait(weigher, clouds),
  increaseEnergy_2x: portrait(
    person({ ...people.joe, shirt: c.coral }, { left: "raise", right: "raise" }),
    place(things.sun, 79, 54, 0.95),
  ),
  reduceStress_2x: portrait(person(people.mei, { calm: true, ...holding(things.lotus, 68) }), clouds),
  sleepBetter_2x: portrait(sleeper, ground(c.deep), place(things.moon, 76, 50, 0.8)),

  healthy_weight_2x: {
    density: 2,
    shapes: [
      ground(c.sky),
      place(things.cloud(), 60, 48, 1.3),
      place(things.cloud(), 280, 62),
      place(weigher, 168, 62, 1.15),
      box(0, 184, 335, 18, 0, c.deep),
      place(things.bowl, 58, 151, 1.1),
      place(things.bottle, 264, 150, 1.1),
      place(things.apple, 300, 167, 0.6),
    ],
    size: [335, 202],
  },
};
