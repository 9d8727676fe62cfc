import { loadFonts } from "../../platform/fonts";

/**
 * Makes the typefaces of both libraries and of the dashboard's styles known. Their names stand for the app's own faces, Lato
 * for titles and Arimo for running text: the dashboard then looks like the rest of the app, and only its icons are new.
 */
export function loadComponentFonts() {
  const title = require("../../../assets/fonts/Lato-Regular.ttf");
  const boldTitle = require("../../../assets/fonts/Lato-Bold.ttf");
  const text = require("../../../assets/fonts/Arimo-Regular.ttf");
  return loadFonts(
    {
      Icons: require("../../../assets/fonts/Icons.ttf"),
      Comfortaa: title,
      "Comfortaa-Regular": title,
      "Comfortaa-Bold": boldTitle,
      "Comfortaa-SemiBold": boldTitle,
      "SFProDisplay-Light": text,
      "SFProDisplay-Regular": text,
      "SFProDisplay-Semibold": boldTitle,
      "SFProText-Light": text,
      "SFProText-Regular": text,
      "SFProText-Medium": boldTitle,
      "SFProText-Semibold": boldTitle,
      "SFProText-Bold": require("../../../assets/fonts/Arimo-Bold.ttf"),
    },
    ["Icons", "SFProText-Regular", "SFProText-Semibold"],
  );
}
