/*
 * Runs the payment methods screen: it loads the wallet's list, opens the forms in a drawer and
 * sends what they save. A save goes through the wallet's request, then loads the list again,
 * closes the drawer and raises the success banner. The state passes straight to the view, which
 * reports presses back together with the control that was pressed, so that focus can return there.
 */
import { createRef, type ReactNode } from "react";
import type { ScrollView } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import { reportBug } from "../../../../app/shared/reportBug";
import { setAccessibilityFocus } from "../../../../app/shared/setAccessibilityFocus";
import type { Focusable } from "../../../../platform/accessibility";
import type { PaymentMethod } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import type { PaymentMethodFormProps } from "../forms/PaymentMethodForm";
import { getChangesNotice } from "../getChangesNotice";
import { findSavedMethod } from "../selection";
import { MedicaidBankAccountForm } from "../sheets/MedicaidBankAccountForm";
import { MedicaidCreditCardForm } from "../sheets/MedicaidCreditCardForm";
import { getEditCardTitle, MedicaidEditCreditCardForm } from "../sheets/MedicaidEditCreditCardForm";
import type { MethodChange, Wallet } from "../wallets";
import { type ListProps, MedicaidPaymentMethodView, type Success } from "./MedicaidPaymentMethodView";

interface Props extends ListProps {
  /** Called with every list that arrives, and with the method that was added or edited since the last one. */
  onLoad: (methods: PaymentMethod[], saved?: PaymentMethod) => void;
  /**
   * Supplies the loading, the request for each kind of change and the specialty flag for the
   * forms.
   */
  wallet: Wallet;
}

/**
 * Every field is spread into the view as a prop of the same name, so a field renamed here must be
 * renamed there.
 */
interface State {
  hasLoadFailed: boolean;
  paymentMethods?: PaymentMethod[];
  success?: Success;
}

/** Lists the methods of a wallet, and adds and edits them in the bottom sheet. */
export class PaymentMethodManager extends BaseComponent<Props, State> {
  state: State = { hasLoadFailed: false };
  private scrollView = createRef<ScrollView>();
  /**
   * The card whose edit form was opened last, for `load` to pass to `findSavedMethod`. Nothing on
   * screen depends on it, so it isn't state.
   */
  private editedCard?: PaymentMethod;

  /** Never fails: the member has seen the error, and a list that has arrived stays as it was. */
  private load = async () => {
    // After a failure, the value that `reportBug` gives takes the place of the list, and the check
    // below relies on its being empty. An empty array passes the check: a wallet without methods
    // is a successful load.
    const paymentMethods = await this.props.wallet.load(this).catch(reportBug);
    if (!paymentMethods) return this.setState({ hasLoadFailed: true });
    // Must come before `setState`, while the state still holds the previous list to compare with.
    // On the first load that list is undefined.
    this.props.onLoad(paymentMethods, findSavedMethod(this.state.paymentMethods, paymentMethods, this.editedCard));
    this.setState({ hasLoadFailed: false, paymentMethods });
  };

  private async save(change: MethodChange, payload: PaymentMethod) {
    // If this rejects, nothing below runs: the drawer stays open with the entries, and the error
    // goes on to the form.
    await this.execute(this.props.wallet.saveRequests[change], { payload });
    // Loads before the drawer closes, so the new list is already behind it. A failed load doesn't
    // stop the save from counting as a success; the banner then appears along with the load error.
    await this.load();
    DrawerHandler.hide();
    // Two saves in a row count 1 and 2. Dismissing the banner starts again at 1, which is fine
    // because no banner is left to tell apart.
    this.setState(({ success }) => ({ success: { change, count: (success?.count ?? 0) + 1 } }));
    // An edit keeps the scroll position, near the card that was changed.
    if (change !== "updateCreditCard") this.scrollView.current?.scrollTo({ animated: true, y: 0 });
  }

  /**
   * Ties the form to one kind of change, so the form itself needn't know which request it leads
   * to.
   */
  private getFormProps(change: MethodChange): PaymentMethodFormProps {
    return { isSpecialty: this.props.wallet.isSpecialty, onSave: (method) => this.save(change, method) };
  }

  /**
   * Without a screen reader, focus is left alone.
   */
  private returnFocus(opener: Focusable) {
    if (this.appState.isScreenReaderEnabled) setAccessibilityFocus(opener);
  }

  private openSheet(title: string, content: ReactNode, opener: Focusable) {
    DrawerHandler.show({ accessibilityLabel: title, content, onCloseSuccess: () => this.returnFocus(opener) });
  }

  private onPressAddBankAccount = (opener: Focusable) => {
    this.trackEvent({ name: "Add an electronic check" });
    const form = <MedicaidBankAccountForm {...this.getFormProps("bankAccount")} />;
    this.openSheet(this.labels.pharmacy.bankAccountForm.title, form, opener);
  };

  private onPressAddCreditCard = (opener: Focusable) => {
    this.trackEvent({ name: "Add a credit card" });
    const form = <MedicaidCreditCardForm {...this.getFormProps("creditCard")} />;
    this.openSheet(this.labels.pharmacy.addCreditCardForm.title, form, opener);
  };

  private onPressEditCreditCard = (card: PaymentMethod, opener: Focusable) => {
    this.trackEvent({ name: "Edit a credit card" });
    this.editedCard = card;
    const form = <MedicaidEditCreditCardForm {...this.getFormProps("updateCreditCard")} creditCard={card} />;
    this.openSheet(getEditCardTitle(this.labels, card), form, opener);
  };

  /**
   * The notice is built at the press, from the labels and the app state of that moment.
   */
  private onPressNeedToMakeChanges = (opener: Focusable) =>
    GlobalModalHandler.show({
      bodyText: getChangesNotice(this),
      onPressPrimaryButton: () => {
        GlobalModalHandler.hide();
        this.returnFocus(opener);
      },
      title: this.labels.pharmacy.changePaymentMethods.overlayContent.title,
    });

  private onDismissSuccess = () => this.setState({ success: undefined });

  render() {
    // Takes out the two props that the view doesn't accept; the rest are its `ListProps`.
    const { onLoad: _onLoad, wallet: _wallet, ...list } = this.props;
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <MedicaidPaymentMethodView
          {...list}
          {...this.state}
          onDismissSuccess={this.onDismissSuccess}
          onPressAddBankAccount={this.onPressAddBankAccount}
          onPressAddCreditCard={this.onPressAddCreditCard}
          onPressEditCreditCard={this.onPressEditCreditCard}
          onPressNeedToMakeChanges={this.onPressNeedToMakeChanges}
          onPressRetry={this.load}
          scrollRef={this.scrollView}
        />
      </>
    );
  }
}
