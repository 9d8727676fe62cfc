import { loadFonts } from "../../platform/fonts";

/**
 * Makes the typefaces of both libraries and of the dashboard's styles known. The "SFPro" faces may not be
 * shipped, so their names stand for the app's own: Arimo for running text and Lato for what is stressed.
 */
export function loadComponentFonts() {
  const title = require("../../../assets/fonts/Comfortaa-Regular.ttf");
  const boldTitle = require("../../../assets/fonts/Comfortaa-Bold.ttf");
  const stressed = require("../../../assets/fonts/Lato-Bold.ttf");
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
      "SFProDisplay-Semibold": stressed,
      "SFProText-Light": text,
      "SFProText-Regular": text,
      "SFProText-Medium": stressed,
      "SFProText-Semibold": stressed,
      "SFProText-Bold": require("../../../assets/fonts/Arimo-Bold.ttf"),
    },
    ["Icons", "SFProText-Regular", "SFProText-Semibold"],
  );
}
