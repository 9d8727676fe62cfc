import { loadFonts } from "../../platform/fonts";

/** Makes the typefaces of the library and of the dashboard's styles known. Inter stands in under the SFProText names. */
export const loadComponentFonts = () =>
  loadFonts(
    {
      Icons: require("../../../assets/fonts/Icons.ttf"),
      Comfortaa: require("../../../assets/fonts/Comfortaa-Regular.ttf"),
      "Comfortaa-Regular": require("../../../assets/fonts/Comfortaa-Regular.ttf"),
      "Comfortaa-Bold": require("../../../assets/fonts/Comfortaa-Bold.ttf"),
      "SFProText-Light": require("../../../assets/fonts/Inter-Light.ttf"),
      "SFProText-Regular": require("../../../assets/fonts/Inter-Regular.ttf"),
      "SFProText-Medium": require("../../../assets/fonts/Inter-Medium.ttf"),
      "SFProText-Semibold": require("../../../assets/fonts/Inter-SemiBold.ttf"),
      "SFProText-Bold": require("../../../assets/fonts/Inter-Bold.ttf"),
    },
    ["Icons", "SFProText-Regular", "SFProText-Semibold"],
  );
