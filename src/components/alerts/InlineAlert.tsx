/*
 * Draws a bordered box with a sign on the left and the caller's content on the right. The content
 * is built once and put into either a button or a plain view.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { ErrorSign, InfoSign } from "../shared/pictures";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { inlineAlertStyles } from "./alerts.style";

export interface InlineAlertProps extends Themed<typeof inlineAlertStyles> {
  children?: ReactNode;
  /** Makes the whole box pressable. */
  onPress?: () => void;
  type?: "error" | "info";
}

export function InlineAlert({ children, onPress, styleOverrides, type }: InlineAlertProps) {
  const styles = useStyles(({ inlineAlert }) => inlineAlert, styleOverrides);
  // A missing `type` counts as info. An error changes the sign and also adds `errorContainer`,
  // which must come second in the array to override the colour of the left border.
  const Sign = type === "error" ? ErrorSign : InfoSign;
  const style = [styles.alertContainer, type === "error" && styles.errorContainer];
  const content = (
    <>
      <View style={styles.leftContainer}>
        <Sign style={styles.alertImage} />
      </View>
      <View style={styles.rightContainer}>{children}</View>
    </>
  );
  return onPress ? (
    <Touchable accessibilityRole="button" onPress={onPress} style={style}>
      {content}
    </Touchable>
  ) : (
    <View style={style}>{content}</View>
  );
}
