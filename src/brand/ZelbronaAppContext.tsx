import { MedicaidAppContext } from "../app/context/MedicaidAppContext";
import type { Features } from "../app/features/Features";
import { ZelbronaFeatures } from "./features/ZelbronaFeatures";
import { ZelbronaImageFactory } from "./images/ZelbronaImageFactory";
import { colorSchema } from "./theme/colorSchema";
import { getIcon } from "./theme/getIcon";
import { getSkerlColors } from "./theme/getSkerlColors";
import { loadAppFonts } from "./theme/loadAppFonts";
import { styleOverrides } from "./theme/styleOverrides";
import { ZelbronaNavigationHandler } from "./ZelbronaNavigationHandler";

/** The brand's layer, and the class of the one context of the process. */
export class ZelbronaAppContext extends MedicaidAppContext {
  readonly fontsLoaded = loadAppFonts().catch((failure) => this.logger.warn("unable to load the typefaces", failure));
  readonly colorSchema = colorSchema;
  readonly skerlColors = getSkerlColors();
  readonly getIcon = getIcon;
  readonly getImage = ZelbronaImageFactory.createImage;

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
