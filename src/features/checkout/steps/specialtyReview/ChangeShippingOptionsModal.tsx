/*
 * Renders a yes-or-no dialog that asks whether to give up the current shipping method. The method
 * passed in picks one row of label keys, and that row supplies the title, the question and both
 * button texts. The component holds no state and leaves the order alone: an answer goes straight
 * to one of the two callbacks.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, DialogBox } from "../../../../ui";
import type { ShippingMethod } from "./specialtyReviewRules";

/**
 * Keyed by the method being given up, so `change` names the opposite one: homeDelivery leads to
 * switchToStorePickup. The `change` key must exist twice in the labels, once as the title and once
 * under primaryText.
 */
const switches = {
  homeDelivery: { change: "switchToStorePickup", keep: "keepHomeDelivery", question: "confirmCancelHomeDelivery" },
  storePickup: { change: "switchToHomeDelivery", keep: "keepStorePickup", question: "confirmCancelStorePickup" },
} as const;

interface Props {
  isVisible: boolean;
  /** The method that the member is about to give up. */
  method: ShippingMethod;
  onPressChangeShippingMethod: () => void;
  onPressKeepShippingMethod: () => void;
}

/** Asks before a switch between delivery and pickup, which drops address and date. This brand switches at once. */
export class ChangeShippingOptionsModal extends BaseComponent<Props> {
  render() {
    const { isVisible, method, onPressChangeShippingMethod, onPressKeepShippingMethod } = this.props;
    const texts = this.labels.pharmacy.specialtyReview.changeShippingOptionsModal;
    const { change, keep, question } = switches[method];
    // Closing the dialog counts as keeping the method, so only the primary button can cause a
    // switch.
    return (
      <DialogBox
        isVisible={isVisible}
        onClose={onPressKeepShippingMethod}
        primaryMethod={onPressChangeShippingMethod}
        primaryText={texts.primaryText[change]}
        secondaryMethod={onPressKeepShippingMethod}
        secondaryText={texts.secondaryText[keep]}
        title={texts[change]}
      >
        {({ Buttons }) => (
          <>
            <BodyCopy>{texts[question]}</BodyCopy>
            <Buttons />
          </>
        )}
      </DialogBox>
    );
  }
}
