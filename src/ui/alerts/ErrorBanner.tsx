/*
 * Shows a warning with two buttons, one to try again and one to dismiss, and hides itself once
 * either is pressed. Visibility lives in the component's state: the prop gives its first value,
 * and `buttonAction` flips it after running the owner's callback. The parts are arrow-function
 * fields, so the `children` function can pick them off the instance and arrange them freely.
 * `MainContainer` wraps whatever that function returns and leaves it out while the banner is
 * hidden.
 */
import type { ReactNode } from "react";
import { Platform, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { PopupButton as TextAction } from "../buttons/PopupButton";
import { IconNames } from "../theme/IconNames";
import { P } from "../typography/P";

interface ErrorBannerStyle {
  actionContainer: ViewStyle;
  contentContainer: ViewStyle;
  errorText: TextStyle;
  /**
   * Collapses the container without unmounting it: zero height and padding take away its space,
   * and `overflow` clips what is left.
   */
  hidden: ViewStyle;
  icon: TextStyle;
  mainContainer: ViewStyle;
  secondaryButton: TextStyle;
}

const defaultStyle: StyleFunction<ErrorBannerStyle> = ({ colorSchema }) => ({
  actionContainer: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end", marginTop: 15 },
  contentContainer: { flexDirection: "row" },
  errorText: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: "hidden", paddingVertical: 0 },
  icon: { alignSelf: "center", color: colorSchema.alerts.warningIcons, fontSize: 24, marginRight: 10 },
  mainContainer: {
    backgroundColor: colorSchema.alerts.warningBackground,
    paddingHorizontal: 20,
    paddingVertical: 15,
    width: "100%",
    ...Platform.select<ViewStyle>({
      ios: { shadowColor: "#000000", shadowOffset: { height: 2, width: 0 }, shadowOpacity: 0.2, shadowRadius: 2 },
      default: { elevation: 2 },
    }),
  },
  secondaryButton: { marginHorizontal: 20 },
});

interface Props {
  /**
   * Receives the banner itself, so an owner can lay out its parts in another order or leave some
   * out.
   */
  children?: (banner: ErrorBanner) => ReactNode;
  icon?: IconNames;
  /** Read once, when the banner is created. */
  isBannerVisible?: boolean;
  primaryAction?: () => void;
  secondaryAction?: () => void;
}

/** Tells that a list could not be shown, and offers to try again. */
export class ErrorBanner extends StyledComponent<Props, ErrorBannerStyle, { isVisible: boolean }> {
  static defaultProps = {
    children: ({ ActionContainer, ContentContainer }: ErrorBanner) => (
      <>
        <ContentContainer />
        <ActionContainer />
      </>
    ),
    icon: IconNames.ALERT_WARNING_ICON,
    isBannerVisible: false,
    // Both actions default to doing nothing, so a button without a callback still closes the
    // banner.
    primaryAction: () => {},
    secondaryAction: () => {},
  };
  name = "ErrorBanner";
  defaultStyle = defaultStyle;
  state = { isVisible: Boolean(this.props.isBannerVisible) };

  /**
   * Runs the callback before the state changes, so if it throws, the banner stays visible. The
   * flip is computed from the previous state: a press on a visible banner turns true into false,
   * and as hidden children are not drawn, its buttons cannot turn it back.
   */
  buttonAction(action?: () => void) {
    action?.();
    this.setState(({ isVisible }) => ({ isVisible: !isVisible }));
  }

  BannerIcon = () => this.getIcon(this.props.icon ?? IconNames.ALERT_WARNING_ICON, { style: this.style.icon });

  ErrorText = () => <P style={{ paragraph: this.style.errorText }}>{this.labels.errorBanner.defaultText}</P>;

  /**
   * Calls the parts as functions rather than using them as elements, so their output belongs
   * directly to this view.
   */
  ContentContainer = () => (
    <View style={this.style.contentContainer}>
      {this.BannerIcon()}
      {this.ErrorText()}
    </View>
  );

  PrimaryButton = () => (
    <TextAction
      buttonLabel={this.labels.errorBanner.primaryButton}
      onPress={() => this.buttonAction(this.props.primaryAction)}
    />
  );

  SecondaryButton = () => (
    <TextAction
      buttonLabel={this.labels.errorBanner.secondaryButton}
      onPress={() => this.buttonAction(this.props.secondaryAction)}
      style={{ buttonLabel: this.style.secondaryButton }}
    />
  );

  ActionContainer = () => (
    <View style={this.style.actionContainer}>
      {this.SecondaryButton()}
      {this.PrimaryButton()}
    </View>
  );

  /**
   * Being a field, it keeps one identity across renders; a component created inside `render` would
   * be a new type each time, and React would remount everything below it.
   */
  MainContainer = ({ children }: { children?: ReactNode }) => {
    const { isVisible } = this.state;
    // The live region stays mounted while hidden, so the message later appears as a change inside
    // an existing region.
    return (
      <View accessibilityLiveRegion="polite" style={[this.style.mainContainer, !isVisible && this.style.hidden]}>
        {isVisible && children}
      </View>
    );
  };

  render() {
    const { MainContainer } = this;
    // The `children` function runs on every render, even while the banner is hidden, so it must
    // have no side effects.
    return <MainContainer>{this.props.children?.(this)}</MainContainer>;
  }
}
