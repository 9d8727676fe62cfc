/*
 * Renders an underlined text link in the theme's link colour and hands its presses to the caller's
 * handler. The weight and size are set here, so they belong to this button's own style.
 */
import type { TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TextLink } from "../links/TextLink";

interface PopupButtonStyle {
  buttonLabel: TextStyle;
}

const defaultStyle: StyleFunction<PopupButtonStyle> = ({ colorSchema }) => ({
  buttonLabel: { color: colorSchema.pages.formColors.links, fontSize: 16, fontWeight: "500" },
});

/** An action of a banner, drawn as a link. */
export class PopupButton extends StyledComponent<{ buttonLabel?: string; onPress?: () => void }, PopupButtonStyle> {
  /**
   * Used when buttonLabel is undefined; an empty string is passed on as it is.
   */
  static defaultProps = { buttonLabel: "Button" };
  name = "PopupButton";
  defaultStyle = defaultStyle;

  render() {
    const { buttonLabel, onPress } = this.props;
    return (
      <TextLink isUnderlined onPress={onPress} style={{ textLink: this.style.buttonLabel }}>
        {buttonLabel}
      </TextLink>
    );
  }
}
