import type { TextStyle, ViewStyle } from "react-native";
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
  errorMessageContainer?: ViewStyle;
  leftIcon: TextStyle;
  successBody: TextStyle;
  successTitle: TextStyle;
  warningContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ScreenLevelSuccessStyle> = ({ colorSchema }) => {
  const backgroundColor = colorSchema.alerts.successBackground;
  return {
    alertContainer: { width: "85%" },
    confirmIcon: { marginHorizontal: 0, marginRight: 17 },
    container: { backgroundColor },
    errorMessage: { color: colorSchema.pages.text.paragraph },
    leftIcon: { fontSize: 30 },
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
    const heading = title ?? this.labels.successBanner.body.title;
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
    const { children, className: _, isVisible, message: _message, style, title: _title, ...props } = this.props;
    if (!isVisible) return null;
    const { alertContainer, confirmIcon, container, errorMessage, errorMessageContainer, leftIcon, warningContainer } =
      this.style;
    const parts = {
      confirmIcon,
      container: alertContainer,
      errorMessage,
      ...(errorMessageContainer && { errorMessageContainer }),
      iconNormalSize: leftIcon,
      rootContainer: container,
      warningContainer,
    };
    return (
      <ScreenLevelAlert alertType="confirm" {...props} style={merge(parts, style)}>
        {children ?? this.Body()}
      </ScreenLevelAlert>
    );
  }
}
