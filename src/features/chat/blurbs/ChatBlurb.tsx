/*
 * Draws one element of the chat, chosen by `type`: a message bubble, a menu button, a line with
 * the time or the agent's profile. `isAgentTyping` is looked at first and wins over the type.
 * Messages and menu items get a spoken label that starts with the sender or the kind of item,
 * since side and colour tell that only to the eye. Agent messages and the typing dots share one
 * bubble style.
 */
import type { ReactNode } from "react";
import { Platform, Pressable, Text, View } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { plainText } from "../../../platform/text/collectLinks";
import { BodyCopy, H2, P } from "../../../ui";
import { BlurbAlign, BlurbType, BlurbVariant } from "../conversation/ConversationEntry";
import { type ChatBlurbStyleSchema, defaultStyle, getCorners } from "./ChatBlurb.style";
import { TypingDots } from "./TypingDots";

interface Props {
  /** In place of the sender and the text. */
  accessibilityLabel?: string;
  /**
   * The place in a run of bubbles. Without it the corners are those of `TOP`. Menu items don't use
   * it.
   */
  align?: BlurbAlign;
  /** Shows the typing dots, whatever the type. */
  isAgentTyping?: boolean;
  /**
   * Like `onClick` and `variant`, this has an effect on menu items only.
   */
  isDisabled?: boolean;
  onClick?: () => void;
  /**
   * May hold elements such as links; the spoken label is then made from what `plainText` returns
   * for them.
   */
  text?: ReactNode;
  type: BlurbType;
  variant?: BlurbVariant;
}

/** A bubble of the chat, or a line between bubbles. */
export class ChatBlurb extends StyledComponent<Props, ChatBlurbStyleSchema> {
  name = "ChatBlurb";
  defaultStyle = defaultStyle;

  private get spoken() {
    return this.labels.chatBot.accessibilityLabels;
  }

  /**
   * The corners treat a missing `align` as `TOP`, while the wider margin needs an explicit
   * `BOTTOM`. For other values the last item is `false`, which React Native skips in a style
   * array.
   */
  private get agentBubble() {
    const { agentBubble, bubble, lastAgentBubble } = this.style;
    const { align } = this.props;
    return [bubble, agentBubble, getCorners("Left", align), align === BlurbAlign.BOTTOM && lastAgentBubble];
  }

  /**
   * Spreading `false` adds nothing, so an agent's text keeps the base colour. For the user,
   * `userText` comes later and replaces just the colour.
   */
  private renderMessage(isUser: boolean) {
    const { accessibilityLabel, align, text } = this.props;
    const { style } = this;
    const sender = isUser ? this.spoken.userMessage : this.spoken.agentMessage;
    return (
      <View
        // A browser's screen reader takes no label from a paragraph.
        {...(Platform.OS === "web" && { "aria-label": sender, role: "group" })}
        style={isUser ? [style.bubble, style.userBubble, getCorners("Right", align)] : this.agentBubble}
      >
        <BodyCopy
          accessibilityLabel={accessibilityLabel ?? `${sender} ${plainText(text)}`}
          style={{ bodyCopy: { ...style.text, ...(isUser && style.userText) } }}
        >
          {text}
        </BodyCopy>
      </View>
    );
  }

  private renderMenuItem() {
    const { isDisabled, onClick, text, variant } = this.props;
    const { style } = this;
    // Later styles win. A filled item's text takes the user's colour, an outlined one keeps the
    // base colour, and the disabled colours override both, in the text as in the bubble.
    const isOutlined = variant === BlurbVariant.OUTLINED;
    return (
      <Pressable
        accessibilityLabel={`${this.spoken.menuItem} ${plainText(text)}`}
        accessibilityRole="button"
        disabled={isDisabled}
        onPress={onClick}
        style={({ pressed }) => [
          style.menuBubble,
          isOutlined && style.outlinedBubble,
          isDisabled && style.disabledBubble,
          pressed && style.pressed,
        ]}
      >
        <Text style={[style.text, !isOutlined && style.userText, isDisabled && style.disabledText]}>{text}</Text>
      </Pressable>
    );
  }

  private renderAgentProfile() {
    // The name comes from the app's state and not from the props. "Ann Lee" gives "Ann" and the
    // initial "A"; an empty name gives an empty string for both, since `split` still returns one
    // part.
    const [firstName] = this.appState.chat.live.metaData.agentName.split(" ");
    const { initial, initialCircle, profile } = this.style;
    return (
      <View style={profile}>
        <View aria-hidden style={initialCircle}>
          <Text allowFontScaling={false} style={initial}>
            {firstName.charAt(0)}
          </Text>
        </View>
        <H2>{firstName}</H2>
        <P>{formatText(this.labels.liveChat.agentInformation, firstName)}</P>
      </View>
    );
  }

  render() {
    const { isAgentTyping, text, type } = this.props;
    if (isAgentTyping) return <TypingDots style={this.agentBubble} />;
    switch (type) {
      case BlurbType.AGENT:
      // A survey question looks and sounds like an agent's message, because the flag passed below
      // is true for `USER` alone.
      case BlurbType.SURVEY:
      case BlurbType.USER:
        return this.renderMessage(type === BlurbType.USER);
      case BlurbType.MENU:
        return this.renderMenuItem();
      case BlurbType.TIME:
        return <P style={{ paragraph: this.style.time }}>{text}</P>;
      case BlurbType.AGENT_PROFILE:
        return this.renderAgentProfile();
      // A type without a case draws nothing and leaves a warning, so a new type needs its own case
      // above.
      default:
        this.logger.warn("this must not happen, please check how you call ChatBlurb");
        return null;
    }
  }
}
