/*
 * Draws large display text and gives it a label for screen readers, made from its plain text
 * unless the caller brings one.
 */
import { Text, type TextProps } from "react-native";
import { spoken } from "../../platform/accessibility/spoken";
import { plainText } from "../../platform/text/collectLinks";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { displayText2Styles } from "./typography.style";

type Props = Omit<TextProps, "style"> & Themed<typeof displayText2Styles>;

export function DisplayText2({ accessibilityLabel, styleOverrides, ...props }: Props) {
  const styles = useStyles(({ typography }) => typography.displayText2, styleOverrides);
  const words = useWords();
  // The label is taken out of `props` beforehand, so spreading them can't undo the choice made
  // here. An empty label counts as none.
  return (
    <Text
      accessibilityRole="text"
      maxFontSizeMultiplier={1.5}
      testID="text2"
      {...(accessibilityLabel ? { accessibilityLabel } : spoken(words.text, plainText(props.children)))}
      {...props}
      style={styles.displayText2}
    />
  );
}
