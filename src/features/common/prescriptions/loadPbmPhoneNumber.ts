import type { BaseComponent } from "../../../app/base/BaseComponent";
import { GET_ID_CARD_INFORMATION } from "../../../network/endpoints";
import { getPbmPhoneNumber } from "./pharmacyHelpNumber";

/**
 * Calls back with the help number of the member's ID cards. In this brand they hold none, so it never does, and
 * `getPharmacyHelpNumber` gives the plan's number. The general ID cards have one.
 */
export function loadPbmPhoneNumber(
  screen: Pick<BaseComponent, "executeService" | "logger">,
  onFound: (pbmPhoneNumber: string) => void,
) {
  screen.executeService(GET_ID_CARD_INFORMATION, (idCards) => {
    const number = getPbmPhoneNumber(idCards);
    if (number) onFound(number);
    else screen.logger.warn("could not find the pbm phone number in idCards");
  });
}
