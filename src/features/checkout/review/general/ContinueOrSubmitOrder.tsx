/*
 * Renders the one button at the foot of a checkout step. If a next step is given, a press goes to
 * its handler and the title names that step. If not, a press builds the order from the cart and
 * the account balances, which were requested on mount, sends it and navigates on with the
 * response.
 */
import { formatText } from "../../../../app/base/formatLabel";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { GET_ACCOUNT_BALANCE, PLACE_ORDER } from "../../../../network/endpoints";
import { type AccountInfo, PrescriptionCartCheckout } from "../../../../types";
import { PrimaryButton } from "../../../../ui";
import { PlaceOrder } from "../../../common/prescriptions";
import { StepSection } from "../../steps/StepSection";
import { ReviewOrderScreen } from "../ReviewOrderScreen";

const spacing = { marginTop: 20 };

interface Props {
  isDisabled?: boolean;
  /** Absent on the last step, and in a checkout of one page. */
  next?: { onPress: () => void; step: ReviewOrderScreen };
}

/** A button that names the next step. Without one it places the order, with the balances of the member's accounts. */
export class ContinueOrSubmitOrder extends NavigableComponent<Props> {
  /** Stays empty when the balances can't be read. */
  private pbmAccounts: AccountInfo[] = [];
  /**
   * A plain field, because nothing on screen depends on it; it is read again at each press.
   */
  private isOrderPlaced = false;

  componentDidMount() {
    this.execute(GET_ACCOUNT_BALANCE).then(
      ({ pbmAccounts }) => {
        // No render follows, and none is needed: the accounts are read when the order is built.
        this.pbmAccounts = pbmAccounts;
      },
      (failure: object) => this.logger.warn("error getting account balance inside review order screen", failure),
    );
  }

  private placeOrder = this.guarded(async () => {
    // After a success a further press does nothing, so the same cart isn't ordered twice from this
    // button.
    if (this.isOrderPlaced) return;
    const { memberContext, pbmAccountBalance, prescriptionCart } = this.appContext.state;
    const checkout = new PrescriptionCartCheckout(prescriptionCart);
    const order = new PlaceOrder(checkout, memberContext, pbmAccountBalance, this.pbmAccounts);
    const placeOrderResponse = await this.execute(PLACE_ORDER, { payload: order.consolidateOrder() });
    // Set after the await on purpose. If the request fails this line isn't reached, and the member
    // can press again.
    this.isOrderPlaced = true;
    this.navigate(ReviewOrderActions.SUBMIT_ORDER_PRESSED, { placeOrderResponse });
  });

  /**
   * Handler and title fall back separately, but both depend on next: without it the press runs
   * placeOrder and the title uses the label of SUBMIT_ORDER.
   */
  render() {
    const { isDisabled, next } = this.props;
    const texts = this.labels.pharmacy.reviewOrder.continueOrSubmitOrder;
    return (
      <StepSection style={spacing}>
        <PrimaryButton
          isDisabled={isDisabled}
          onPress={next?.onPress ?? this.placeOrder}
          title={formatText(texts.continueTo, texts[next?.step ?? ReviewOrderScreen.SUBMIT_ORDER])}
        />
      </StepSection>
    );
  }
}
