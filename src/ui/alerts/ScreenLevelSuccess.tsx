/*
 * Reports success on a screen-level band, with a heading and a message or with children of the
 * owner's choice. `render` translates this component's style names into those of ScreenLevelAlert
 * and its inline alert, then lays the owner's styles over them. When text is large, the finished
 * band goes into a scroll area of limited height. Visibility comes from a prop, so the owner has
 * to take the band away.
 */
import { Dimensions, ScrollView, type TextStyle, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { merge } from "../../app/shared/merge";
import { BodyCopy } from "../typography/BodyCopy";
import { LabelCopy } from "../typography/LabelCopy";
import { ScreenLevelAlert, type ScreenLevelAlertProps } from "./ScreenLevelAlert";

interface ScreenLevelSuccessStyle {
  alertContainer: ViewStyle;
  confirmIcon: TextStyle;
  container: ViewStyle;
  errorMessage: TextStyle;
  /**
   * Has no default; it is passed on only when set, which otherwise leaves the inline alert's own
   * `flex: 1` in force.
   */
  errorMessageContainer?: ViewStyle;
  leftIcon: TextStyle;
  /** Only with large text, where a long message would be taller than a small phone. */
  scrollArea?: ViewStyle;
  successBody: TextStyle;
  successTitle: TextStyle;
  warningContainer: ViewStyle;
}

/**
 * Large text gives the message the full width and a narrower gap after the icon. The scroll area
 * is limited to 45% of the window, for example 360 of 800, measured when the style is computed.
 * Spreading `false` adds no key, so with normal text `scrollArea` is absent.
 */
const defaultStyle: StyleFunction<ScreenLevelSuccessStyle> = ({ colorSchema, isTextLarge }) => {
  const backgroundColor = colorSchema.alerts.successBackground;
  return {
    alertContainer: { width: isTextLarge ? "100%" : "85%" },
    confirmIcon: { marginHorizontal: 0, marginRight: isTextLarge ? 4 : 17 },
    container: { backgroundColor },
    errorMessage: { color: colorSchema.pages.text.paragraph },
    leftIcon: { fontSize: 30 },
    ...(isTextLarge && {
      scrollArea: { flexGrow: 0, flexShrink: 0, maxHeight: Dimensions.get("window").height * 0.45 },
    }),
    successBody: {},
    successTitle: {},
    warningContainer: { backgroundColor },
  };
};

interface Props extends ScreenLevelAlertProps {
  isVisible?: boolean;
  message?: string;
  /** An empty title leaves the message alone; without one a general word of success stands there. */
  title?: string | null;
}

/** The band that tells that a change was saved. */
export class ScreenLevelSuccess extends StyledComponent<Props, ScreenLevelSuccessStyle> {
  static defaultProps = { isVisible: true };
  name = "ScreenLevelSuccess";
  defaultStyle = defaultStyle;

  Body = () => {
    const { message, title } = this.props;
    const { successBody, successTitle } = this.style;
    // `??` falls back for null as well as undefined, while an empty string is kept and suppresses
    // the heading below.
    const heading = title ?? this.labels.successBanner.body.title;
    // The line break sits inside the heading, so both vanish together and a message without a
    // title starts on the first line.
    return (
      <>
        {heading ? (
          <LabelCopy style={{ labelCopy: successTitle }}>
            {heading}
            {"\n"}
          </LabelCopy>
        ) : null}
        <BodyCopy style={{ bodyCopy: successBody }}>{message}</BodyCopy>
      </>
    );
  };

  render() {
    // `message` and `title` are taken out because `Body` reads them itself; the rest goes to the
    // band.
    const { children, className: _, isVisible, message: _message, style, title: _title, ...props } = this.props;
    if (!isVisible) return null;
    const { alertContainer, confirmIcon, container, errorMessage, errorMessageContainer, leftIcon, warningContainer } =
      this.style;
    // The names shift by one level: `alertContainer` here sizes the inline alert's `container`,
    // while `container` here colours the band's `rootContainer`. `warningContainer` also has the
    // success colour, so the type "warning" does not change the background.
    const parts = {
      confirmIcon,
      container: alertContainer,
      errorMessage,
      ...(errorMessageContainer && { errorMessageContainer }),
      iconNormalSize: leftIcon,
      rootContainer: container,
      warningContainer,
    };
    // "confirm" comes before the spread, so an `alertType` from the owner wins. Children given by
    // the owner replace both heading and message.
    const band = (
      <ScreenLevelAlert alertType="confirm" {...props} style={merge(parts, style)}>
        {children ?? this.Body()}
      </ScreenLevelAlert>
    );
    const { scrollArea } = this.style;
    // `render` decides by the presence of the style, so the band scrolls exactly when the
    // large-text style supplied an area.
    if (!scrollArea) return band;
    return (
      <ScrollView persistentScrollbar style={scrollArea}>
        {band}
      </ScrollView>
    );
  }
}
