// Badges, milestones and trackers: small round pictures on a transparent ground.
import {
  around,
  box,
  c,
  disc,
  faded,
  group,
  line,
  place,
  soft,
  sparkle,
  star,
} from "../engagement-pictures/shapes.mjs";
import { spot } from "../engagement-pictures/spots.mjs";
import * as things from "../engagement-pictures/things.mjs";

/**
 * The keys become part of the drawings' names, as in badge_learn_locked, so renaming one here
 * renames it for whoever uses the drawings.
 */
const categories = {
  learn: things.articleCard,
  participate: things.pulse,
  takeaction: things.target,
  achieve: things.trophy,
  stepup: things.shoe,
};

/** The rim's colour and the face's. A level also shows as that many stars, for those who can't tell the colours apart. */
const levels = {
  basic: [c.brand, c.sky],
  novice: [c.forest, c.mint],
  bronze: ["#a8622d", "#f6dcc3"],
  silver: ["#73848f", "#dfe6ea"],
  gold: ["#c98a12", "#fde9b5"],
  elite: ["#5b4b9e", "#e3def5"],
};

/**
 * Saturation 0 takes the hue away and keeps the light and dark, so the shape stays readable.
 */
const gray = (...shapes) =>
  `<filter id="gray"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#gray)">${group(...shapes)}</g>`;

/**
 * Everything is drawn around 0,0 and moved to 50,50 at the end, the middle of the 100 by 100
 * emblem. The small rim discs reach 40 + 9 = 49 from the centre, which just fits.
 */
function medal(thing, rim, face, stars) {
  // The stars sit on the lower rim, between the face's radius of 31 and the rim's of 43. Each is
  // turned about the centre in steps of 19 degrees, spread evenly to both sides: three stars get
  // -19, 0 and 19, a single one gets 0.
  const onRim = Array.from({ length: stars }, (_, at) =>
    place(star(0, 37.5, 4.2, c.white), 0, 0, 1, (at - (stars - 1) / 2) * 19),
  );
  return place(
    group(
      around(16, disc(0, -40, 9, rim)),
      disc(0, 0, 43, rim),
      disc(0, 0, 31, face),
      place(thing, 0, 0, 0.66),
      ...onRim,
    ),
    50,
    50,
  );
}
const emblem = (shape) => ({ density: 2, shapes: [shape], size: [100, 100] });

/**
 * Each category gives seven entries: a locked one without stars, then one for each level. The star
 * count is the level's position plus one, from 1 for basic to 6 for elite, so the order of levels
 * matters.
 */
const badges = Object.entries(categories).flatMap(([category, thing]) => [
  [`badge_${category}_locked`, emblem(gray(medal(faded(0.5, thing), "#c3ccd2", "#eceff1", 0)))],
  ...Object.entries(levels).map(([level, [rim, face]], at) => [
    `badge_${category}_${level}`,
    emblem(medal(thing, rim, face, at + 1)),
  ]),
]);

/**
 * The density comes after the spread, so it wins over one that spot may set.
 */
const small = (...shapes) => ({ ...spot(...shapes), density: 2 });
const milestone = (paper, lid, ribbon) => small(things.gift(paper, lid, ribbon), sparkle(33, -18, 5, c.white));
const padlock = group(
  line("M-8-4v-7a8 8 0 0 1 16 0v7", c.navy, 4),
  box(-13, -6, 26, 21, 4, c.navy),
  disc(0, 4, 3, c.white),
);

export const emblems = {
  ...Object.fromEntries(badges),
  milestone1: milestone(c.blue, c.deep, c.sun),
  milestone2: milestone(c.teal, c.deep, c.coral),
  milestone3: milestone(c.sun, c.amber, c.blue),
  milestoneLocked: small(things.gift("#93a5b1", "#6c808d", c.white), place(padlock, 20, 18, 0.9)),
  trackerWatch: small(things.watch(place(things.pulse, 0, 0, 0.36))),
  trackerBand: small(
    box(-10, -35, 20, 70, 10, c.teal),
    box(-12, -20, 24, 40, 9, c.navy),
    soft("M-5 9V3M0 9V-8M5 9V-2", c.sun, 3),
  ),
  trackerScale: small(things.scale),
};
