import type { BaseComponent } from "../../../app/base/BaseComponent";
import { GET_ID_CARD_INFORMATION } from "../../../network/endpoints";
import { getPbmPhoneNumber } from "./pharmacyHelpNumber";

/** Asks for the ID cards and calls back when they hold a help number. Render it through `getPharmacyHelpNumber`. */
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
