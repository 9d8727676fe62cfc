/*
 * Puts the address and payment cards above the list of prescriptions, all in one scroll view. Data
 * and callbacks come from the owner, and what is worked out here is whether enrolling is possible
 * at all. That answer goes to each row together with `scrollToTop`, which a row calls when a
 * switch can't go on. Without prescriptions, a text takes the place of the list.
 */
import { createRef } from "react";
import { ScrollView, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../../../app/shared/setAccessibilityFocus";
import type { Address, PaymentMethod, PrescriptionInfo } from "../../../../types";
import { BodyCopy, H1, HorizontalRule } from "../../../../ui";
import { truncateAddress } from "../../../common/addresses";
import { isCardExpired, PaymentCard, ShippingAddressCard } from "../../../common/orderCards";
import { getPrescriptionName } from "../../../common/prescriptions";
import { ExpandablePrescriptions } from "../../list/ExpandablePrescriptions";
import { PrescriptionsDisclaimer } from "../../list/general/PrescriptionsDisclaimer";
import { ManageAutoPrescriptionDetails } from "./ManageAutoPrescriptionDetails";
import { ManageAutoPrescriptionItem } from "./ManageAutoPrescriptionItem";

type ManageAutoStyle = Record<"cards" | "listTitle" | "rootContainer" | "row" | "section", ViewStyle>;

const defaultStyle: StyleFunction<ManageAutoStyle> = ({ colorSchema: { pages } }) => {
  // Cards, list title and the text for an empty list share the page's padding, so their edges line
  // up.
  const { paddingHorizontal } = pages.layout;
  return {
    cards: { paddingHorizontal, paddingTop: 30, rowGap: 16 },
    listTitle: { paddingBottom: 16, paddingHorizontal, paddingTop: 30 },
    rootContainer: { backgroundColor: pages.backgroundColor },
    row: { paddingRight: paddingHorizontal },
    section: { paddingBottom: 30, paddingHorizontal },
  };
};

interface Props {
  arePaymentsPresent: boolean;
  /**
   * Passed on to the rows as it is. The owner answers it and also sets `hasPOBoxWarning`, so the
   * address card shows the reason by the time a row scrolls up.
   */
  checkForPoBox: () => Promise<boolean>;
  deliveryAddress: Address | null;
  hasPOBoxWarning: boolean;
  onPressChangeAddress: () => void;
  onPressChangePayment: () => void;
  paymentMethod: PaymentMethod | null;
  prescriptions: PrescriptionInfo[];
}

export class ManageAutoView extends StyledComponent<Props, ManageAutoStyle> {
  name = "ManageAutoView";
  defaultStyle = defaultStyle;
  private readonly scrollView = createRef<ScrollView>();
  /**
   * Points to the wrapper around the first heading, which is marked `accessible` so that it can
   * take the focus of a screen reader.
   */
  private readonly title = createRef<View>();

  /**
   * Needs an address and a payment method that hasn't expired. The expiry check is reached when
   * both are there, so it is never called with null.
   */
  private get canEnroll() {
    const { deliveryAddress, paymentMethod } = this.props;
    return Boolean(deliveryAddress && paymentMethod) && !isCardExpired(paymentMethod);
  }

  /** The cards at the top say what is missing. */
  private scrollToTop = () => {
    this.scrollView.current?.scrollTo({ animated: true, y: 0 });
    // Scrolling moves the picture but not the focus of a screen reader, which would stay on the
    // switch far below. Moving it to the title lets the member read on from the cards.
    if (this.appState.isScreenReaderEnabled) setAccessibilityFocus(this.title.current);
  };

  /**
   * Names the drug in the label, so that a screen reader can tell the rows' icons apart. An icon
   * label "Show details" and the name "Lipitor" give "Show details, lipitor".
   */
  private getToggleLabel = (prescription: PrescriptionInfo) => {
    const { iconAccessibilityLabel } = this.labels.pharmacy.manageAutoView.prescriptionsListContainer;
    return `${iconAccessibilityLabel}, ${getPrescriptionName(prescription).toLowerCase()}`;
  };

  /**
   * The switches are there whether the row is open or closed. The details come after them, so
   * opening and closing leaves the item in its place, with its messages.
   */
  private renderItem = (prescription: PrescriptionInfo, isOpen: boolean) => (
    <>
      <ManageAutoPrescriptionItem
        canEnroll={this.canEnroll}
        checkForPoBox={this.props.checkForPoBox}
        prescription={prescription}
        scrollToTop={this.scrollToTop}
      />
      {isOpen && <ManageAutoPrescriptionDetails prescription={prescription} />}
    </>
  );

  /**
   * `renderItem` keeps its identity and the prescriptions may be unchanged when an address or card
   * is picked, so `canEnroll` is also passed as `extraData`; without it the rows could keep the
   * old answer. The list doesn't scroll by itself because the surrounding `ScrollView` does.
   * Spreading a false `hasPOBoxWarning` adds no props, which leaves the address card without an
   * alert.
   */
  render() {
    const { arePaymentsPresent, deliveryAddress, hasPOBoxWarning, paymentMethod, prescriptions } = this.props;
    const { abstractManageAuto, manageAutoView: texts } = this.labels.pharmacy;
    const { style } = this;
    return (
      <ScrollView ref={this.scrollView} style={style.rootContainer}>
        <View style={style.cards}>
          <View accessible ref={this.title}>
            <H1>{texts.shippingAndPaymentTitle}</H1>
          </View>
          <ShippingAddressCard
            {...(hasPOBoxWarning && {
              alertMessage: abstractManageAuto.shippingAddressErrorText,
              alertType: "warning",
            })}
            onActionPress={this.props.onPressChangeAddress}
            shippingAddress={truncateAddress(deliveryAddress)}
          />
          <PaymentCard
            arePaymentsPresent={arePaymentsPresent}
            onActionPress={this.props.onPressChangePayment}
            paymentMethod={paymentMethod}
          />
        </View>
        <View style={style.listTitle}>
          <H1>{texts.prescriptionsListTitle}</H1>
        </View>
        {prescriptions.length ? (
          <>
            <ExpandablePrescriptions
              data={prescriptions}
              extraData={this.canEnroll}
              iconAccessibilityLabel={this.getToggleLabel}
              isScrollable={false}
              renderItem={this.renderItem}
              style={{ item: style.row }}
            />
            <PrescriptionsDisclaimer hasPbm />
          </>
        ) : (
          <View style={style.section}>
            <HorizontalRule />
            <BodyCopy>{texts.prescriptionsNotEligibleText}</BodyCopy>
          </View>
        )}
      </ScrollView>
    );
  }
}
