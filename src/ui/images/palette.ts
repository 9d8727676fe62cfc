/** Colours of the drawn pictures: the app's blues and teals, with warm accents. */
export const palette = {
  blue: "#0071b4",
  coral: "#f0795b",
  cream: "#fff4e3",
  line: "#b9d3e2",
  mint: "#cfeae8",
  mist: "#eef6fb",
  navy: "#133340",
  sky: "#d3e9f6",
  sun: "#f7b84b",
  teal: "#007d8a",
  white: "#ffffff",
};
