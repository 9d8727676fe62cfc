/*
 * Draws a message beside an icon for its kind, with an optional link below, and sees that screen
 * readers notice it. Mounting and updating both lead to `announce`, which speaks on iOS; elsewhere
 * the live region and the alert role do that work. The first update made while a screen reader is
 * enabled also moves the focus to the message, and `hasMovedFocus` keeps this from happening again
 * for the same instance. `withSubject` builds the prefixed text that the announcement, the label
 * and the hidden browser text share.
 */
import { createRef, type ReactNode } from "react";
import { Platform, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { accessibility } from "../../platform/accessibility";
import { nestedText } from "../../platform/text/collectLinks";
import { TextLink } from "../links/TextLink";
import { IconNames } from "../theme/IconNames";

export type AlertType = "confirm" | "error" | "info" | "warning";

interface InlineAlertStyle {
  confirmIcon: TextStyle;
  confirmMessage: TextStyle;
  container: ViewStyle;
  errorIcon: TextStyle;
  errorMessage: TextStyle;
  errorMessageContainer: ViewStyle;
  iconContainer: ViewStyle;
  iconMiniSize: TextStyle;
  iconNormalSize: TextStyle;
  infoIcon: TextStyle;
  linkMessage: TextStyle;
  warningIcon: TextStyle;
}

const defaultStyle: StyleFunction<InlineAlertStyle> = ({ colorSchema }) => {
  const { confirmIcons, errorIcons, infoIcons, warningIcons } = colorSchema.alerts;
  return {
    confirmIcon: { color: confirmIcons },
    // The theme gives all other messages the colour of an error.
    confirmMessage: { color: colorSchema.pages.text.paragraph },
    container: { alignItems: "flex-start", flexDirection: "row" },
    errorIcon: { color: errorIcons },
    errorMessage: { color: colorSchema.pages.text.paragraph, fontFamily: colorSchema.typeFaceTitle, fontSize: 14 },
    errorMessageContainer: { flex: 1 },
    iconContainer: { marginHorizontal: 5 },
    iconMiniSize: { fontSize: 15, marginRight: 5, marginTop: 2 },
    iconNormalSize: { alignSelf: "center", fontSize: 20, marginRight: 10 },
    infoIcon: { color: infoIcons },
    linkMessage: { fontFamily: colorSchema.typeFace, fontSize: 14, marginTop: 12, textDecorationLine: "underline" },
    warningIcon: { color: warningIcons },
  };
};

export interface InlineAlertProps {
  /** Says the kind of the alert; carried by its icon. */
  accessibilityLabel?: string;
  alertType?: AlertType;
  children?: ReactNode;
  /**
   * Replaces the icon of the "error" type; the other types have fixed icons.
   */
  errorIcon?: IconNames;
  /**
   * The link is drawn when this text is not empty, whether or not `onLinkPress` is given.
   */
  linkCopy?: string;
  onLinkPress?: () => void;
  /** Another number has the same message announced again. */
  occasion?: number;
  /** Spoken before the message when it appears: by then the member may be elsewhere. */
  subject?: string;
  /**
   * Chooses an icon of size 15 with a small top margin instead of one of size 20 centred on its
   * own line.
   */
  useMiniIcon?: boolean;
}

const isBrowser = Platform.OS === "web";
/**
 * An inset of 50% from every side clips the text to nothing, yet it stays in the page for screen
 * readers, which `display: none` would prevent. The cast admits properties that exist for browsers
 * alone.
 */
const unseen = { clipPath: "inset(50%)", fontSize: 1, position: "absolute", whiteSpace: "nowrap" } as TextStyle;

/** A message beside an icon that tells its kind. Screen readers announce it when it appears. */
export class InlineAlert extends StyledComponent<InlineAlertProps, InlineAlertStyle> {
  static defaultProps = {
    alertType: "warning",
    errorIcon: IconNames.ALERT_ERROR_ICON,
    linkCopy: "",
    useMiniIcon: false,
  } as const;
  name = "InlineAlert";
  defaultStyle = defaultStyle;
  message = createRef<View>();
  /**
   * A plain field rather than state, because changing it must not cause another render.
   */
  hasMovedFocus = false;

  componentDidMount() {
    this.announce();
  }

  /**
   * Announces first, then considers the focus. An update made while no screen reader runs does not
   * use up the single move: if one is enabled later, the next update still takes the focus. Any
   * update counts, even one that leaves the message as it was.
   */
  componentDidUpdate(before: InlineAlertProps) {
    this.announce(before);
    // Without a screen reader the focus is the keyboard's and stays in the field that the member types into.
    if (this.hasMovedFocus || !this.appContext.store.state.isScreenReaderEnabled) return;
    this.hasMovedFocus = true;
    setAccessibilityFocus(this.message.current);
  }

  /** iOS has no live regions. */
  private announce(before?: InlineAlertProps) {
    if (Platform.OS !== "ios") return;
    const { children, occasion } = this.props;
    const text = nestedText(children);
    // On mounting there is no `before`, so the text is compared with that of no children. Later,
    // "Required" followed by "Required" is silent while `occasion` stays 1, and is spoken again
    // when it becomes 2.
    const isNew = text !== nestedText(before?.children) || occasion !== before?.occasion;
    if (text && isNew) accessibility.announce(this.withSubject(text));
  }

  /**
   * With the subject "Email", "Required" becomes "Email: Required". An empty text gives just the
   * prefix "Email: ", which `render` uses for the hidden text in a browser.
   */
  private withSubject(text: string) {
    const { subject } = this.props;
    return subject ? `${subject}: ${text}` : text;
  }

  getIconComponent(alertType?: AlertType) {
    const { accessibilityLabel, errorIcon, style, useMiniIcon } = this.props;
    const { confirmIcon, errorIcon: errorStyle, iconMiniSize, iconNormalSize, infoIcon, warningIcon } = this.style;
    // For errors, a `warningIcon` style given by the owner is spread last and so wins over the
    // theme's error colour.
    const icons: Record<AlertType, [role: IconNames | undefined, style: TextStyle]> = {
      confirm: [IconNames.ALERT_CONFIRM_ICON, confirmIcon],
      error: [errorIcon, { ...errorStyle, ...(style?.warningIcon as TextStyle) }],
      info: [IconNames.ALERT_INFO_ICON, infoIcon],
      warning: [IconNames.ALERT_WARNING_ICON, warningIcon],
    };
    // A type without an entry gives an empty list, so `role` is undefined and no icon is drawn.
    const [role, look] = icons[alertType as AlertType] ?? [];
    return (
      role &&
      this.getIcon(role, {
        accessible: false,
        accessibilityLabel,
        accessibilityRole: accessibilityLabel ? "image" : undefined,
        style: [useMiniIcon ? iconMiniSize : iconNormalSize, look],
      })
    );
  }

  render() {
    const { alertType, children, linkCopy, occasion, onLinkPress, subject } = this.props;
    const { confirmMessage, container, errorMessage, errorMessageContainer, iconContainer, linkMessage } = this.style;
    // `occasion` is the key of the message view: a new number makes React replace the view, so the
    // alert appears afresh even with the same text. The ref already points to the new view when
    // `componentDidUpdate` runs. The subject goes into the label on native platforms and into the
    // unseen text in a browser, never both, or it would be spoken twice.
    return (
      <View style={container}>
        <View style={iconContainer}>{this.getIconComponent(alertType)}</View>
        <View style={errorMessageContainer}>
          <View accessible accessibilityRole="alert" key={occasion} ref={this.message}>
            <Text
              // A browser speaks the texts of what appears, not its label.
              accessibilityLabel={subject && !isBrowser ? this.withSubject(nestedText(children)) : undefined}
              accessibilityLiveRegion="assertive"
              style={[errorMessage, alertType === "confirm" && confirmMessage]}
            >
              {subject && isBrowser ? <Text style={unseen}>{this.withSubject("")}</Text> : null}
              {children}
            </Text>
          </View>
          {/* Inside the message, VoiceOver could not reach the link. */}
          {linkCopy ? (
            <TextLink onPress={onLinkPress} style={{ textLink: linkMessage }}>
              {linkCopy}
            </TextLink>
          ) : null}
        </View>
      </View>
    );
  }
}
