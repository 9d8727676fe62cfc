/*
 * Sends a new payment method to the server and then leaves the page. The view below collects the
 * entries and calls `onSave`, which picks the request by the kind of method.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { describeFailure } from "../../../../app/shared/describeFailure";
import { CREATE_BANK_ACCOUNT, CREATE_CREDIT_CARD } from "../../../../network/endpoints";
import type { PaymentMethod } from "../../../../types";
import { isCard } from "../methodTexts";
import { AddPaymentMethodView } from "./AddPaymentMethodView";
import { leaveAfterSave, type SaveRouteProps } from "./leaveAfterSave";

/** The page that adds a card or a bank account for home delivery. An account is held in the member's own name. */
export class AddPaymentMethod extends NavigableComponent<SaveRouteProps> {
  private onSave = async (method: PaymentMethod) => {
    const { firstName, lastName } = this.appState.memberContext.memberInfo ?? {};
    // The member's names are spread over the empty ones of the draft. Without member information
    // they are sent as empty strings.
    const [request, form, payload] = isCard(method)
      ? [CREATE_CREDIT_CARD, "AddCreditCard", method]
      : [CREATE_BANK_ACCOUNT, "AddBankAccount", { ...method, firstName: firstName ?? "", lastName: lastName ?? "" }];
    try {
      await this.execute(request, { payload });
    } catch (failure) {
      this.logger.warn(`${request.name} threw an error in ${form}: `, describeFailure(failure));
      // Thrown again so that the page isn't left and the calling form learns that the save failed.
      throw failure;
    }
    leaveAfterSave(this);
  };

  render() {
    return <AddPaymentMethodView onSave={this.onSave} />;
  }
}
