/*
 * Draws a pill with a round tick mark and a text, and tells screen readers its state in the way
 * that fits its role. The selected prop drives the colours, the tick and the spoken label
 * together, and a press only calls onPress. No state is kept, so the caller decides whether one or
 * several pills may be selected.
 */
import { type AccessibilityProps, Text, View } from "react-native";
import { chosen } from "../../platform/interaction/chosen";
import { Touchable } from "../../platform/interaction/Touchable";
import { useWords } from "../language/useWords";
import { Tick } from "../shared/pictures";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { specialToggleStyles } from "./choices.style";

/**
 * Picked from React Native's own props, so the accepted roles and live region values stay those of
 * the platform.
 */
type Spoken = Pick<AccessibilityProps, "accessibilityLabel" | "accessibilityLiveRegion" | "accessibilityRole">;

interface Props extends Spoken, Themed<typeof specialToggleStyles> {
  content?: string;
  onPress: () => void;
  selected?: boolean;
}

/** An answer in the shape of a pill: a radio button, or with the role "checkbox" one of several. */
export function SpecialToggle({
  accessibilityLabel,
  accessibilityLiveRegion = "polite",
  accessibilityRole = "radio",
  content = "",
  onPress,
  selected = false,
  styleOverrides,
}: Props) {
  const styles = useStyles(({ specialToggle }) => specialToggle, styleOverrides);
  const words = useWords();
  // The state is put in front of the name, as in "selected Walk". This string is also the test ID,
  // so a test must look for a different ID once the state changes.
  const label = `${selected ? words.selected : words.notSelected} ${accessibilityLabel || content}`;
  // A button has no checked state in ARIA, so that role gets its state from chosen, and the others
  // get aria-checked. React Native's "none" for a live region is called "off" in aria-live, while
  // "polite" and "assertive" are the same in both.
  return (
    <Touchable
      {...(accessibilityRole === "button" ? chosen(selected) : { "aria-checked": selected })}
      accessibilityLabel={label}
      accessibilityRole={accessibilityRole}
      aria-live={accessibilityLiveRegion === "none" ? "off" : accessibilityLiveRegion}
      dims={false}
      onPress={onPress}
      testID={label}
    >
      <View
        style={[
          styles.rootContainer,
          selected ? styles.specialToggleBackgroundSelected : styles.specialToggleBackgroundUnSelected,
        ]}
      >
        <View style={[styles.specialIconToggleShape, selected && styles.selectedIconOuterStyles]}>
          {selected && (
            <View style={styles.specialIconToggleFiller}>
              <Tick style={styles.iconToggle} />
            </View>
          )}
        </View>
        <View style={styles.specialToggleContentContainer}>
          <Text
            maxFontSizeMultiplier={1.5}
            style={selected ? styles.specialToggleSelectedContent : styles.specialToggleUnSelectedContent}
          >
            {content}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}
