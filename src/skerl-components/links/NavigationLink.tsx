/*
 * Draws a whole row as one link: an optional icon, up to three lines of text, an optional action
 * icon and a trailing icon. The props decide which style variants apply, and the styles supply the
 * trailing icon as well as the looks. The row has a single `onPress`, so neither the action icon
 * nor the link text has a press of its own.
 */
import type { ReactElement } from "react";
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Circle } from "../buttons/Circle";
import type { IconComponent } from "../icons";
import { useWords } from "../language/useWords";
import { Label } from "../text/Label";
import { type Themed, useVariants } from "../theme";

interface Props extends Themed<"navigationLink"> {
  /** Stands in a small circle before the chevron. */
  actionIcon?: IconComponent;
  /** The destination opens in another app. */
  external?: boolean;
  icon?: IconComponent;
  inverted?: boolean;
  label: string | ReactElement;
  linkText?: string;
  onPress?: () => void;
  subtitle?: string | ReactElement;
  testID?: string;
}

/** A row in a list of destinations. */
export function NavigationLink(props: Props) {
  // The icons get capitalised names because JSX takes a lower-case tag for a built-in element.
  const { actionIcon: ActionIcon, external, icon: Icon, inverted, label, linkText, onPress, subtitle, testID } = props;
  const words = useWords();
  // A subtitle alone turns on "multiline"; a link text turns on both "multiline" and "withLink".
  // Empty strings count as missing.
  const styles = useVariants(
    "navigationLink",
    props.styles,
    Icon && "withIcon",
    Boolean(subtitle || linkText) && "multiline",
    Boolean(linkText) && "withLink",
    inverted && "inverted",
  );
  // Both icons are entries of the styles, so an override can replace the component and not only
  // its colour.
  const TrailingIcon = external ? styles.ExternalLinkIcon : styles.LinkIcon;
  return (
    <Touchable
      accessibilityHint={external ? words.opensAnotherApp : undefined}
      accessibilityRole="link"
      onPress={onPress}
      style={styles.container}
      testID={testID}
    >
      {Icon && <Icon fill="currentColor" style={styles.icon} />}
      <View style={styles.labelsContainer}>
        <Label accessibilityRole="header" h5 styles={styles.labelText}>
          {label}
        </Label>
        <Label bodySmall styles={styles.subtitleText}>
          {subtitle}
        </Label>
        <Label h5 styles={styles.linkText}>
          {linkText}
        </Label>
      </View>
      {ActionIcon && (
        <Circle size="small" styles={styles.actionIconCircle}>
          <ActionIcon fill="currentColor" style={styles.actionIcon} />
        </Circle>
      )}
      <TrailingIcon fill="currentColor" style={styles.linkIcon} />
      <View style={styles.borderBottom} />
    </Touchable>
  );
}
