/*
 * A pressable row with an optional icon, a title with an optional description, and an arrow at the
 * end. Title and description are joined for the screen reader on phones, where the row is spoken
 * as a whole. The description may hold elements, so its plain text is taken for that.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spokenOnPhones } from "../../platform/accessibility/spoken";
import { Touchable } from "../../platform/interaction/Touchable";
import { plainText } from "../../platform/text/collectLinks";
import { Icon, type IconProps } from "../icon/Icon";
import { ArrowUp } from "../shared/pictures";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H5 } from "../typography/headings";
import type { navigationLinkStyles } from "./links.style";

interface Props extends Themed<typeof navigationLinkStyles> {
  description?: ReactNode;
  iconName?: IconProps["name"];
  /** Without it the row is disabled. */
  onPress?: () => void;
  /**
   * Set on the title, not on the row.
   */
  testID?: string;
  title: string;
}

/** A row of a list that leads to another screen. */
export function NavigationLink({ description, iconName, onPress, styleOverrides, testID, title }: Props) {
  // The columns add up to the full width: 15% for the icon, 80% for the text and 5% for the arrow.
  // Without an icon the text takes 95%.
  const styles = useStyles(({ links }) => links.navigationLink, styleOverrides);
  return (
    <Touchable
      {...spokenOnPhones(title, plainText(description))}
      accessibilityRole="link"
      disabled={!onPress}
      onPress={onPress}
      style={styles.buttonContainer}
    >
      <View style={styles.rootContainer}>
        {iconName ? (
          <View style={styles.iconContainer}>
            <Icon name={iconName} style={styles.linkIcon} />
          </View>
        ) : null}
        <View style={[styles.contentContainer, { width: iconName ? "80%" : "95%" }]}>
          <H5 styleOverrides={{ h5: styles.title }} testID={testID}>
            {title}
          </H5>
          {description ? <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{description}</BodyCopy> : null}
        </View>
        <View style={styles.linkContainer}>
          <ArrowUp style={pointingRight} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * A quarter turn clockwise makes the upward arrow point right. The constant may stand below the
 * component because it is read only at rendering, when the module has been evaluated.
 */
const { pointingRight } = StyleSheet.create({ pointingRight: { transform: [{ rotate: "90deg" }] } });
