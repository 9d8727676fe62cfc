/*
 * Has the specialty half of the cart validated and lets the member continue on a positive verdict
 * alone. Each mount and update compares the request that the cart now calls for with the one last
 * sent, and sends a new one if they differ. The reply is stored together with its request, so a
 * later change to the cart makes the verdict lapse by itself. A failed request can be retried by
 * hand.
 */
import equal from "fast-deep-equal";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { VALIDATE_SPECIALTY_ORDER } from "../../../../network/endpoints";
import type { PrescriptionCart, ValidateSpecialtyOrderRequest } from "../../../../types";
import { InlineAlert } from "../../../../ui";
import { NotLoaded } from "../../steps/NotLoaded";
import type { StepProps } from "../../steps/StepProps";
import { StepSection } from "../../steps/StepSection";
import { getRxNumbers } from "../../steps/specialtyQuestions/refreshQuestions";

interface State {
  /** The verdict counts only while the cart still asks the same. */
  judged?: ValidateSpecialtyOrderRequest;
  verdict?: "failed" | "refused" | "valid";
}

/**
 * A delivery address takes precedence over a pickup address, and isDeliveryAddress says which was
 * used. With neither there is no request, hence no verdict, and Continue stays disabled.
 */
function getRequest(cart: PrescriptionCart): ValidateSpecialtyOrderRequest | undefined {
  const { deliveryAddress, pickupAddress } = cart.specialty;
  const address = deliveryAddress ?? pickupAddress;
  if (!address) return undefined;
  return { address, isDeliveryAddress: Boolean(deliveryAddress), rxNumbers: getRxNumbers(cart) };
}

/** Holds the order up until the specialty pharmacy has agreed to send its prescriptions to the address or store. */
export class SpecialtyOrderCheck extends BaseComponent<Pick<StepProps, "onDisabledContinue">, State> {
  state: State = {};
  private askedFor?: ValidateSpecialtyOrderRequest;

  componentDidMount() {
    this.followCart();
  }

  componentDidUpdate() {
    this.followCart();
  }

  /**
   * Builds a new object on each read, so requests have to be compared by content. Comparing by
   * identity in followCart would send a request on every update.
   */
  private get request() {
    return getRequest(this.appState.prescriptionCart);
  }

  private get verdict() {
    return equal(this.request, this.state.judged) ? this.state.verdict : undefined;
  }

  private followCart() {
    this.props.onDisabledContinue(this.verdict !== "valid");
    // After a failure the request still equals askedFor, so updates don't repeat it; the retry
    // button calls validateSpecialtyOrder directly and so passes this check.
    if (!equal(this.request, this.askedFor)) this.validateSpecialtyOrder();
  }

  private validateSpecialtyOrder = async () => {
    const payload = this.request;
    this.askedFor = payload;
    if (!payload) return;
    // Both outcomes become a verdict, so the await doesn't throw: a refusal shows the alert, a
    // failure offers the retry.
    const verdict = await this.execute(VALIDATE_SPECIALTY_ORDER, { payload }).then(
      ({ isValidated }): State["verdict"] => (isValidated ? "valid" : "refused"),
      () => "failed" as const,
    );
    // Compared by identity on purpose. A retry has the same content but is a new object, so just
    // the reply to the latest request is stored.
    if (this.askedFor === payload) this.setState({ judged: payload, verdict });
  };

  render() {
    const { verdict } = this;
    if (verdict === "failed") return <NotLoaded onPressRetry={this.validateSpecialtyOrder} />;
    // While no verdict is in, nothing is shown; the disabled Continue is the one sign of the wait.
    if (verdict !== "refused") return null;
    return (
      <StepSection>
        <InlineAlert>{this.labels.pharmacy.reviewOrder.specialtyOrderRefused}</InlineAlert>
      </StepSection>
    );
  }
}
