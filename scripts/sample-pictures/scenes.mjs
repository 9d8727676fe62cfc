// The pictures of articles, recipes, challenges and programs. Cards crop them to squares and to strips, so what matters
// stays near the middle.
import { house, tree } from "../engagement-pictures/backgrounds.mjs";
import { people, person } from "../engagement-pictures/person.mjs";
import { holding, sleeper } from "../engagement-pictures/plans.mjs";
import {
  box,
  c,
  clipped,
  disc,
  faded,
  ground,
  group,
  heart,
  line,
  oval,
  path,
  place,
  soft,
  sparkle,
} from "../engagement-pictures/shapes.mjs";
import { pharmacist } from "../engagement-pictures/spots.mjs";
import * as things from "../engagement-pictures/things.mjs";

const PEACH = "#fde3cf";
const LILAC = "#e3def5";

/**
 * Shapes are painted in order, so a later one covers an earlier one. The pale disc behind the
 * middle comes right after the ground and lies under everything a scene adds.
 */
const scene = (color, ...shapes) => ({
  density: 1.5,
  shapes: [ground(color), faded(0.45, disc(180, 140, 118, c.white)), ...shapes],
  size: [360, 240],
});

/**
 * The top edge at 208 is the height onTable counts on, and 208 + 32 = 240 reaches the picture's
 * lower edge. A change to one needs a change to the other.
 */
const table = (color = c.deep) => group(box(0, 208, 360, 32, 0, color), faded(0.25, box(0, 208, 360, 5, 0, c.white)));
/**
 * Two strips of grass, the farther one first so that the nearer one overlaps it. Both run down to
 * 240.
 */
const lawn = group(
  path("M0 186C90 150 200 204 360 164v76H0z", "#9fd3a8"),
  path("M0 220c110-26 240-24 360 0v20H0z", c.leaf),
);
const clouds = group(place(things.cloud(), 56, 50, 1.2), place(things.cloud(), 306, 66, 0.9));
const sparkles = group(
  sparkle(58, 62, 9),
  sparkle(300, 50, 7),
  sparkle(318, 96, 5, c.coral),
  sparkle(38, 104, 5, c.coral),
);

/** Down to the lower edge. */
const standing = (figure, x = 180, scale = 1.4) => place(figure, x, 242 - 120 * scale, scale);
/**
 * Takes it that a thing's foot is 30 below its own origin, and lifts it by that much times the
 * scale. At scale 2 the origin lands on 148, and 148 + 60 = 208 is the table's edge.
 */
const onTable = (thing, x, scale = 1) => place(thing, x, 208 - 30 * scale, scale);

const child = { ...people.dee, shirt: c.coral };
/**
 * Keeps the looks of the given person but always puts on a white shirt. The holding slot carries
 * what hangs from the neck, not something in the hands: the tube's right end stops at 15,56, where
 * the disc around 15,60 takes over.
 */
const clinician = (looks) =>
  person(
    { ...looks, shirt: c.white },
    {
      holding: group(
        path("M-10 29l10 6 10-6L0 56z", c.teal),
        line("M-15 30c-6 30 12 30 8 46M15 30c4 12 2 20 0 26", c.navy, 2),
        disc(15, 60, 4.5, c.blue),
      ),
    },
  );

/**
 * Three wisps that rise 24 from about the origin. The t command mirrors the curve before it, so
 * each wisp bends one way and then the other. Place it by its lower end: in oats the bowl's rim
 * tops out at about 105, and the steam starts at 98.
 */
const steam = line("M-14 0q-5-6 0-12t0-12M0-2q-5-6 0-12t0-12M14 0q-5-6 0-12t0-12", c.white, 2.6);
/**
 * The order makes the depth: rim, food and toppings first, then the front wall over them. That
 * wall begins along the lower half of the rim, so the food inside stays in view. Its foot ends at
 * 30, as onTable expects.
 */
const dish = (color, food, ...toppings) =>
  group(
    oval(0, -2, 33, 9, color),
    oval(0, -2, 29.5, 7, food),
    ...toppings,
    path("M-33-2a33 9 0 0 0 66 0c0 15-8 25-19 28v4h-28v-4C-25 23-33 13-33-2z", color),
    line("M-25 13q25 11 50 0", c.white, 2),
  );
/**
 * Flattened to 0.65 of their width, so they seem to lie on food seen from a low angle. A radius of
 * 4 gives ovals 4 by 2.6.
 */
const bits = (color, radius, ...spots) => group(...spots.map(([x, y]) => oval(x, y, radius, radius * 0.65, color)));

/**
 * The cosine lets the filling follow the round shell: a leaf at x 0 is centred at -24, one at x 24
 * at about -15. The angles are radians and stay below a quarter turn, so the filling never dips at
 * the ends. The shell is painted after it and hides all but the upper edge, which stands out about
 * 12 at the middle.
 */
const taco = group(
  ...[-24, -13, 0, 13, 24].map((x, at) => disc(x, -8 - 16 * Math.cos(x / 22), 8, at % 2 ? c.forest : c.leaf)),
  ...[-19, 6, 20].map((x) => disc(x, -10 - 16 * Math.cos(x / 22), 4.5, c.coral)),
  ...[-28, -7, 28].map((x) => disc(x, -6 - 19 * Math.cos(x / 21), 4, "#4a2c2a")),
  soft("M-32 14a32 34 0 0 1 64 0z", c.sun),
  bits(c.amber, 1.6, [-14, 0], [2, -9], [15, 3], [-2, 7]),
);
/**
 * Three lines through the centre cut the slice into six wedges.
 */
const lime = group(
  disc(0, 0, 16, c.forest),
  disc(0, 0, 13.5, "#cfe9a8"),
  line("M0-11v22M-10-5l20 10M-10 5l20-10", c.white, 1.4),
);

/**
 * The food comes before the bag, which hides its lower ends. The bag's bottom is at 30, so onTable
 * sets it right on the edge.
 */
const groceryBag = group(
  place(things.carrot, -13, -18, 0.85, -14),
  place(things.leaf(c.forest), 4, -6, 1.15, 6),
  place(things.apple, 14, -15, 0.42),
  soft("M-23-10h46l-3 40h-40z", c.amber),
  heart(0, 10, 9, c.cream),
);
/**
 * The water starts 12 below the glass's brim and is a little narrower, which leaves the wall
 * visible. The lime comes last, to sit over the right corner of the brim.
 */
const glass = group(
  soft("M-14-18h28l-4 47h-20z", c.white),
  soft("M-10-6h20l-2.5 32h-15z", "#8fcbe8", 2),
  place(lime, 13, -18, 0.5),
);
/**
 * The line down the middle parts two pages: writing on the left, a heart on the right.
 */
const notebook = group(
  box(-34, -22, 68, 46, 4, c.blue),
  box(-31, -24, 62, 44, 3, c.white),
  line("M0-23v42M-24-13h17M-24-4h17M-24 5h12", c.line, 2),
  heart(15, -3, 8, c.coral),
);
/**
 * Serves twice in laptop: as the blue behind the picture and as the shape the picture is cut to.
 */
const screen = box(-45, -31, 90, 56, 2, c.brand);
/**
 * What is shown uses the laptop's own coordinates, with the screen from -45 to 45 across and from
 * -31 to 25 down. Anything beyond is clipped, so a whole figure can be passed, as videoVisit does.
 */
const laptop = (shown) =>
  group(box(-50, -36, 100, 66, 6, c.navy), screen, clipped(screen, shown), box(-60, 25, 120, 7, 3.5, c.line));
/**
 * Tilted here about its own middle, so a scene only has to move and scale it.
 */
const bandage = place(
  group(box(-32, -12, 64, 24, 12, c.sun), box(-11, -12, 22, 24, 0, c.cream), heart(0, 0, 7, c.coral)),
  0,
  0,
  1,
  -30,
);
const shield = group(
  soft("M0-32L27-22v22C27 16 14 27 0 32C-14 27-27 16-27 0v-22z", c.teal),
  path("M-5-16h10v11h11v10H5v11H-5V5h-11V-5h11z", c.white),
);
/**
 * One thick stroke that crosses itself: from the lower left up to the right, round the loop, and
 * down to the lower right.
 */
const ribbon = line("M-15 28L9-10a11 13 0 1 0-18 0L15 28", "#7d6bc4", 9);
/**
 * The skin is that of people.ana, who holds the child in the baby scene. Change both together.
 */
const baby = group(
  place(box(-26, -12, 50, 26, 13, c.white), 0, 0, 1, -14),
  disc(20, -8, 10.5, people.ana.skin),
  line("M15-9q2 2 4 0M22-11q2 2 4 0", c.navy, 1.1),
);
const graduationCap = group(
  soft("M-14 0v10q14 8 28 0V0z", c.deep),
  soft("M-28-4L0-15L28-4L0 7z", c.navy),
  line("M0-4l20 4v14", c.sun, 2),
);
/**
 * Has its own ground, which covers all that was painted before, the pale disc of scene included.
 * It must therefore come first in a scene. The stars' sizes repeat as 4, 6 and 8.
 */
const nightSky = group(
  ground(c.deep),
  ...[
    [48, 52],
    [96, 24],
    [296, 30],
    [58, 190],
    [34, 130],
    [332, 140],
  ].map(([x, y], at) => sparkle(x, y, 4 + (at % 3) * 2, c.cream)),
);

/**
 * The calm scene uses this figure, and breathing builds the same pose with another shirt.
 */
const meditating = person(people.mei, { calm: true, left: "rest", right: "rest" });

/**
 * The keys become the names in drawings.ts. Whether a table comes before or after a person decides
 * who is in front: in cooking it hides the legs, in strength the person stands before it. The
 * scene addDevice replaces the size afterwards, which cuts 22 off the lower edge and leaves the
 * shapes where they are.
 */
export const scenes = {
  cooking: scene(
    PEACH,
    place(person(people.ana, holding(things.bowl, 74)), 180, 70, 1.3),
    table(c.brick),
    onTable(things.plant, 62, 1.2),
    onTable(things.apple, 286, 0.8),
    onTable(things.bottle, 326),
  ),
  groceries: scene(
    c.mint,
    sparkles,
    table(c.teal),
    onTable(groceryBag, 180, 2.6),
    onTable(things.apple, 84, 0.9),
    place(things.dollarCoin, 278, 188),
  ),
  water: scene(
    c.sky,
    clouds,
    table(),
    onTable(things.bottle, 146, 2.3),
    onTable(glass, 226, 1.8),
    place(lime, 290, 192),
  ),
  salad: scene(
    c.mint,
    sparkles,
    table(c.forest),
    onTable(things.bowl, 180, 2.4),
    place(lime, 286, 192),
    onTable(things.apple, 72, 0.8),
  ),
  tacos: scene(
    PEACH,
    sparkles,
    table(c.brick),
    place(taco, 240, 169, 1.65),
    place(taco, 120, 169, 1.65),
    box(54, 194, 252, 14, 7, c.white),
    place(lime, 328, 192),
  ),
  oats: scene(
    c.sky,
    sparkles,
    table(),
    onTable(
      dish(
        c.blue,
        "#f3dfb8",
        bits(c.coral, 4, [-13, -4], [3, -6], [14, -2]),
        bits(c.amber, 1.6, [-4, -1], [-21, -1], [22, -3], [6, 0]),
      ),
      172,
      2.5,
    ),
    place(steam, 172, 98, 2),
    onTable(things.apple, 296, 1),
  ),
  soup: scene(
    PEACH,
    table(),
    onTable(
      dish(
        c.teal,
        c.amber,
        bits(c.coral, 3.4, [-15, -3], [2, -5], [16, -1]),
        bits(c.forest, 2, [-6, -1], [9, -2], [-22, -1], [21, -4]),
      ),
      180,
      2.5,
    ),
    place(steam, 180, 98, 2),
    place(things.carrot, 300, 196, 1.3, 80),
    onTable(things.plant, 56),
  ),
  walking: scene(
    c.sky,
    clouds,
    lawn,
    place(tree, 50, 150, 1.3),
    place(tree, 318, 140, 1.1),
    standing(person(people.joe, { left: "wave" }), 138, 1.3),
    standing(person({ ...people.rose, shirt: c.coral }), 232, 1.2),
  ),
  strength: scene(
    c.mint,
    sparkles,
    table(c.teal),
    standing(
      person(people.dee, {
        holding: group(...[-56, 56].map((x) => place(things.dumbbell, x, 32, 0.6))),
        left: "wave",
        right: "wave",
      }),
    ),
    onTable(things.bottle, 310),
  ),
  stretch: scene(
    PEACH,
    clouds,
    lawn,
    disc(296, 124, 24, c.sun),
    place(tree, 52, 148, 1.3),
    standing(person(people.tom, { calm: true, left: "raise", right: "raise" })),
  ),
  calm: scene(
    LILAC,
    sparkles,
    table("#5b4b9e"),
    standing(meditating),
    onTable(things.plant, 66, 1.2),
    onTable(things.lotus, 296, 1.1),
  ),
  journal: scene(
    c.mint,
    place(person({ ...people.rose, shirt: c.sun }, holding(notebook, 76)), 180, 72, 1.3),
    table(),
    onTable(things.plant, 64, 1.2),
    onTable(glass, 294),
  ),
  sleep: scene(
    c.deep,
    nightSky,
    place(things.moon, 316, 84, 0.9),
    box(84, 56, 192, 190, 26, c.teal),
    place(sleeper, 180, 110, 1.25),
  ),
  night: scene(
    c.deep,
    nightSky,
    place(things.moon, 184, 72, 1.5),
    path("M0 196C90 166 220 210 360 180v60H0z", c.navy),
    place(house, 176, 176, 1.3),
    place(tree, 100, 168, 1),
    place(tree, 256, 172, 0.9),
  ),
  family: scene(
    c.sky,
    standing(person(people.joe), 112, 1.35),
    standing(person({ ...people.ana, shirt: c.sun }), 248, 1.3),
    place(person(child, { right: "wave" }), 180, 124, 0.95),
    table(),
    onTable(things.bowl, 118, 0.8),
    onTable(glass, 252, 0.7),
    heart(180, 52, 14, c.coral),
  ),
  baby: scene(
    LILAC,
    sparkles,
    standing(person(people.ana, { calm: true, ...holding(baby, 70) }), 180, 1.45),
    heart(262, 110, 12, c.coral),
  ),
  home: scene(c.sky, clouds, lawn, place(house, 180, 142, 2.2), place(tree, 66, 156, 1.4), place(tree, 296, 152, 1.3)),
  nurse: scene(c.mint, sparkles, standing(pharmacist), place(things.pulse, 284, 150, 0.9, 8)),
  checkup: scene(
    "#b9dcf0",
    standing(clinician(people.joe)),
    place(things.clipboard, 290, 120, 1.1, 8),
    place(things.pulse, 70, 116, 0.9, -8),
  ),
  care: scene(
    "#a9d8d4",
    standing(clinician(people.mei), 128, 1.3),
    standing(person(people.rose), 234, 1.2),
    heart(184, 48, 14, c.coral),
  ),
  videoVisit: scene(
    PEACH,
    table(),
    onTable(laptop(place(clinician(people.dee), 0, -11, 0.55)), 180, 2),
    onTable(things.plant, 34, 0.9),
  ),
  medicines: scene(
    c.sky,
    sparkles,
    table(),
    onTable(things.pillBottle, 166, 2.2),
    place(things.capsule, 250, 194, 1),
    onTable(glass, 84, 1.2),
  ),
  vaccine: scene(c.mint, sparkles, place(shield, 170, 120, 2.4), place(bandage, 238, 170, 1.4)),
  support: scene(
    LILAC,
    standing(person({ ...people.rose, shirt: c.coral }), 134, 1.25),
    standing(person(people.tom), 226, 1.3),
    place(ribbon, 54, 96, 1.1, -8),
    heart(306, 92, 18, c.coral),
  ),
  training: scene(
    c.sky,
    sparkles,
    standing(person(people.dee, holding(notebook, 78)), 180, 1.35),
    place(graduationCap, 180, 44, 1.4),
  ),
  rewards: scene(
    PEACH,
    sparkles,
    table(),
    onTable(things.gift(c.teal, c.deep, c.sun), 166, 2.2),
    place(things.coinStack(6), 272, 208, 1.4),
    place(things.dollarCoin, 234, 180, 1.4),
  ),
  news: scene(
    "#b9dcf0",
    sparkles,
    place(things.articleCard, 122, 130, 1.8, -12),
    place(things.articleCard, 238, 130, 1.8, 12),
    box(123, 51, 114, 140, 15, c.blue),
    place(things.articleCard, 180, 121, 2.2),
  ),
  addDevice: {
    ...scene(
      c.sky,
      sparkles,
      place(things.watch(place(things.pulse, 0, 0, 0.36)), 180, 108, 2.2),
      place(things.shoe, 84, 150, 1.1, -10),
      place(things.scale, 278, 146, 1),
    ),
    size: [360, 218],
  },
};

/** One breath in and out, as `phase` goes from 0 to 1. */
export function breathing(phase) {
  // Runs from 0 at phase 0 over 0.5 at a quarter to 1 at the half, and back to 0 at phase 1. A
  // cosine slows down at both ends, so the breath turns without a jerk and the clip's end flows
  // into its start.
  const depth = (1 - Math.cos(2 * Math.PI * phase)) / 2;
  // Only the two circles of light and the person depend on the depth. The circles grow from 92 to
  // 154 and from 76 to 112, while the person rises by 5. All else stands still.
  return {
    density: 1,
    shapes: [
      ground("#5b4b9e"),
      faded(0.18, disc(240, 140, 92 + 62 * depth, c.white), disc(240, 140, 76 + 36 * depth, c.white)),
      box(0, 240, 480, 30, 0, c.navy),
      place(things.plant, 70, 200, 1.3),
      place(things.lotus, 410, 206, 1.3),
      place(
        person({ ...people.mei, shirt: c.sun }, { calm: true, left: "rest", right: "rest" }),
        240,
        108 - 5 * depth,
        1.42,
      ),
    ],
    size: [480, 270],
  };
}
