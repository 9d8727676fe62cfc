import type { ComponentType, ReactNode } from "react";
import { Image, type ImageSourcePropType, View } from "react-native";
import { spokenOnPhones } from "../../platform/accessibility/spoken";
import { Touchable } from "../../platform/interaction/Touchable";
import { BodyCopy } from "../typography/BodyCopy";
import type { BadgeStyles } from "./Badge.style";

export interface BadgeContent {
  description?: string;
  /** Its size comes from the `icon` style. */
  icon?: ImageSourcePropType;
  /** Without it the badge is no button. */
  onPress?: () => void;
  /** A few words at the end of the head row of `BADGE_2`. */
  status?: string;
  /** Drawn in place of `icon`. */
  svgIconOverride?: ComponentType<{ height?: number; width?: number }>;
  title: string;
}

interface Props extends BadgeContent {
  /** The heading. */
  children: ReactNode;
  /** The whole slice of the kind. */
  styleOverrides: BadgeStyles;
}

const points = (size: unknown) => (typeof size === "number" ? size : undefined);

export function BaseBadge({
  children,
  description = "",
  icon,
  onPress,
  status,
  styleOverrides: styles,
  svgIconOverride: Drawing,
  title,
}: Props) {
  return (
    <Touchable
      {...spokenOnPhones(`${title}, ${description}`, status)}
      accessibilityRole={onPress && "button"}
      dims={Boolean(onPress)}
      tabIndex={onPress ? 0 : -1}
      onPress={onPress}
      style={styles.buttonContainer}
      testID={description}
    >
      <View style={styles.rootContainer}>
        <View aria-hidden style={styles.iconContainer}>
          {Drawing ? (
            <Drawing height={points(styles.icon.height)} width={points(styles.icon.width)} />
          ) : (
            <Image
              resizeMode="contain"
              source={icon}
              style={styles.icon}
              testID={typeof icon === "number" ? String(icon) : "badgeIcon"}
            />
          )}
        </View>
        <View style={{ flex: 1, justifyContent: "center" }}>
          {children}
          <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{description}</BodyCopy>
        </View>
      </View>
    </Touchable>
  );
}
