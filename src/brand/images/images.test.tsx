/*
 * Checks the order of lookup between brand and shared pictures, and what happens to keys that have
 * none.
 */
import { MedicaidImageFactory } from "../../ui/images/MedicaidImageFactory";
import { ImageNames } from "../../ui/theme/ImageNames";
import { PharmacyPills } from "./pictures/PharmacyPills";
import { Welcome } from "./pictures/Welcome";
import { ZelbronaImageFactory } from "./ZelbronaImageFactory";

// Comparing `type` tells which component was chosen without rendering it.
test("the brand's pictures come first, then the shared ones", () => {
  expect(ZelbronaImageFactory.createImage(ImageNames.PHARMACY_RX_ICON)?.type).toBe(PharmacyPills);
  expect(ZelbronaImageFactory.createImage(ImageNames.ONBOARDING_WELCOME)?.type).toBe(Welcome);
  expect(ZelbronaImageFactory.createImage(ImageNames.VISA_ICON)?.type).toBe(
    MedicaidImageFactory.getImageSource(ImageNames.VISA_ICON),
  );
});

// Null marks a key that is known to have no picture, while a key missing from both factories
// throws with its name in the message.
test("a key may go without a picture, but must be known", () => {
  expect(ZelbronaImageFactory.createImage(ImageNames.AMERICAN_EXPRESS_ICON)).toBeNull();
  expect(() => ZelbronaImageFactory.createImage(ImageNames.COLD_PACK)).toThrow(
    "no image found for key COLD_PACK in Medicaid image factory",
  );
});
