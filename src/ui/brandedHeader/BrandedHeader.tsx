import { NavigableComponent } from "../../app/base/NavigableComponent";
import { CartLandingPageActions, LandingPageActions } from "../../navigation/actions";
import { BrandedHeaderView, type ViewProps } from "./BrandedHeaderView";

/** The header of a tab's first screen: the brand, the cart and the way to the profile. */
export class BrandedHeader extends NavigableComponent<Partial<ViewProps>> {
  onPressCartIcon = () => this.navigate(CartLandingPageActions.VIEW_CART_PRESSED);

  onPressProfileIcon = () => this.navigate(LandingPageActions.PROFILE_PRESSED);

  render() {
    return (
      <BrandedHeaderView
        onPressCartIcon={this.onPressCartIcon}
        onPressProfileIcon={this.onPressProfileIcon}
        {...this.props}
      />
    );
  }
}
