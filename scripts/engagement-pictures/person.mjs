/*
 * Draws people for the dashboard's pictures out of simple shapes. A caller passes one of the looks
 * kept here, with a pose for either arm and perhaps a thing to hold, and gets one group to place
 * in a picture. Poses are written for the right side and mirrored for the left.
 */
import { box, c, disc, group, line, oval, path } from "./shapes.mjs";

const ink = "#2b2b2b";

/**
 * Painted before everything else, so the head and shoulders cover its middle. Short hair has
 * nothing behind the head and adds an empty string.
 */
const backOfHair = {
  bun: (hair) => disc(0, -27, 9, hair),
  curly: (hair) =>
    group(
      ...[-1, 1].flatMap((side) => [
        disc(17 * side, -8, 11, hair),
        disc(9 * side, -19, 11, hair),
        disc(19 * side, 4, 8, hair),
      ]),
    ),
  long: (hair) => path("M-23 34c-4-18-3-58 23-58s27 40 23 58z", hair),
  short: () => "",
};

/**
 * A `hairStyle` must be a key of `backOfHair`, since `person` calls what it finds there.
 */
export const people = {
  ana: { hair: "#3b2417", hairStyle: "long", shirt: c.deep, skin: "#d9a066" },
  dee: { hair: "#1f1a17", hairStyle: "curly", shirt: c.sun, skin: "#8d5a3b" },
  joe: { hair: "#1f1a17", hairStyle: "short", shirt: c.teal, skin: "#a86b45" },
  mei: { hair: "#1f1a17", hairStyle: "bun", shirt: c.blue, skin: "#f1c9a5" },
  rose: { hair: "#aeb8bf", hairStyle: "bun", shirt: c.teal, skin: "#c68a5e" },
  tom: { hair: "#7a4a25", hairStyle: "short", shirt: c.blue, skin: "#f1c9a5" },
};

/** Elbow and hand of the arm on the right; the other arm mirrors it. */
const arms = {
  down: [39, 72, 40, 100],
  hold: [44, 74, 25, 84],
  raise: [50, 30, 54, -4],
  rest: [40, 72, 5, 66],
  wave: [48, 62, 56, 32],
};

/** A smiling person down to the hips, 120 below the origin, which is the middle of the face. */
export function person(
  { hair, hairStyle, shirt, skin },
  { calm = false, holding = "", left = "down", right = "down" } = {},
) {
  // The sign mirrors the x values: "wave" has its hand at 56, 32, so on the left it is at -56, 32.
  const sides = [
    [-1, arms[left]],
    [1, arms[right]],
  ];
  // The order makes the overlaps right: sleeves cover the elbows, the face covers the neck, and
  // the hands come after the held thing, so that they seem to grip it.
  return group(
    backOfHair[hairStyle](hair),
    path("M-30 120V48q0-22 30-22t30 22v72z", shirt),
    ...sides.map(([side, [x, y, handX, handY]]) => line(`M${x * side} ${y}L${handX * side} ${handY}`, skin, 11)),
    ...sides.map(([side, [x, y]]) => line(`M${22 * side} 39L${x * side} ${y}`, shirt, 15)),
    box(-7, 14, 14, 16, 0, skin),
    path("M-7 22q0 4-4 5a11 8 0 0 0 22 0q-4-1-4-5z", skin),
    oval(0, 0, 19, 21, skin),
    path("M-20 0c-4-32 44-32 40 0-4-9-10-12-16-12-8 0-18 2-24 12z", hair),
    calm ? line("M-10 2q3 3 6 0M4 2q3 3 6 0", ink, 1.6) : group(disc(-7, 2, 1.8, ink), disc(7, 2, 1.8, ink)),
    line("M-6 9a7 6 0 0 0 12 0", ink, 1.8),
    holding,
    ...sides.map(([side, [, , x, y]]) => disc(x * side, y, 7, skin)),
  );
}
