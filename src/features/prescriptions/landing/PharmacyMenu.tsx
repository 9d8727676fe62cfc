/*
 * Builds the scrolling menu of the pharmacy landing page from labels, feature switches and the
 * member's context. Rows carry a navigation action, and a press hands that action to the parent
 * through `onMenuItemPress`, so no navigation happens here. The order count comes in as a prop and
 * changes just the subtext of the order status row. Greeting, rows and phone number are rendered
 * inside the `MenuPages` function, which supplies the `Menu` component.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { type NavigationActionName, PharmacyLandingPageActions } from "../../../navigation/actions";
import { BodyCopy, CallUsSection, H1 } from "../../../ui";
import { GradientHeader } from "../../../ui/headers";
import { MenuPages } from "../../../ui/menuPages";
import { IconNames } from "../../../ui/theme";
import { getPharmacyHelpNumber } from "../../common/prescriptions";
import { renderedItems } from "../../common/renderedItems";

interface PharmacyMenuStyle {
  activeOrders: TextStyle;
  callUsContainer: ViewStyle;
  subHeading: TextStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<PharmacyMenuStyle> = ({ colorSchema }) => {
  // One margin for the title and the phone section, taken from the page layout so that both line
  // up.
  const marginHorizontal = colorSchema.pages.layout.paddingHorizontal;
  return {
    activeOrders: { fontFamily: colorSchema.typeFaceParagraphBold },
    callUsContainer: { marginHorizontal, marginVertical: 24 },
    subHeading: { marginTop: 10 },
    titleContainer: { marginBottom: 10, marginHorizontal, marginTop: 30 },
  };
};

interface Props {
  /**
   * `undefined` means that the count is not known, which differs from 0: zero is shown as a number
   * with the plural label.
   */
  activeOrderCount?: number;
  onMenuItemPress: (action?: NavigationActionName) => void;
}

/** The scrolling part of the landing page: greeting, menu and the number to call. */
export class PharmacyMenu extends StyledComponent<Props, PharmacyMenuStyle> {
  name = "PharmacyLandingPage";
  defaultStyle = defaultStyle;

  /**
   * Made anew on each render, so that a new count, member context or feature switch shows up in
   * the rows. In the entries that spread a label object, the action and icons come after the
   * spread and win over keys of the same name.
   */
  private getMenuItems() {
    const { accountBalance, landingPage, makePayment } = this.labels.pharmacy;
    const { allPrescriptions, findAPharmacy, orderStatus, pharmacyClaims } = landingPage;
    // With 1 the text reads "1 active order", with 4 "4 active orders".
    const count = this.props.activeOrderCount;
    // An element rather than a string, since the count is set in bold within the formatted
    // subtext. It is built even when the count is `undefined`, but the subtext below then takes
    // the label without a count and this one goes unused.
    const activeOrders = (
      <Text key="activeOrders" style={this.style.activeOrders}>
        {`${count} ${count === 1 ? orderStatus.activeOrder : orderStatus.activeOrders}`}
      </Text>
    );
    // The row with a `feature` depends on that feature being switched on: the account balance
    // stays out of the menu until `PAY_ACCOUNT_BALANCE` is rendered. The other rows name no
    // feature.
    return renderedItems(this.features, [
      {
        ...allPrescriptions,
        action: PharmacyLandingPageActions.ALL_PRESCRIPTIONS_PRESSED,
        iconLeft: IconNames.PHARMACY_LANDING_PAGE_ALL_PRESCRIPTIONS,
      },
      {
        action: PharmacyLandingPageActions.ORDER_STATUS_PRESSED,
        iconLeft: IconNames.PHARMACY_LANDING_PAGE_ORDER_STATUS,
        subtext:
          count === undefined ? orderStatus.subtextWithoutCount : this.formatLabel(orderStatus.subtext, activeOrders),
        text: orderStatus.text,
      },
      {
        action: PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED,
        feature: FeatureNames.PAY_ACCOUNT_BALANCE,
        iconLeft: IconNames.PHARMACY_LANDING_PAGE_ACCOUNT_BALANCE,
        iconRight: IconNames.EXTERNAL_LINK,
        subtext: contextSpecificLabels(accountBalance, this.appState.memberContext),
        text: makePayment.navigator.accountBalance,
      },
      {
        ...pharmacyClaims,
        action: PharmacyLandingPageActions.PHARMACY_CLAIMS_PRESSED,
        iconLeft: IconNames.PHARMACY_LANDING_PAGE_PHARMACY_CLAIMS,
      },
      {
        ...findAPharmacy,
        action: PharmacyLandingPageActions.FIND_A_PHARMACY_PRESSED,
        iconLeft: IconNames.PHARMACY_LANDING_PAGE_FIND_A_PHARMACY,
        iconRight: IconNames.EXTERNAL_LINK,
      },
    ]);
  }

  render() {
    const { heading, screenTitle, subheading } = this.labels.pharmacy.landingPage;
    const { callUsContainer, subHeading, titleContainer } = this.style;
    // `memberInfo` may be absent, and then the title is formatted with `undefined` in place of the
    // first name.
    const title = formatText(screenTitle, this.appState.memberContext.memberInfo?.firstName);
    return (
      <MenuPages hasFullLineDivider={false} onMenuItemPress={this.props.onMenuItemPress}>
        {({ Menu }) => (
          <>
            <GradientHeader title={heading} />
            <View style={titleContainer}>
              <H1>{title}</H1>
              <BodyCopy style={{ bodyCopy: subHeading }}>{subheading}</BodyCopy>
            </View>
            <Menu hasHeader={false} menuItems={this.getMenuItems()} />
            <View style={callUsContainer}>
              <CallUsSection phoneNumber={getPharmacyHelpNumber(this)} />
            </View>
          </>
        )}
      </MenuPages>
    );
  }
}
