/*
 * Decides what the stack header does and leaves the drawing to `MedicaidHeaderView`. It works out
 * where the back arrow leads and whether the cart is offered, and hands both down together with
 * its own props.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { prescriptionsCount } from "../../app/state/prescriptionsInCart";
import { CartLandingPageActions, type ScreenParams } from "../../navigation/actions";
import { IconNames } from "../theme/IconNames";
import type { HeaderProps } from "./HeaderProps";
import { MedicaidHeaderView, type RightIcon, type ViewProps } from "./MedicaidHeaderView";

type Props = Partial<ViewProps> & {
  headerProps: HeaderProps;
  /** The stack's way back. A function in the route's parameter `onPressBack` comes before it. */
  onPressBackButton?: () => void;
  showEmptyCart?: boolean;
};

/** The header of a stack's screens: back arrow, title and cart. */
export class MedicaidHeader extends NavigableComponent<Props> {
  static defaultProps = { isBackButtonVisible: true, showEmptyCart: false };

  /**
   * With neither function given, index 1 pops and index 0 calls `goBack`. Both are called detached
   * from `navigation`, so they must not depend on `this`.
   */
  onPressBackButton = () => {
    const { headerProps, onPressBackButton } = this.props;
    const { goBack, pop, state } = headerProps.navigation;
    const { onPressBack } = (state.routes.at(-1)?.params ?? {}) as ScreenParams;
    if (onPressBack) onPressBack();
    else if (onPressBackButton) onPressBackButton();
    else if (state.index > 0) pop();
    else goBack();
  };

  /**
   * Empty without the pharmacy, whatever the cart holds. A count of 0 hides the icon unless
   * `showEmptyCart` is set; a count of 3 shows it either way.
   */
  get headerIcons(): RightIcon[] {
    if (!this.features.isRendered("PHARMACY")) return [];
    const count = prescriptionsCount(this.appState.prescriptionCart);
    const { accessibilityLabels, cart } = this.labels.header;
    if (!count && !this.props.showEmptyCart) return [];
    return [
      {
        count,
        icon: IconNames.APP_MAIN_NAVIGATE_CART_ICON,
        iconAccessibilityLabel: accessibilityLabels.cart,
        label: cart,
        onPress: () => this.navigate(CartLandingPageActions.VIEW_CART_PRESSED),
      },
    ];
  }

  /**
   * The handler and the icons stand after the spread, so they replace any `onPressBackButton` or
   * `rightIcons` among the props.
   */
  render() {
    return (
      <MedicaidHeaderView {...this.props} onPressBackButton={this.onPressBackButton} rightIcons={this.headerIcons} />
    );
  }
}
