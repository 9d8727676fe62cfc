/*
 * Shows a prescription with its switches and decides what a flip leads to: a scroll to the top, a
 * question, a flow on other screens or a direct save. The switches take their value from the
 * prescription's preferences, not from the flip, so they move once the app state has changed.
 * Results end up in `messages`, whether they come from a save here or through the callback that a
 * flow is given. Messages and the open question are kept per prescription, in this component's
 * state.
 */
import { formatText } from "../../../../app/base/formatLabel";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { PrescriptionInfo } from "../../../../types";
import { SwitchRow } from "../../../common/forms";
import { getPrescriptionName, loadPrescriptions, PrescriptionItem } from "../../../common/prescriptions";
import { type AutoType, autoServices, autoTypes, type ManageAutoCallback, RadioType } from "../autoServices";
import { saveEnrollment } from "../saveEnrollment";
import { type Outcome, OutcomeMessage } from "./OutcomeMessage";
import { UnenrollConfirmModal } from "./UnenrollConfirmModal";

interface Props {
  /** There is an address, and a payment method that has not expired. */
  canEnroll: boolean;
  /** Resolves with true when the cart can't be shipped to its address. */
  checkForPoBox: () => Promise<boolean>;
  prescription: PrescriptionInfo;
  scrollToTop: () => void;
}

interface Message {
  /**
   * Serves as the React key, so the same outcome told twice is mounted as a new message instead of
   * carrying on in the old one.
   */
  id: number;
  outcome: Outcome;
  type: AutoType;
}

interface State {
  messages: Message[];
  /** The service that the member is asked about leaving. */
  typeToUnenroll?: AutoType;
}

const rowStyle = { labelContainer: { paddingVertical: 12 } };

/** A prescription with a switch for each automatic service that it may have. */
export class ManageAutoPrescriptionItem extends NavigableComponent<Props, State> {
  state: State = { messages: [] };
  /**
   * Counts up and is never reset, so no two messages of this item share an id.
   */
  private messageCount = 0;

  /** Replaces what was said about this service before. */
  private tell(type: AutoType, ...outcomes: Outcome[]) {
    // Without outcomes this just clears the service's messages, as `onToggle` does before a new
    // attempt. With the count at 4, two outcomes get the ids 4 and 5. The ids are given outside
    // the `setState` updater, because React may run an updater twice.
    const added = outcomes.map((outcome) => ({ id: this.messageCount++, outcome, type }));
    this.setState(({ messages }) => ({ messages: [...messages.filter((message) => message.type !== type), ...added] }));
  }

  private dismiss(message: Message) {
    // Compares by identity, so the timeout of a message that has been replaced meanwhile removes
    // nothing.
    this.setState(({ messages }) => ({ messages: messages.filter((other) => other !== message) }));
  }

  private onToggle = this.guarded(async (type: AutoType) => {
    // Right after an order, the old list would offer to order the same again.
    if (!this.appContext.state.arePrescriptionsLoaded) await loadPrescriptions(this);
    // Read after the wait above, since the reload may have brought a new `prescription` with other
    // preferences and eligibility. Reading the props earlier would go on with the old ones.
    const { canEnroll, checkForPoBox, prescription, scrollToTop } = this.props;
    // `canOrderNow` and `isEnrolled` are names of fields here, not booleans. They are used below
    // to look into the prescription.
    const { action, canOrderNow, isEnrolled } = autoServices[type];
    const { manageAutoCart } = this.appStateActions;
    if (!canEnroll) return scrollToTop();
    // The flip means leaving the service, and nothing is saved before the member confirms.
    if (prescription.autoPrescriptionPreferences[isEnrolled]) return this.setState({ typeToUnenroll: type });

    this.tell(type);
    // The prescription has to be in the cart before the check that follows, which judges the cart
    // and gets no prescription as an argument.
    manageAutoCart.selectPrescription(prescription, type);
    // It stays in the cart, so that the warning lasts until the address has been changed.
    if (await checkForPoBox()) return scrollToTop();
    // With an order possible now, other screens take over while the prescription stays in the
    // cart. The result arrives later through the callback.
    if (prescription.eligibility[canOrderNow]) {
      return this.navigate(action, { manageAutoCallback: this.getFlowCallback(type) });
    }
    // Without an order there is just the preference to save, so the cart is emptied whatever comes
    // of the save.
    manageAutoCart.clearPrescriptions();
    if (await saveEnrollment(this, prescription, type, true)) this.tell(type, "enrolled");
  });

  private getFlowCallback(type: AutoType): ManageAutoCallback {
    // The order is mentioned if the member chose it and its result is known. Enrolled with
    // `isOrdered` false gives "enrolled" and "notOrdered"; with `isOrdered` undefined it gives
    // "enrolled" alone.
    return (isEnrolled, isOrdered, choice) => {
      const outcomes: Outcome[] = [isEnrolled ? "enrolled" : "notEnrolled"];
      if (choice === RadioType.REFILL_AND_ENROLL && isOrdered !== undefined) {
        outcomes.push(isOrdered ? "ordered" : "notOrdered");
      }
      this.tell(type, ...outcomes);
    };
  }

  private closeConfirmation = () => this.setState({ typeToUnenroll: undefined });

  private onPressConfirmUnenroll = this.guarded(async () => {
    // Read before closing, because closing clears it.
    const type = this.state.typeToUnenroll;
    this.closeConfirmation();
    if (type && (await saveEnrollment(this, this.props.prescription, type, false))) this.tell(type, "unenrolled");
  });

  private renderSwitch = (type: AutoType) => {
    const { prescription } = this.props;
    // `isEligible` and `isEnrolled` name preference fields, which lets one method draw the switch
    // of either service. A service that the prescription isn't eligible for gets no switch.
    const { isEligible, isEnrolled, texts: keys } = autoServices[type];
    const preferences = prescription.autoPrescriptionPreferences;
    if (!preferences[isEligible]) return null;
    const texts = this.labels.pharmacy.manageAutoPrescriptionItem;
    const { accessibilityLabel } = texts.refillRenewSwitch.toggleSwitch;
    return (
      <SwitchRow
        accessibilityLabel={formatText(accessibilityLabel, texts[keys.switch], getPrescriptionName(prescription))}
        key={type}
        label={texts[keys.switch]}
        onToggle={() => this.onToggle(type)}
        style={rowStyle}
        value={Boolean(preferences[isEnrolled])}
      />
    );
  };

  render() {
    const { prescription } = this.props;
    const { messages, typeToUnenroll } = this.state;
    return (
      <PrescriptionItem isFulfilledBy={false} prescription={prescription}>
        {autoTypes.map(this.renderSwitch)}
        {messages.map((message) => (
          <OutcomeMessage
            key={message.id}
            onTimeout={() => this.dismiss(message)}
            outcome={message.outcome}
            type={message.type}
          />
        ))}
        {typeToUnenroll && (
          <UnenrollConfirmModal
            drugName={getPrescriptionName(prescription)}
            onClose={this.closeConfirmation}
            onPressConfirm={this.onPressConfirmUnenroll}
            type={typeToUnenroll}
          />
        )}
      </PrescriptionItem>
    );
  }
}
