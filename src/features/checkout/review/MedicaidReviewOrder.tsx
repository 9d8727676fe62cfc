/*
 * Works out which review steps the cart needs, shows them one at a time, and sends the order after
 * the last. Gaining focus starts the flow, or restarts it if the selected prescriptions changed
 * while the screen was out of focus. Each move creates a new visit, whose callbacks let the step
 * enable the button, show an alert or hook into the press. On each step forward the details
 * reviewed so far are compared with the cart, and a difference leads back to the earliest step
 * concerned.
 */
import equal from "fast-deep-equal";
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { reportBug } from "../../../app/shared/reportBug";
import { ReviewOrderActions } from "../../../navigation/actions";
import { GET_ADDRESSES, GET_MEDICAL_PROFILES, GET_PAYMENT_ACCOUNTS, PLACE_ORDER } from "../../../network/endpoints";
import { PrescriptionCartCheckout } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { PlaceOrder } from "../../common/prescriptions";
import { NotLoaded } from "../steps/NotLoaded";
import { choosePaymentMethod } from "../steps/pbmReview/pbmReviewRules";
import type { NextHook, ScreenAlert, StepProps } from "../steps/StepProps";
import { MedicaidReviewOrderView } from "./MedicaidReviewOrderView";
import { getReviewOrderScreens, ReviewOrderScreen } from "./ReviewOrderScreen";
import { resetSpecialtyReviewSelections } from "./resetSpecialtyReviewSelections";
import { getReviewedDetails, type ReviewedDetails } from "./reviewedDetails";
import { stepComponents } from "./stepComponents";

/** One stay on a step. */
interface Visit {
  callbacks: Omit<StepProps, "medicalProfileStep">;
  index: number;
  /** The member is back because something has changed, and is being told so. */
  isRepeated: boolean;
  /**
   * Set by the step through setOnPressNext. If it resolves to a falsy value, the member stays on
   * the step.
   */
  onPressNext?: NextHook;
}

interface State {
  activeAlert: ScreenAlert | null;
  hasLoadFailed: boolean;
  isContinueOrSubmitButtonDisabled: boolean;
  isMedicalProfileIncomplete: boolean;
  /** Stays as it is when the member removes prescriptions on a step. */
  reviewOrderScreens: ReviewOrderScreen[];
  /** Absent until the steps are known. */
  visit?: Visit;
}

/** Leads through the steps that the cart needs, and places the order after the last. */
export class MedicaidReviewOrder extends NavigableComponent<object, State> {
  state: State = {
    activeAlert: null,
    hasLoadFailed: false,
    isContinueOrSubmitButtonDisabled: true,
    isMedicalProfileIncomplete: false,
    reviewOrderScreens: [],
  };

  /** The screen stays mounted for a moment after the order, while the confirmation slides in. */
  private isOrderPlaced = false;
  /**
   * Undefined until the first blur, so it differs from any list of ids and the first focus starts
   * the flow.
   */
  private idsAtBlur?: (string | undefined)[];
  /** What each step had when the member went on from it. */
  private readonly reviewed = new Map<ReviewOrderScreen, ReviewedDetails>();

  componentDidMount() {
    this.setNavigationParams({ onPressBack: this.onPressBack });
  }

  /**
   * Built anew on each read, so code that runs after an await sees the cart as it is by then.
   * Keeping the result in a variable across an await would lose that.
   */
  private get checkout() {
    return new PrescriptionCartCheckout(this.appContext.state.prescriptionCart);
  }

  private get prescriptionIds() {
    return this.checkout.selectedPrescriptions.map(({ uniqueRxId }) => uniqueRxId);
  }

  private onBlur = () => {
    this.idsAtBlur = this.prescriptionIds;
  };

  /** The cart can be changed from the header or another tab. What the member has reviewed then no longer holds. */
  private onFocus = () => {
    if (!equal(this.idsAtBlur, this.prescriptionIds)) this.start();
    else this.returnToChangedStep();
  };

  private start = this.guarded(async () => {
    // Removing the visit takes the old step off the screen while the new list of steps is worked
    // out.
    this.setState({ hasLoadFailed: false, visit: undefined });
    try {
      // The answer decides the list of steps, so it has to be there before the list is built.
      const isMedicalProfileIncomplete = await this.checkMedicalProfile();
      const reviewOrderScreens = getReviewOrderScreens(this.checkout, isMedicalProfileIncomplete);
      this.setState({ isMedicalProfileIncomplete, reviewOrderScreens });
      this.moveTo(0);
    } catch (failure) {
      reportBug(failure);
      this.setState({ hasLoadFailed: true });
    }
  });

  private async checkMedicalProfile() {
    // Without selected pharmacy prescriptions no profile is requested, and it does not count as
    // incomplete.
    if (!this.checkout.selectedPharmacyPrescriptions.length) return false;
    const [profile] = await this.execute(GET_MEDICAL_PROFILES);
    // Only the first profile counts. If there is none, the profile is incomplete.
    return !profile?.isCompleted;
  }

  private moveTo(index: number, activeAlert: ScreenAlert | null = null) {
    // A step may still call back after the member has left it. The change is applied only while
    // its own visit is the current one; otherwise the updater returns null and the state stays as
    // it is.
    const update = <K extends keyof State>(change: Pick<State, K>) =>
      this.setState((state) => (state.visit === visit ? change : null));
    const visit: Visit = {
      callbacks: {
        onDisabledContinue: (isContinueOrSubmitButtonDisabled) => update({ isContinueOrSubmitButtonDisabled }),
        // Kept on the visit object and not set through state, so registering a hook causes no
        // render. A new visit begins without one, which keeps a former step's hook from running.
        setOnPressNext: (hook) => {
          visit.onPressNext = hook;
        },
        setScreenLevelAlert: (activeAlert) => update({ activeAlert }),
      },
      index,
      isRepeated: Boolean(activeAlert),
    };
    // The button stays disabled until the new step reports that it can be left. Alert, button and
    // visit change in one update, so the new step isn't shown with the former one's alert.
    this.setState({ activeAlert, isContinueOrSubmitButtonDisabled: true, visit });
  }

  /** Shipping and the rule for cold packs depend on the address, so the member must see that step again. */
  private returnToChangedStep() {
    const { reviewOrderScreens, visit } = this.state;
    const texts = this.labels.pharmacy.reviewOrder.changedDetails;
    // Looks only at steps before the current one, and the first difference wins. At index 3 it
    // checks 0, 1 and 2; if 1 and 2 have both changed, the member goes to 1 and passes 2 again on
    // the way forward. Without a visit there is nothing to check.
    for (const [index, step] of reviewOrderScreens.slice(0, visit?.index ?? 0).entries()) {
      const before = this.reviewed.get(step);
      const now = getReviewedDetails(this.checkout, step);
      // Compared with !==, so getReviewedDetails has to give identical values for unchanged
      // details. A new object for the same address would send the member back each time.
      const changes = (["address", "paymentMethod"] as const).filter((detail) => before?.[detail] !== now[detail]);
      if (!changes.length) continue;
      const message = changes.map((detail) => texts[detail]).join(" ");
      this.moveTo(index, { alertType: "warning", isSticky: true, message, title: texts.title });
      return true;
    }
    return false;
  }

  private onPressSubmitOrder = this.guarded(async () => {
    const { isContinueOrSubmitButtonDisabled, reviewOrderScreens, visit } = this.state;
    // Checked here as well as in the button, because a press can still arrive after the order was
    // placed, while the screen is mounted.
    if (!visit || isContinueOrSubmitButtonDisabled || this.isOrderPlaced) return;
    Keyboard.dismiss();
    if (visit.onPressNext && !(await visit.onPressNext())) return;

    const step = reviewOrderScreens[visit.index];
    // The refresh has to come before the comparison below. An address or payment method that
    // changed on file then leads back to its step instead of going into the order.
    if (step === ReviewOrderScreen.SUBMIT_ORDER) await this.refreshCart();
    if (step === ReviewOrderScreen.MEDICAL_PROFILE) this.setState({ isMedicalProfileIncomplete: false });
    // Recorded after the hook and the refresh, so it holds whatever they put in the cart.
    this.reviewed.set(step, getReviewedDetails(this.checkout, step));
    if (this.returnToChangedStep()) return;
    if (step === ReviewOrderScreen.SUBMIT_ORDER) return this.placeOrder();
    this.moveTo(visit.index + 1);
  });

  /** Gives the cart the member's addresses and payment method as they are on file now. */
  private async refreshCart() {
    const { address, cart } = this.appStateActions;
    const { pharmacy, specialty } = this.checkout.cart;
    // Addresses are requested only if at least one half of the cart has one to refresh.
    if (pharmacy.deliveryAddress || specialty.deliveryAddress) {
      address.refreshInCarts(await this.execute(GET_ADDRESSES));
    }
    // With nothing due, no accounts are requested and the cart's payment method stays as it is.
    if (this.checkout.pharmacyAmountDue > 0) {
      const methods = await this.execute(GET_PAYMENT_ACCOUNTS);
      cart.setPaymentMethod(choosePaymentMethod(methods, pharmacy.paymentMethod));
    }
  }

  private async placeOrder() {
    const { memberContext, pbmAccountBalance } = this.appContext.state;
    const payload = new PlaceOrder(this.checkout, memberContext, pbmAccountBalance, []).consolidateOrder();
    const placeOrderResponse = await this.execute(PLACE_ORDER, { payload });
    // Set only once the request has succeeded, so a failed order can be submitted again. From here
    // on, further presses on submit or back do nothing.
    this.isOrderPlaced = true;
    this.navigate(ReviewOrderActions.SUBMIT_ORDER_PRESSED, { placeOrderResponse });
  }

  private onPressBack = () => {
    const { visit } = this.state;
    // Leaving now would keep in the cart what is being ordered.
    if (visit && (this.isBusy || this.isOrderPlaced)) return;
    // From index 2 this leads to index 1. Index 0 is falsy, so the first step falls through and
    // leaves the screen, as does a press before the steps are known.
    if (visit?.index) return this.moveTo(visit.index - 1);
    resetSpecialtyReviewSelections(this.appStateActions);
    this.navigateBack();
  };

  private onDismissAlert = () => this.setState({ activeAlert: null });

  private renderSteps({ callbacks, index, isRepeated }: Visit) {
    const { activeAlert, isContinueOrSubmitButtonDisabled, isMedicalProfileIncomplete, reviewOrderScreens } =
      this.state;
    const Step = stepComponents[reviewOrderScreens[index]];
    // Counted from 1 for display: index 2 becomes step 3. Without a profile step indexOf gives -1
    // and this is 0.
    const medicalProfileStep = reviewOrderScreens.indexOf(ReviewOrderScreen.MEDICAL_PROFILE) + 1;
    // Someone who was sent back already sees a warning about what changed, so the profile is not
    // announced on that visit.
    const isProfileAnnounced = isMedicalProfileIncomplete && !isRepeated;
    return (
      <MedicaidReviewOrderView
        activeAlert={activeAlert}
        activeIndex={index}
        isContinueOrSubmitButtonDisabled={isContinueOrSubmitButtonDisabled}
        onDismissAlert={this.onDismissAlert}
        onPressBack={this.onPressBack}
        onPressSubmitOrder={this.onPressSubmitOrder}
        reviewOrderScreens={reviewOrderScreens}
      >
        <Step {...callbacks} medicalProfileStep={isProfileAnnounced ? medicalProfileStep : undefined} />
      </MedicaidReviewOrderView>
    );
  }

  render() {
    // ScreenFocus below is rendered in each state, even before there is a step, because its focus
    // event is what starts the loading.
    const { hasLoadFailed, visit } = this.state;
    return (
      <>
        <ScreenFocus onBlur={this.onBlur} onFocus={this.onFocus} />
        {hasLoadFailed && <NotLoaded onPressRetry={this.start} />}
        {visit && this.renderSteps(visit)}
      </>
    );
  }
}
