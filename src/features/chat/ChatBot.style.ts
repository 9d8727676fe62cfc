/*
 * Holds the chat screen's styles as a function of the color schema and the text size. Colors and
 * the usual side padding come from the schema, while large text switches to tighter paddings.
 */
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface ChatBotStyleSchema {
  contactCard: ViewStyle;
  greeting: TextStyle;
  link: TextStyle;
  list: ViewStyle;
  messageBar: ViewStyle;
  messageField: ViewStyle;
  messageFrame: ViewStyle;
  messageInput: TextStyle;
  rootContainer: ViewStyle;
  sendIcon: TextStyle;
  waiting: ViewStyle;
}

/** A phone's field grows with its text and its placeholder by itself. */
const fitsContent: object = Platform.OS === "web" ? { fieldSizing: "content" } : {};

export const defaultStyle: StyleFunction<ChatBotStyleSchema> = ({ colorSchema, isTextLarge }) => {
  // Both the frame of the field and the send icon take their colors from the chat's part of the
  // schema.
  const { backgroundColor, message, userTextBox } = colorSchema.chatBot;
  // Only the list uses this value; the message bar keeps its own 10 at either text size.
  const paddingHorizontal = isTextLarge ? 10 : colorSchema.pages.layout.paddingHorizontal;
  return {
    contactCard: { marginBottom: 24 },
    greeting: { textAlign: "center" },
    link: { fontFamily: colorSchema.typeFaceParagraph },
    list: { paddingHorizontal },
    messageBar: { alignItems: "center", flexDirection: "row", gap: 6, paddingHorizontal: 10, paddingVertical: 8 },
    messageField: { flex: 1 },
    messageFrame: { backgroundColor: message.agent.backgroundColor, borderRadius: 20, borderWidth: 0 },
    messageInput: {
      ...fitsContent,
      height: 58,
      maxHeight: 140,
      paddingHorizontal: 16,
      paddingVertical: isTextLarge ? 10 : 19,
    },
    rootContainer: { backgroundColor, flex: 1 },
    sendIcon: { color: userTextBox.sendMessageIconColor, fontSize: 28 },
    waiting: {
      alignItems: "center",
      flexDirection: "row",
      flexWrap: "wrap",
      gap: 12,
      justifyContent: "center",
      marginBottom: 20,
    },
  };
};
