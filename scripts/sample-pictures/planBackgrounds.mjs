// Each plan's pictures. White text lies on all of them, so they stay dark wherever it may reach.
import { hills, toned } from "../engagement-pictures/backgrounds.mjs";
import { plans as builtIn } from "../engagement-pictures/plans.mjs";
import { c, disc, faded, ground, place, sparkle } from "../engagement-pictures/shapes.mjs";
import * as things from "../engagement-pictures/things.mjs";

/**
 * Each row holds the finished card, the ground's colour, a darker shade for the tall picture's
 * disc, and the thing that stands for the plan. The key goes into the names, as in
 * plan_sleepbetter_wide.
 */
const plans = {
  eathealthy: [builtIn.illustrationBkgdEatHealthy_2x, "#1f7050", "#124531", things.bowl],
  achieveahealthyweight: [builtIn.MHDHealthyWeightCarouselCard_2x, c.teal, "#004c54", things.scale],
  getactive: [builtIn.group29_2x, c.blue, "#00456e", things.shoe],
  increaseenergy: [builtIn.illustrationBkgdIncreaseEnergy_2x, "#b4472c", "#6e2a19", things.sun],
  reducestress: [builtIn.group2_2x, "#5b4b9e", "#352b63", things.lotus],
  sleepbetter: [builtIn.MHDSleepWellCarouselCard_2x, c.deep, "#012538", things.moon],
};

/**
 * Every plan gives three pictures. The card is a built-in drawing with only its density changed.
 * The wide one keeps its thing in the lower right corner, at 306,180 of 340 by 212. The tall one
 * draws it large on a disc below the middle, passed through toned with the plan's own two colours.
 */
export const planBackgrounds = Object.fromEntries(
  Object.entries(plans).flatMap(([word, [card, color, shade, thing]]) => [
    [`plan_${word}_card`, { ...card, density: 2 }],
    [
      `plan_${word}_wide`,
      {
        density: 1.5,
        shapes: [
          ground(color),
          faded(0.18, disc(10, -8, 70, c.navy), disc(312, 186, 52, c.navy)),
          hills(150),
          place(thing, 306, 180, 0.7),
          sparkle(268, 196, 4, c.cream),
        ],
        size: [340, 212],
      },
    ],
    [
      `plan_${word}_tall`,
      {
        density: 1,
        shapes: [
          ground(color),
          faded(0.16, disc(360, 20, 120, c.navy)),
          hills(560),
          disc(250, 540, 112, shade),
          toned(shade, color, place(thing, 250, 540, 2.3)),
        ],
        size: [375, 812],
      },
    ],
  ]),
);
