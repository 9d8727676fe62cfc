/*
 * Supplies the brand's colors, icons, typefaces, pictures, navigation and features to the shared
 * context. Code that is not needed at once sits in a separate module: native platforms load it
 * while the context is built, the web starts without it.
 */
import { Platform } from "react-native";
import type { ImageProps } from "../app/base/AppContextInterface";
import type { LaterCode } from "../app/context/LaterCode";
import { MedicaidAppContext } from "../app/context/MedicaidAppContext";
import type { Features } from "../app/features/Features";
import { ImageNames } from "../ui/theme/ImageNames";
import { ZelbronaFeatures } from "./features/ZelbronaFeatures";
import { Logo } from "./images/pictures/Logo";
import { colorSchema } from "./theme/colorSchema";
import { getIcon } from "./theme/getIcon";
import { getSkerlColors } from "./theme/getSkerlColors";
import { loadAppFonts } from "./theme/loadAppFonts";
import { styleOverrides } from "./theme/styleOverrides";
import { ZelbronaNavigationHandler } from "./ZelbronaNavigationHandler";

/** The brand's layer, and the class of the one context of the process. */
export class ZelbronaAppContext extends MedicaidAppContext {
  /**
   * A failure is logged and the promise still fulfils, so whoever awaits it goes on without the
   * typefaces.
   */
  readonly fontsLoaded = loadAppFonts().catch((failure) => this.logger.warn("unable to load the typefaces", failure));
  readonly colorSchema = colorSchema;
  readonly skerlColors = getSkerlColors();
  readonly getIcon = getIcon;
  laterCode?: LaterCode = Platform.OS === "web" ? undefined : require("./laterCode").laterCode;

  /**
   * The same module as above, but loaded asynchronously, so the web can fetch it after the start.
   */
  protected async importLaterCode() {
    return (await import("./laterCode")).laterCode;
  }

  /**
   * Until the later code is there, only the header logo can be drawn; any other key gives null, so
   * callers must cope with a missing picture.
   */
  getImage(name: ImageNames, props?: ImageProps) {
    if (this.laterCode) return this.laterCode.createImage(name, props);
    return name === ImageNames.BRAND_HEADER ? <Logo {...props} /> : null;
  }

  protected createNavigationHandler() {
    return new ZelbronaNavigationHandler(this);
  }

  protected getBrandSpecificStyleOverrides() {
    return styleOverrides(colorSchema);
  }

  protected getFeatures(): Features {
    return new ZelbronaFeatures(this, this.flags, this.handleFeatureChange);
  }
}
