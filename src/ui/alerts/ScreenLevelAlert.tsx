/*
 * Puts an inline alert on a band whose colour follows its type, with a button to dismiss it. It
 * keeps no state: pressing the button just calls the owner, who decides whether the band is drawn
 * again. Message, link and announcements are left to InlineAlert, which receives the remaining
 * props and the styles. Style names that both components use, such as `errorMessage`, are how an
 * owner reaches the text and icon inside.
 */
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { IconNames } from "../theme/IconNames";
import { type AlertType, InlineAlert, type InlineAlertProps } from "./InlineAlert";

interface ScreenLevelAlertStyle {
  alertContainer: ViewStyle;
  confirmContainer: ViewStyle;
  dismissIcon: TextStyle;
  /**
   * The padding of 14 widens the touch area around the small icon, and the equal negative margin
   * gives that space back to the layout. An icon 12 wide thus has a target of 40. The left margin
   * is 0, so the target does not lie over the message.
   */
  dismissIconContainer: ViewStyle;
  errorContainer: ViewStyle;
  errorMessage: TextStyle;
  iconNormalSize: TextStyle;
  rootContainer: ViewStyle;
  warningContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ScreenLevelAlertStyle> = ({ colorSchema }) => {
  const { defaultBackground, dismissIcon, errorBackground, successBackground, warningBackground } = colorSchema.alerts;
  return {
    alertContainer: { flex: 1 },
    confirmContainer: { backgroundColor: successBackground },
    dismissIcon: { color: dismissIcon, fontSize: 12 },
    dismissIconContainer: { alignSelf: "flex-start", margin: -14, marginLeft: 0, padding: 14 },
    errorContainer: { backgroundColor: errorBackground },
    errorMessage: {},
    iconNormalSize: {},
    rootContainer: { backgroundColor: defaultBackground, flexDirection: "row", padding: 15 },
    warningContainer: { backgroundColor: warningBackground },
  };
};

export interface ScreenLevelAlertProps extends InlineAlertProps {
  isDismissAlertDisabled?: boolean;
  /** The alert stays until its owner stops drawing it. */
  onDismissAlert?: () => void;
}

/** An alert on a coloured band across the screen. */
export class ScreenLevelAlert extends StyledComponent<ScreenLevelAlertProps, ScreenLevelAlertStyle> {
  static defaultProps: { alertType: AlertType; isDismissAlertDisabled: boolean } = {
    alertType: "info",
    isDismissAlertDisabled: false,
  };
  name = "ScreenLevelAlert";
  defaultStyle = defaultStyle;

  render() {
    // `className` is dropped here, so it does not travel on to the inline alert with the other
    // props.
    const { alertType = "info", className: _, isDismissAlertDisabled, onDismissAlert, ...props } = this.props;
    const { style } = this;
    // "info" has no entry; its lookup gives undefined and the band keeps the default background of
    // `rootContainer`.
    const containers: { [type in AlertType]?: ViewStyle } = {
      confirm: style.confirmContainer,
      error: style.errorContainer,
      warning: style.warningContainer,
    };
    // The labels hold one text per alert type plus the one for the button; taking `dismiss` out
    // leaves `types` to be read by `alertType`.
    const { dismiss, ...types } = this.labels.screenLevelAlert.accessibilityLabels;
    // The remaining props are spread after the defaults, so an `errorIcon`, `accessibilityLabel`
    // or `style` from the owner replaces the value set here.
    return (
      <View style={[style.rootContainer, containers[alertType]]}>
        <View style={style.alertContainer}>
          <InlineAlert
            accessibilityLabel={types[alertType]}
            alertType={alertType}
            errorIcon={IconNames.SCREEN_LEVEL_ERROR}
            style={{ ...style }}
            {...props}
          />
        </View>
        {!isDismissAlertDisabled && (
          <Pressable
            accessibilityLabel={dismiss}
            accessibilityRole="button"
            onPress={() => onDismissAlert?.()}
            style={style.dismissIconContainer}
          >
            {this.getIcon(IconNames.DISMISS_ACTION_ICON, { style: style.dismissIcon })}
          </Pressable>
        )}
      </View>
    );
  }
}
