/*
 * Shows three dots in a bubble for three seconds and then hides them through its own state. The
 * dots run through the same three colours in step, but each starts at a different one, so a colour
 * seems to travel along the row.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAppContext } from "../../../app/base/AppContext";
import { TimeoutWrapper } from "../../common/TimeoutWrapper";
import { TypingDot } from "./TypingDot";

const SHOWN_FOR = 3000;

/** The bubble that says that the agent is typing. It goes by itself, and comes again only when it is mounted anew. */
export function TypingDots({ style }: { style: StyleProp<ViewStyle> }) {
  const [isShown, setIsShown] = useState(true);
  const { colorSchema, labels } = useAppContext();
  const { agent } = colorSchema.chatBot.message;
  // A cycle starts with first, third, second from left to right; a third of the way on it is
  // second, first, third, so each colour has moved one dot to the right.
  const { typingAnimationDotColor1: first, typingAnimationDotColor2: second, typingAnimationDotColor3: third } = agent;
  // The bubble is a single accessible element with a label, so a screen reader doesn't step
  // through the dots.
  return (
    <TimeoutWrapper milliseconds={SHOWN_FOR} onTimeout={() => setIsShown(false)} show={isShown}>
      <View accessibilityLabel={labels.chatBot.accessibilityLabels.agentTyping} accessible role="img" style={style}>
        <View style={styles.row}>
          <TypingDot colors={[first, second, third, first]} style={styles.dot} />
          <TypingDot colors={[third, first, second, third]} style={styles.dot} />
          <TypingDot colors={[second, third, first, second]} style={styles.dot} />
        </View>
      </View>
    </TimeoutWrapper>
  );
}

/**
 * Three dots of 9 and two gaps of 5 take 37 of the 52 in width; centring splits the rest.
 */
const styles = StyleSheet.create({
  dot: { borderRadius: 4.5, height: 9, width: 9 },
  row: { alignItems: "center", flexDirection: "row", gap: 5, height: 26, justifyContent: "center", width: 52 },
});
