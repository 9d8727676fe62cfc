/*
 * Draws the header bar and leaves its layout to the children prop, a function that receives the
 * view and returns what to show. The default layout first asks the app context for a replacement
 * of this header; without one it puts the status bar strip above a row of brand, cart and profile.
 * The parts are arrow fields, so they keep their `this` when taken off the view and stay the same
 * component types from one render to the next.
 */
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { StyledComponent } from "../../app/base/StyledComponent";
import { prescriptionsCount } from "../../app/state/prescriptionsInCart";
import { HeaderIcon } from "../headers/HeaderIcon";
import { StatusBar } from "../headers/StatusBar";
import { Image } from "../images/Image";
import { IconNames } from "../theme/IconNames";
import { ImageNames } from "../theme/ImageNames";
import { P } from "../typography/P";
import { type BrandedHeaderStyleSchema, defaultStyle } from "./BrandedHeader.style";

export interface ViewProps {
  children?: (view: BrandedHeaderView) => ReactNode;
  onPressCartIcon?: () => void;
  onPressProfileIcon?: () => void;
  showEmptyCart?: boolean;
}

export const defaultProps = {
  children: (view: BrandedHeaderView) => {
    const Override = view.appContext.getComponentOverride("BrandedHeader");
    // The replacement gets the whole view, so it can reuse the parts, the style and the press
    // handlers in its props.
    if (Override) return <Override context={view} />;
    const { BrandImage, Cart, ProfileIcon, StatusBar: Strip } = view;
    return (
      <>
        <Strip />
        <View style={view.style.contentContainer}>
          <BrandImage />
          <Cart />
          <ProfileIcon />
        </View>
      </>
    );
  },
  showEmptyCart: false,
};

export class BrandedHeaderView extends StyledComponent<ViewProps, BrandedHeaderStyleSchema> {
  static defaultProps = defaultProps;
  name = "BrandedHeader";
  defaultStyle = defaultStyle;

  StatusBar = () => <StatusBar lightBackground />;

  BrandImage = () => <Image name={ImageNames.BRAND_HEADER} style={this.style.brandedImage} />;

  Cart = () => {
    const count = prescriptionsCount(this.appState.prescriptionCart);
    // A count of 0 hides the cart unless showEmptyCart is set. Without the PHARMACY feature it
    // stays hidden even when it holds prescriptions.
    if (!this.features.isRendered("PHARMACY") || (!count && !this.props.showEmptyCart)) return null;
    const { accessibilityLabels, cart } = this.labels.header;
    return (
      <HeaderIcon
        icon={IconNames.APP_MAIN_NAVIGATE_CART_ICON}
        iconAccessibilityLabel={accessibilityLabels.cart}
        itemCount={count}
        onPressIcon={this.props.onPressCartIcon}
        style={{ iconContainer: this.style.cartIconContainer }}
        title={cart}
      />
    );
  };

  ProfileIcon = ({ firstName }: { firstName?: string }) => {
    // Only null and undefined fall through, so an empty firstName is kept. "ada" shows "A"; an
    // empty name leaves the circle blank, since charAt(0) of an empty string is empty.
    const name = firstName ?? this.appState.memberContext?.memberInfo?.firstName ?? "";
    return (
      <Pressable
        accessibilityLabel={this.labels.brandedHeader.profileIcon.accessibilityLabel}
        accessibilityRole="button"
        onPress={this.props.onPressProfileIcon}
        // easier to hit than the circle that it shows
        style={{ marginStart: -7, marginVertical: -7, paddingStart: 7, paddingVertical: 7 }}
      >
        <View style={this.style.profileIcon}>
          <P
            accessible={false}
            maxFontSizeMultiplier={1.3}
            onPress={null}
            style={{ paragraph: this.style.profileIconText }}
          >
            {name.charAt(0).toUpperCase()}
          </P>
        </View>
      </Pressable>
    );
  };

  /**
   * The top edge is left out, so this container adds no inset above the strip.
   */
  Container = ({ children }: { children?: ReactNode }) => (
    <SafeAreaView edges={["left", "right"]} style={this.style.rootContainer}>
      {children}
    </SafeAreaView>
  );

  render() {
    const { Container } = this;
    // A null children leaves the bar empty, while undefined brings in the default layout.
    return <Container>{this.props.children?.(this)}</Container>;
  }
}
