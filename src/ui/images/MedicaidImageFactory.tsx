import type { ComponentType, ReactElement } from "react";
import type { PictureProps } from "../../platform/svg/Picture";
import { ImageNames } from "../theme/ImageNames";
import { Amex, Discover, Mastercard, Visa } from "./pictures/cardNetworks";
import { ExampleCheck } from "./pictures/ExampleCheck";
import { FindCare } from "./pictures/FindCare";
import { IdCard } from "./pictures/IdCard";
import { MedicalClipboard } from "./pictures/MedicalClipboard";
import { Mortar } from "./pictures/Mortar";
import { RenewCard } from "./pictures/RenewCard";

/** Functions, so that a picture is loaded when it is first drawn. None for keys that go without a picture. */
export type PictureTable = { [name in ImageNames]?: (() => ComponentType<PictureProps>) | null };

const pictures: PictureTable = {
  [ImageNames.AMERICAN_EXPRESS_ICON]: null,
  [ImageNames.AMEX_CARD]: () => Amex,
  [ImageNames.BENEFITS_ICON]: () => MedicalClipboard,
  [ImageNames.CARD_FIND_CARE]: () => FindCare,
  [ImageNames.CARD_ID_CARD]: () => IdCard,
  [ImageNames.DISCOVER_ICON]: () => Discover,
  [ImageNames.EXAMPLE_CHECK]: () => ExampleCheck,
  [ImageNames.MASTERCARD_ICON]: () => Mastercard,
  [ImageNames.ONBOARDING_BOTTOM_NAVIGATION]: null,
  [ImageNames.ONBOARDING_DASHBOARD]: null,
  [ImageNames.ONBOARDING_FIND_CARE]: null,
  [ImageNames.ONBOARDING_WELCOME]: null,
  [ImageNames.PHARMACY_RX_ICON]: () => Mortar,
  [ImageNames.RENEW_ID_CARD_ICON]: () => RenewCard,
  [ImageNames.VISA_ICON]: () => Visa,
};

/** Draws the pictures that all Medicaid apps share. */
export class MedicaidImageFactory {
  /** The picture of a key, or nothing for a key that goes without one. Any other key is a mistake of the screen. */
  static getImageSource(name: ImageNames): ComponentType<PictureProps> | undefined {
    const picture = pictures[name];
    if (picture === undefined) throw new Error(`no image found for key ${name} in Medicaid image factory`);
    return picture?.();
  }

  static createImage(name: ImageNames, props?: PictureProps): ReactElement | null {
    const Drawing = MedicaidImageFactory.getImageSource(name);
    return Drawing ? <Drawing {...props} /> : null;
  }
}
