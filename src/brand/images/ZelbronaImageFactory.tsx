/*
 * Maps image keys to the brand's drawings and falls back to the shared factory for the others. A
 * lookup gives a component, which is then rendered with the caller's props, so size or color
 * settings reach either kind of picture in the same way.
 */
import type { PictureProps } from "../../platform/svg/Picture";
import { MedicaidImageFactory, type PictureTable } from "../../ui/images/MedicaidImageFactory";
import { ImageNames } from "../../ui/theme/ImageNames";
import { Logo, LogoSign } from "./pictures/Logo";
import { Pharmacist } from "./pictures/Pharmacist";
import { PharmacyPills } from "./pictures/PharmacyPills";
import { PhoneDashboard } from "./pictures/PhoneDashboard";
import { PhoneFindCare } from "./pictures/PhoneFindCare";
import { PhoneMedicalProfile } from "./pictures/PhoneMedicalProfile";
import { PhoneNotification } from "./pictures/PhoneNotification";
import { PhoneRefill } from "./pictures/PhoneRefill";
import { PhonePharmacyTabs, PhoneTabs } from "./pictures/PhoneTabs";
import { SampleIdCard } from "./pictures/SampleIdCard";
import { Welcome } from "./pictures/Welcome";

/**
 * Each entry is a function that returns the component, so the imported drawing is read when a
 * picture is asked for and not when the table is built.
 */
const pictures: PictureTable = {
  [ImageNames.APP_LOGO_DARK]: () => LogoSign,
  [ImageNames.BRAND_HEADER]: () => Logo,
  [ImageNames.ONBOARDING_BOTTOM_NAVIGATION]: () => PhoneTabs,
  [ImageNames.ONBOARDING_DASHBOARD]: () => PhoneDashboard,
  [ImageNames.ONBOARDING_FIND_CARE]: () => PhoneFindCare,
  [ImageNames.ONBOARDING_GET_NOTIFICATION]: () => PhoneNotification,
  [ImageNames.ONBOARDING_MEDICAL_PROFILE]: () => PhoneMedicalProfile,
  [ImageNames.ONBOARDING_MENU_BAR]: () => PhonePharmacyTabs,
  [ImageNames.ONBOARDING_PHARMACY_BENEFITS]: () => Pharmacist,
  [ImageNames.ONBOARDING_REFILL_YOUR_MEDICATION]: () => PhoneRefill,
  [ImageNames.ONBOARDING_WELCOME]: () => Welcome,
  [ImageNames.PHARMACY_RX_ICON]: () => PharmacyPills,
  [ImageNames.SAMPLE_ID_CARD]: () => SampleIdCard,
};

/** Draws the brand's own pictures and leaves every other key to the shared ones. */
export class ZelbronaImageFactory extends MedicaidImageFactory {
  static createImage(name: ImageNames, props?: PictureProps) {
    // A key without an entry gives undefined here. The capital letter matters, because JSX treats
    // a lowercase name as a built-in element.
    const Drawing = pictures[name]?.();
    // The fallback may return null for a key without a picture and throws for an unknown one.
    return Drawing ? <Drawing {...props} /> : MedicaidImageFactory.createImage(name, props);
  }
}
