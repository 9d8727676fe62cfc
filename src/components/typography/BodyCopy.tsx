import type { Ref } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";
import { collectLinks } from "../../platform/text/collectLinks";
import { useAccessibility, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultBodyCopyStyles } from "./typography.style";

export interface BodyCopyProps extends TextProps, Themed<typeof defaultBodyCopyStyles> {
  /** Receives the text element, so that a screen can move the screen reader to it. */
  accessibleReference?: Ref<Text>;
}

/** Running text. A screen reader can't reach the links inside it, so for one each link follows again, unseen. */
export function BodyCopy({
  accessibilityRole = "text",
  accessibleReference,
  maxFontSizeMultiplier = 1.2,
  style,
  styleOverrides,
  ...props
}: BodyCopyProps) {
  const styles = useStyles(({ typography }) => typography.bodyCopy, styleOverrides);
  const links = useAccessibility().isScreenReaderEnabled ? collectLinks(props.children) : [];
  return (
    <>
      <Text
        {...props}
        accessibilityRole={links.length && !props.accessibilityLabel ? undefined : accessibilityRole}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        ref={accessibleReference}
        style={StyleSheet.flatten([styles.bodyCopy, style])}
      />
      {links.map(({ press, text }, index) => (
        <Text
          accessibilityLabel={text}
          accessibilityRole="link"
          adjustsFontSizeToFit
          // biome-ignore lint/suspicious/noArrayIndexKey: links have no identity but their place in the text.
          key={index}
          onPress={press}
          style={styles.accessibilityField}
        />
      ))}
    </>
  );
}
