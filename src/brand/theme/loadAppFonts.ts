import { loadFonts } from "../../platform/fonts";

/** Makes the typefaces of the colour schema known, before the first screen is drawn. */
export const loadAppFonts = () =>
  loadFonts(
    {
      AppIcons: require("../../../assets/fonts/AppIcons.ttf"),
      "Lato-Regular": require("../../../assets/fonts/Lato-Regular.ttf"),
      "Lato-Bold": require("../../../assets/fonts/Lato-Bold.ttf"),
      "Lato-Light": require("../../../assets/fonts/Lato-Light.ttf"),
      // free fonts with the measures of the named ones
      ArialMT: require("../../../assets/fonts/Arimo-Regular.ttf"),
      "Arial-BoldMT": require("../../../assets/fonts/Arimo-Bold.ttf"),
      "Calibri-Bold": require("../../../assets/fonts/Lato-Bold.ttf"),
    },
    ["AppIcons", "Lato-Bold", "ArialMT"],
  );
