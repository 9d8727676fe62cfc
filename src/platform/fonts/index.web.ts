import type { FontLoader } from "./types";

/** Nothing waits for the files: a text shows in another typeface until its own is here, an icon not at all. */
export const loadFonts: FontLoader = async (families, firstScreen) => {
  for (const [name, url] of Object.entries(families)) {
    const display = name.endsWith("Icons") ? "block" : "swap";
    document.fonts.add(new FontFace(name, `url(${url})`, { display }));
  }
  for (const name of firstScreen) document.fonts.load(`1em ${name}`).catch(() => {});
};
