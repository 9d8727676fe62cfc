/*
 * Wraps a TextLink in a Pressable that reacts beyond the edges of the text. The Pressable is the
 * one button that screen readers meet, named by the label or else by the plain text of the
 * children, while the link inside is marked as not accessible.
 */
import { type Insets, Pressable } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { plainText } from "../../platform/text/collectLinks";
import {
  pressLink,
  TextLink,
  type TextLinkProps,
  type TextLinkStyleSchema,
  defaultProps as textLinkProps,
} from "../links/TextLink";

type Props = TextLinkProps & { hitSlop?: Insets };

/** An action drawn as a link that is easy to hit. */
export class TextButton extends StyledComponent<Props, TextLinkStyleSchema> {
  /**
   * A caller's hitSlop replaces this object as a whole: { top: 4 } leaves the other three sides
   * without their extra room.
   */
  static defaultProps = { ...textLinkProps, hitSlop: { bottom: 10, left: 20, right: 20, top: 10 } };
  name = "TextButton";

  render() {
    const { accessibilityHint, accessibilityLabel, children, hitSlop, isDisabled, ...props } = this.props;
    return (
      <Pressable
        accessibilityHint={accessibilityHint}
        accessibilityLabel={accessibilityLabel || plainText(children)}
        accessibilityRole="button"
        aria-disabled={isDisabled}
        disabled={isDisabled}
        hitSlop={hitSlop}
        onPress={() => pressLink(this.props)}
      >
        <TextLink {...props} accessible={false} isDisabled={isDisabled}>
          {children}
        </TextLink>
      </Pressable>
    );
  }
}
