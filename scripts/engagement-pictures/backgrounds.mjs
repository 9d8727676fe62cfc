// Pictures that fill a card or a screen. Where white text lies on them they stay dark enough for it (4.5 to 1);
// the one for interests counts on its card's shade for that.
import { people, person } from "./person.mjs";
import { box, c, disc, faded, ground, group, heart, line, path, place, soft, sparkle } from "./shapes.mjs";
import * as things from "./things.mjs";

/**
 * Shapes are painted in the order given, so the ground comes first and what stands in front comes
 * last.
 */
const picture = (width, height, ...shapes) => ({ density: 2, shapes, size: [width, height] });

/** Two rolling hills from `top` down, a shade darker than the ground. */
export const hills = (top) =>
  group(
    faded(0.2, path(`M0 ${top + 30}C90 ${top - 25} 190 ${top + 60} 375 ${top}v900H0z`, c.navy)),
    faded(0.2, path(`M0 ${top + 70}C140 ${top + 115} 250 ${top + 25} 375 ${top + 75}v900H0z`, c.navy)),
  );
/**
 * Both discs share a centre near the upper right corner of a picture 375 wide. Its edges cut them
 * off.
 */
const corner = faded(0.14, disc(350, 10, 110, c.navy), disc(350, 10, 66, c.navy));

/** Things behind text, redrawn in the shades between two colours. */
export function toned(dark, light, ...shapes) {
  // Takes colours of the form #rrggbb. For "#2fa6ea" and `at` 1 it reads "a6", which is 166, and
  // gives 166 / 255 = 0.65.
  const channel = (color, at) => Number.parseInt(color.slice(1 + at * 2, 3 + at * 2), 16) / 255;
  // A table of two values is a straight line between them: brightness 0 becomes the dark colour's
  // share of the channel, 1 the light one's.
  const ranges = [..."RGB"].map(
    (name, at) => `<feFunc${name} type="table" tableValues="${channel(dark, at)} ${channel(light, at)}"/>`,
  );
  // Taking out the colour first gives red, green and blue the same brightness, so the three tables
  // together yield a shade between the two colours. Between "#0062a2" and "#2fa6ea", a middle grey
  // gets a green of about 132, halfway from 98 to 166. Filters reckon in linear light by default,
  // which would shift these shades, hence the sRGB setting. The filter's id is fixed, so a picture
  // should hold one toned group: put all its things into a single call.
  return `<filter id="tone" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0"/><feComponentTransfer>${ranges.join("")}</feComponentTransfer></filter><g filter="url(#tone)">${group(...shapes)}</g>`;
}

/**
 * The trunk is painted over the leaf, which serves as the crown, and runs from the origin down to
 * 36. Whoever places a tree has to reckon with that foot.
 */
export const tree = group(place(things.leaf(), 0, 22, 1.9), line("M0 0v36", c.navy, 3));

/**
 * The chimney comes before the roof, so that the roof covers its lower end. The walls end 34 below
 * the origin: placed at 498 and enlarged 2.3 times, the house reaches down to about 576, where the
 * hills painted later run over its foot.
 */
export const house = group(
  box(14, -36, 9, 20, 1, c.brick),
  box(-27, -8, 54, 42, 2, c.cream),
  soft("M-34-6L0-35L34-6z", c.coral, 4),
  heart(0, 12, 13, c.coral),
);

/**
 * The places keep to the upper part of the picture, 18 to 190 from the top.
 */
const confetti = [
  [30, 50],
  [84, 28],
  [62, 112],
  [22, 176],
  [310, 34],
  [348, 92],
  [298, 130],
  [352, 190],
  [150, 18],
  [236, 22],
].map(([x, y], at) => {
  // Colours repeat after four pieces and shapes after three, so a pair of both returns after
  // twelve, and these ten all differ.
  const color = [c.sun, c.coral, c.brand, c.leaf][at % 4];
  // Builds the three shapes and picks one. Piece 4, at 310, 34, is a strip in the first colour,
  // turned by 4 * 50 = 200. Only strips use the turn.
  return [sparkle(x, y, 10, color), place(box(-8, -3, 16, 6, 3, color), x, y, 1, at * 50), disc(x, y, 4.5, color)][
    at % 3
  ];
});

/**
 * The common ground of the appointment cards. What is passed in lies in front of the hills, and a
 * call without shapes gives the bare card, so the cards with and without pills match in everything
 * else.
 */
const appointmentCard = (...shapes) =>
  picture(
    375,
    375,
    ground(c.deep),
    faded(0.5, disc(330, 350, 130, c.blue), disc(20, 0, 90, c.blue)),
    hills(270),
    ...shapes,
  );

/**
 * The keys are the names of the picture files, so a renamed key writes another file and leaves the
 * old one behind. Entries made by `picture` have density 2, while the gradient and the plain
 * rectangle are written out because they use 1. Hills start at a height chosen for the picture,
 * such as 310 of 440, and are drawn far beyond its lower edge, which cuts them off, so a taller
 * picture needs no longer path.
 */
export const backgrounds = {
  actionPlanBg: picture(375, 440, ground(c.deep), corner, hills(310)),
  headerBackground: picture(
    375,
    90,
    ground(c.brand),
    faded(0.16, path("M170 90C250 84 280 20 375 14v76z", c.deep), path("M270 90c40-6 60-34 105-38v38z", c.deep)),
  ),
  PageTop: picture(
    375,
    120,
    path("M0 0h375v96C250 140 130 70 0 112z", c.sky),
    path("M0 0h375v70C250 120 130 56 0 92z", c.brand),
  ),
  pinkGradient: {
    density: 1,
    shapes: [
      `<linearGradient id="pink"><stop stop-color="${c.pink}"/><stop offset="1" stop-color="#8e2370"/></linearGradient>`,
      ground("url(#pink)"),
    ],
    size: [335, 200],
  },
  rectangle: { density: 1, shapes: [ground(c.brand)], size: [335, 200] },

  // Cards show the lower right of these squares, with text from the left edge on.
  questionDashboard: picture(
    375,
    375,
    ground("#00687a"),
    corner,
    hills(265),
    place(
      person(people.dee, { holding: place(things.clipboard, 0, 76, 0.85), left: "hold", right: "hold" }),
      318,
      258,
      0.98,
    ),
  ),
  cpccCardNoPill: appointmentCard(),
  cpccCard: appointmentCard(
    place(things.pillBottle, 312, 312, 1.35),
    place(things.capsule, 250, 338, 0.75, -25),
    sparkle(256, 290, 8),
  ),
  interests_intro: picture(
    375,
    375,
    ground(c.blue),
    toned(
      "#0062a2",
      "#2fa6ea",
      place(things.pulse, 70, 70, 1.1, -10),
      place(things.bottle, 200, 60, 1.1, 14),
      place(things.sun, 322, 72, 1.2),
      place(things.lotus, 88, 190, 1.2, -8),
      place(things.moon, 205, 172, 1.1),
      place(things.apple, 326, 186, 1.2, 12),
      place(things.bowl, 66, 308, 1.2, -8),
      place(things.dumbbell, 190, 290, 1.1, -30),
      place(things.shoe, 312, 306, 1.3, -14),
    ),
  ),

  welcomeView: picture(
    375,
    825,
    ground(c.deep),
    corner,
    toned(
      "#003350",
      "#0a76b0",
      place(house, 84, 498, 2.3),
      place(tree, 200, 530, 1.7),
      place(tree, 322, 510, 2.2),
      place(things.cloud(), 280, 370, 2),
      place(things.cloud(), 70, 100, 1.6),
    ),
    hills(560),
  ),
  hraWelcomeView: picture(
    375,
    825,
    ground("#005560"),
    corner,
    toned(
      "#003c45",
      "#08808d",
      place(things.clipboard, 276, 486, 2.8, 8),
      place(things.pulse, 140, 540, 1.5, -10),
      place(things.apple, 50, 548, 1.1),
      place(things.cloud(), 80, 390, 2),
    ),
    hills(560),
  ),

  carePlanGoal: picture(
    375,
    450,
    ground(c.sky),
    box(30, 70, 112, 132, 10, c.white),
    box(38, 78, 96, 116, 5, c.brand),
    disc(108, 108, 14, c.sun),
    place(things.cloud(), 68, 162, 0.9),
    line("M86 78v116M38 136h96", c.white, 5),
    place(things.clipboard, 298, 130, 1.5, 5),
    box(92, 238, 196, 180, 48, c.sun),
    place(person(people.rose, { right: "wave" }), 190, 204, 1.6),
    box(0, 388, 375, 62, 0, c.deep),
    box(0, 380, 375, 14, 0, c.white),
    place(things.plant, 46, 333, 1.45),
    place(things.pillBottle, 328, 351, 0.9),
  ),
  // Dark text lies on this one.
  carePlanSuccess: picture(
    375,
    450,
    ground("#fafafa"),
    path("M0 0h375v170C260 235 115 235 0 170z", c.mist),
    ...confetti,
  ),

  missingImagebackground: picture(
    375,
    250,
    ground(c.sky),
    disc(280, 78, 28, c.sun),
    place(things.cloud(), 90, 70, 1.6),
    place(things.cloud(), 246, 98, 1.1),
    path("M0 170C80 110 170 150 230 170s100-10 145-24v104H0z", "#8fcbc8"),
    path("M0 214c110-30 230-44 375-6v42H0z", c.teal),
    place(things.leaf(c.forest), 78, 190, 1.9),
    line("M78 166v36", c.navy, 3),
  ),
};
