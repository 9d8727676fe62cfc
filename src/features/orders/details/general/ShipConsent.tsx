/*
 * Walks the member through the consent to ship an order. `step` alone decides what is shown: it
 * starts at "required" or at nothing, a submission moves it to "given" or "failed", and a failed
 * one can be sent again. The confirmation goes away by itself or when dismissed.
 */
import { View, type ViewStyle } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { SUBMIT_SHIP_CONSENT } from "../../../../network/endpoints";
import type { OrderInfo } from "../../../../types";
import { ScreenLevelAlert, TextLink } from "../../../../ui";
import { TimeoutWrapper } from "../../../common/TimeoutWrapper";
import { isShipConsentRequired } from "../../orderStatus";

interface State {
  /**
   * Undefined shows no alert.
   */
  step?: "failed" | "given" | "required";
}

const linkContainer: ViewStyle = { alignItems: "center", marginHorizontal: 20, marginTop: 16 };

/** Asks for the consent that an order waits for, sends it and tells how that went. */
export class ShipConsent extends BaseComponent<{ order: OrderInfo }, State> {
  /**
   * Decided once, when the component is created. A later change of the `order` prop doesn't bring
   * the request back.
   */
  state: State = { step: isShipConsentRequired(this.props.order) ? "required" : undefined };

  private onPressSubmit = this.guarded(async () => {
    // Covers all prescriptions of the order, not just the one on hold. They are read at the press,
    // so a reloaded order is sent as it is then.
    const uniqueRxIds = this.props.order.prescriptions.map(({ uniqueRxId }) => uniqueRxId);
    try {
      await this.execute(SUBMIT_SHIP_CONSENT, { payload: { uniqueRxIds } });
      this.setState({ step: "given" });
    } catch {
      // The failure ends here as a step of its own, which keeps the link on the screen for another
      // try.
      this.setState({ step: "failed" });
    }
  });

  /**
   * Serves both the timeout and the member's own dismissal.
   */
  private onClose = () => this.setState({ step: undefined });

  render() {
    const { step } = this.state;
    const texts = this.labels.pharmacy.orderDetails;
    // Both steps share one layout with the same submit link. They differ in their texts and in the
    // type of alert.
    if (step === "failed" || step === "required") {
      const { screenLevelAlert, textLink } =
        step === "failed" ? texts.shipConsentFailureAlert : texts.shipConsentRequiredScreenAlert;
      return (
        <>
          <ScreenLevelAlert alertType={step === "failed" ? "warning" : "info"} isDismissAlertDisabled>
            {screenLevelAlert.text}
          </ScreenLevelAlert>
          <View style={linkContainer}>
            <TextLink isUnderlined onPress={this.onPressSubmit}>
              {textLink.text}
            </TextLink>
          </View>
        </>
      );
    }
    // Also rendered when there is nothing to tell; `show` is false then.
    return (
      <TimeoutWrapper onTimeout={this.onClose} show={step === "given"}>
        <ScreenLevelAlert alertType="confirm" onDismissAlert={this.onClose}>
          {texts.shipConsentSuccessAlert.screenLevelAlert.text}
        </ScreenLevelAlert>
      </TimeoutWrapper>
    );
  }
}
