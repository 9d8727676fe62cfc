import type { FontLoader } from "./types";

export const loadFonts: FontLoader = async (families, firstScreen) => {
  for (const [name, url] of Object.entries(families)) {
    document.fonts.add(new FontFace(name, `url(${url})`, { display: "swap" }));
  }
  await Promise.all(firstScreen.map((name) => document.fonts.load(`1em ${name}`)));
};
