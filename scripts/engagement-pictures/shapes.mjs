/** The colours of the app's own pictures, with the dashboard's accent and a few more for food and plants. */
export const c = {
  amber: "#e0952b",
  blue: "#0071b4",
  brand: "#007ea8",
  brick: "#cf5a3e",
  coral: "#f0795b",
  cream: "#fff4e3",
  deep: "#01496e",
  forest: "#2f8058",
  leaf: "#62b874",
  line: "#b9d3e2",
  mint: "#cfeae8",
  mist: "#eef6fb",
  navy: "#133340",
  pink: "#cb2a73",
  sky: "#d3e9f6",
  sun: "#f7b84b",
  teal: "#007d8a",
  white: "#ffffff",
};

export const path = (d, fill) => `<path d="${d}" fill="${fill}"/>`;
/**
 * Without a `fill` only the stroke shows; an open path would otherwise be filled with black, the
 * default of SVG.
 */
export const line = (d, color, width, fill = "none") =>
  `<path d="${d}" fill="${fill}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/** A filled shape with soft corners. */
export const soft = (d, color, width = 3) => line(d, color, width, color);
export const oval = (x, y, rx, ry, fill) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const disc = (x, y, radius, fill) => oval(x, y, radius, radius, fill);
export const box = (x, y, width, height, radius, fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
/**
 * The percentages follow the size of the picture, so one ground fits all sizes. Inside `place` it
 * would move and scale with the rest.
 */
export const ground = (fill) => box(0, 0, "100%", "100%", 0, fill);

export const group = (...shapes) => shapes.join("");
/**
 * SVG applies the list from right to left: the shape is scaled and turned around its own origin,
 * then moved. So `x` and `y` are never scaled by the same call.
 */
export const place = (shape, x, y, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape}</g>`;
export const faded = (opacity, ...shapes) => `<g opacity="${opacity}">${group(...shapes)}</g>`;
/**
 * The id is fixed, so a picture can hold only one outline: with two, both groups would refer to
 * the same id.
 */
export const clipped = (outline, ...shapes) =>
  `<clipPath id="clip">${outline}</clipPath><g clip-path="url(#clip)">${group(...shapes)}</g>`;

/** Copies of a shape around its origin. */
export const around = (count, shape) =>
  group(...Array.from({ length: count }, (_, at) => place(shape, 0, 0, 1, (at * 360) / count)));

/**
 * Ten corners, 36 degrees apart, take turns between the full radius and 0.48 of it, starting at
 * the top. Radius 10 gives "0.00 -10.00", then "2.82 -3.88".
 */
export function starOutline(radius) {
  const corners = Array.from({ length: 10 }, (_, at) => {
    const [reach, angle] = [at % 2 ? radius * 0.48 : radius, (at * Math.PI) / 5];
    return `${(reach * Math.sin(angle)).toFixed(2)} ${(-reach * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join("L")}z`;
}

export const star = (x, y, radius, color) => place(soft(starOutline(radius), color, radius / 5), x, y);
/**
 * The path reaches 1 from its centre, so the radius is the scale itself. `heart` and `tick` are
 * drawn about 10 wide to each side and divide by 10 instead.
 */
export const sparkle = (x, y, radius, color = c.sun) =>
  place(path("M0-1Q.15-.15 1 0Q.15.15 0 1Q-.15.15-1 0Q-.15-.15 0-1z", color), x, y, radius);
export const heart = (x, y, radius, color) =>
  place(path("M0 9C-4 6-10 2-10-3.5a5.5 5.5 0 0 1 10-3a5.5 5.5 0 0 1 10 3C10 2 4 6 0 9z", color), x, y, radius / 10);
export const tick = (x, y, radius, color) => place(line("M-8 0l5.5 6L8-6", color, 4), x, y, radius / 10);
