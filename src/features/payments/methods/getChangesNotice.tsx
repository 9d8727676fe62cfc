import type { BaseComponent } from "../../../app/base/BaseComponent";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { inputPhoneNumberFormatter } from "../../../app/shared/phoneNumbers";
import { PhoneLink } from "../../../ui";
import { getPharmacyHelpNumber } from "../../common/prescriptions/pharmacyHelpNumber";

/** Whom to call for what the app can't do, such as deleting a method: the children of a `BodyCopy`. */
export function getChangesNotice(screen: Pick<BaseComponent, "appState" | "labels">) {
  const { overlayContent } = screen.labels.pharmacy.changePaymentMethods;
  const number = getPharmacyHelpNumber(screen);
  return [
    contextSpecificLabels(overlayContent, screen.appState.memberContext),
    <PhoneLink isUnderlined key="phone">
      {inputPhoneNumberFormatter(number) || number}
    </PhoneLink>,
    overlayContent.notAnOptionTwo,
  ];
}
