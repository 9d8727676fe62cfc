/*
 * Builds the styles of the chat's bubbles from the colour scheme and from whether text is large.
 * `defaultStyle` gives the parts that are fixed for a theme, while the corners on the sender's
 * side depend on a bubble's place in a run and come from `getCorners`. Its single corners take
 * precedence over the general `borderRadius`, which rounds the rest.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";
import { BlurbAlign } from "../conversation/ConversationEntry";

export interface ChatBlurbStyleSchema {
  agentBubble: ViewStyle;
  bubble: ViewStyle;
  disabledBubble: ViewStyle;
  disabledText: TextStyle;
  initial: TextStyle;
  initialCircle: ViewStyle;
  lastAgentBubble: ViewStyle;
  menuBubble: ViewStyle;
  outlinedBubble: ViewStyle;
  pressed: ViewStyle;
  profile: ViewStyle;
  text: TextStyle;
  time: TextStyle;
  userBubble: ViewStyle;
  userText: TextStyle;
}

/**
 * The radius of a free corner; `TIGHT` is for one that faces a neighbour. In a run of agent
 * bubbles the left corners, top then bottom, are 30 and 4 for `TOP`, 4 and 4 for `MIDDLE`, and 4
 * and 30 for `BOTTOM`.
 */
const ROUND = 30;
const TIGHT = 4;

/** The corners on the sender's side are tight where a run of bubbles goes on. */
export const getCorners = (side: "Left" | "Right", align = BlurbAlign.TOP): ViewStyle => ({
  [`borderBottom${side}Radius`]: align === BlurbAlign.BOTTOM ? ROUND : TIGHT,
  [`borderTop${side}Radius`]: align === BlurbAlign.TOP ? ROUND : TIGHT,
});

export const defaultStyle: StyleFunction<ChatBlurbStyleSchema> = ({ colorSchema, isTextLarge }) => {
  const { agent, menu, user } = colorSchema.chatBot.message;
  // Large text gets the full width and less padding at the sides, so that more of it fits on a
  // line.
  const shape: ViewStyle = {
    borderRadius: ROUND,
    maxWidth: isTextLarge ? "100%" : "85%",
    paddingHorizontal: isTextLarge ? 14 : 20,
  };
  // Some of these are laid over others and set only what changes. `outlinedBubble` leaves the
  // border of `menuBubble` as it is, which then shows as the outline; a filled item has the same
  // border in its own background colour, so both kinds have the same size. `disabledBubble` sets
  // the border too, which makes the outline vanish. `lastAgentBubble` widens the margin from 15 to
  // 30.
  return {
    agentBubble: { alignSelf: "flex-start", backgroundColor: agent.backgroundColor },
    bubble: { ...shape, boxShadow: "0 1px 2px rgba(0, 0, 0, 0.15)", marginBottom: 15, paddingVertical: 18 },
    disabledBubble: { backgroundColor: menu.disabledBackgroundColor, borderColor: menu.disabledBackgroundColor },
    disabledText: { color: menu.disabledForegroundColor },
    initial: { color: user.foregroundColor, fontFamily: colorSchema.typeFace, fontSize: 44 },
    initialCircle: {
      alignItems: "center",
      backgroundColor: user.backgroundColor,
      borderRadius: 48,
      height: 96,
      justifyContent: "center",
      width: 96,
    },
    lastAgentBubble: { marginBottom: 30 },
    menuBubble: {
      ...shape,
      ...getCorners("Right", BlurbAlign.MIDDLE),
      alignSelf: "flex-end",
      backgroundColor: menu.backgroundColor,
      borderColor: menu.backgroundColor,
      borderWidth: 2,
      justifyContent: "center",
      marginBottom: 8,
      minHeight: TOUCH_HEIGHT,
      paddingVertical: 6,
    },
    outlinedBubble: { backgroundColor: menu.outlinedBackgroundColor },
    pressed: { opacity: 0.7 },
    profile: { alignItems: "center", gap: 8, marginBottom: 15 },
    text: {
      color: agent.foregroundColor,
      fontFamily: colorSchema.typeFaceParagraph,
      fontSize: 16,
      lineHeight: 22,
      marginTop: 0,
    },
    time: { fontSize: 14, marginBottom: 12, marginTop: 6, textAlign: "center" },
    userBubble: { alignSelf: "flex-end", backgroundColor: user.backgroundColor },
    userText: { color: user.foregroundColor },
  };
};
