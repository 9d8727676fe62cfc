/*
 * Lays the conversation out above a message field and keeps that field clear of the keyboard. The
 * parent owns the typed text: a change goes out through `onChangeUserMessageText` and comes back
 * as `userMessage`. The props that the field doesn't use go on to `ChatMessages`. The only local
 * state is the view's top in the window, which is measured after layout and then feeds the
 * keyboard offset.
 */
import { createRef } from "react";
import { KeyboardAvoidingView, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { FormField } from "../../ui";
import { IconButton } from "../../ui/icons/IconButton";
import { IconNames } from "../../ui/theme";
import { type ChatBotStyleSchema, defaultStyle } from "./ChatBot.style";
import { ChatMessages, type ChatMessagesProps } from "./ChatMessages";

interface Props extends ChatMessagesProps {
  /**
   * When false, the whole bar is left out, field and send button alike, and not just disabled.
   */
  isChatInputAvailable: boolean;
  onChangeUserMessageText: (text: string) => void;
  /**
   * Gets no text, since the parent already holds it as `userMessage`.
   */
  onPressSubmitMessage: () => void;
  userMessage: string;
}

/** The conversation over the message field. Typing renders only the field again. */
export class ChatBotView extends StyledComponent<Props, ChatBotStyleSchema, { top: number }> {
  name = "ChatBotView";
  defaultStyle = defaultStyle;
  /**
   * Zero until the first layout has been measured, so the first render takes the view to start at
   * the top of the window.
   */
  state = { top: 0 };
  private root = createRef<View>();

  /** `KeyboardAvoidingView` must be told how far down the screen it starts, which differs from phone to phone. */
  private measure = () => this.root.current?.measureInWindow((_left, top) => this.setState({ top }));

  render() {
    // `messages` keeps what is left after the field's own four props, so a prop added to
    // `ChatMessagesProps` reaches the list without a change here.
    const { isChatInputAvailable, onChangeUserMessageText, onPressSubmitMessage, userMessage, ...messages } =
      this.props;
    const { accessibilityLabels, userMessagePlaceholder } = this.labels.chatBot;
    const { style } = this;
    return (
      <View onLayout={this.measure} ref={this.root} style={style.rootContainer}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={this.state.top} style={style.rootContainer}>
          <ChatMessages {...messages} />
          {isChatInputAvailable && (
            <View style={style.messageBar}>
              <FormField
                accessibilityLabel={userMessagePlaceholder}
                multiline
                onChangeText={onChangeUserMessageText}
                placeholder={userMessagePlaceholder}
                placeholderTextColor={this.appContext.colorSchema.chatBot.userTextBox.placeholderTextColor}
                style={{
                  containerStyle: { marginTop: 0 },
                  inputContainerStyle: style.messageFrame,
                  inputStyle: style.messageInput,
                  rootContainer: style.messageField,
                }}
                value={userMessage}
              />
              <IconButton
                accessibilityLabel={accessibilityLabels.send}
                iconStyle={style.sendIcon}
                name={IconNames.MESSAGE_SENT}
                onPress={onPressSubmitMessage}
              />
            </View>
          )}
        </KeyboardAvoidingView>
      </View>
    );
  }
}
