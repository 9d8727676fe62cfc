/*
 * Lays out a card as a row of left icon, texts and right icon, with an optional alert below. The
 * texts come from one helper and the pressable footer from another. Footer and right icon lead to
 * the same callback, and both need it: without `onActionPress` neither is drawn, whatever text or
 * icon was passed. The card keeps no state.
 */
import type { ReactNode } from "react";
import { Pressable, Text, View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyledProps } from "../../../app/base/StyledComponent";
import { BodyCopy, H4 } from "../../../ui";
import { type AlertType, InlineAlert } from "../../../ui/alerts/InlineAlert";
import { IconButton } from "../../../ui/icons/IconButton";
import type { IconNames } from "../../../ui/theme";
import { MedicaidCardStyle, type MedicaidCardStyleSchema } from "./MedicaidCard.style";

export interface MedicaidCardProps extends StyledProps<MedicaidCardStyleSchema> {
  /** Names the right icon; "Edit" and the title unless given. */
  actionAccessibilityLabel?: string;
  /**
   * An empty string counts as no alert, and `alertType` then has no effect.
   */
  alertMessage?: string;
  alertType?: AlertType;
  /** One line each. */
  content?: ReactNode[];
  footerAccessibilityHint?: string;
  footerIconName?: IconNames | null;
  /**
   * Null, undefined or an empty string leaves out the whole footer, its icon included.
   */
  footerText?: string | null;
  leftIconName?: IconNames | null;
  /** Without it the card has neither right icon nor footer. */
  onActionPress?: () => void;
  /**
   * Needs `onActionPress` as well, since the icon is drawn as a button.
   */
  rightIconName?: IconNames | null;
  /** A line between the title and the content. */
  subContent?: number | string;
  title?: string;
}

/** The frameless card of the order and checkout screens: icon, title, lines, and a way to change them. */
export class MedicaidCard extends StyledComponent<MedicaidCardProps, MedicaidCardStyleSchema> {
  name = "MedicaidCard";
  defaultStyle = MedicaidCardStyle;

  /**
   * Looks the callback up at the time of the press, so the handler keeps one identity across
   * renders and still calls the latest prop.
   */
  private onActionPress = () => this.props.onActionPress?.();

  /**
   * Puts `subContent` ahead of the content and drops falsy entries before numbering the rest. With
   * `subContent` 12 and content "A", "", "B" the lines are 12, "A" and "B", with keys 0 to 2. A
   * `subContent` of 0 is dropped too. The surrounding view is one accessible element, so a screen
   * reader takes title and lines together.
   */
  private renderTexts() {
    const { content = [], subContent, title } = this.props;
    const { style } = this;
    return (
      <View accessible>
        {title ? (
          <H4 isBold style={{ h4: style.title }}>
            {title}
          </H4>
        ) : null}
        {[subContent, ...content].filter(Boolean).map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
          <BodyCopy key={index} style={{ bodyCopy: style.text }}>
            {line}
          </BodyCopy>
        ))}
      </View>
    );
  }

  /**
   * Doesn't check for a callback itself; `render` calls it only when there is one.
   */
  private renderFooter() {
    const { footerAccessibilityHint, footerIconName, footerText } = this.props;
    if (!footerText) return null;
    const { style } = this;
    return (
      <Pressable
        accessibilityHint={footerAccessibilityHint}
        accessibilityLabel={footerText}
        accessibilityRole="button"
        onPress={this.onActionPress}
        style={style.footerContainer}
      >
        {footerIconName && this.getIcon(footerIconName, { style: style.iconStyle })}
        <Text style={style.footerText}>{footerText}</Text>
      </Pressable>
    );
  }

  render() {
    const { actionAccessibilityLabel, alertMessage, alertType, title } = this.props;
    const { leftIconName, onActionPress, rightIconName } = this.props;
    const { labels, style } = this;
    return (
      <>
        <View style={[style.rootContainer, style.contentContainer]}>
          {leftIconName && this.getIcon(leftIconName, { style: style.leftIcon })}
          <View style={style.textContainer}>
            {this.renderTexts()}
            {onActionPress && this.renderFooter()}
          </View>
          {onActionPress && rightIconName && (
            <IconButton
              accessibilityLabel={actionAccessibilityLabel ?? formatText(labels.card.action.accessibilityLabel, title)}
              containerStyle={style.rightContainer}
              iconStyle={style.rightIcon}
              name={rightIconName}
              onPress={this.onActionPress}
            />
          )}
        </View>
        {alertMessage ? (
          <InlineAlert alertType={alertType} style={{ container: style.alertContainer }}>
            {alertMessage}
          </InlineAlert>
        ) : null}
      </>
    );
  }
}
