/*
 * Draws a round button with a user's initials, or with an icon for a family entry. It keeps no
 * state: the owner says whether it is selected, which changes the wrapper, the circle and the
 * props from `chosen`. The strip and the drawer both use it, with their own slices.
 */
import { chosen } from "../../platform/interaction/chosen";
import { Touchable } from "../../platform/interaction/Touchable";
import { Circle } from "../buttons/Circle";
import { FamilyIcon } from "../icons";
import { Text } from "../text/Text";
import { colors, type Styles } from "../theme";
import type { Style } from "../theme/parts";
import { BROWSER } from "../theme/platform";
import { getFullName, getInitials, type User } from "./users";

interface Props {
  initialsStyle: Style;
  isSelected: boolean;
  onPress: () => void;
  /**
   * The drawer passes a different slice, which must therefore have these five parts too.
   * `userSize` is a plain number, as the circle's inner size is calculated from it.
   */
  styles: Pick<Styles["userToggle"], "itemWrapper" | "selectedUser" | "selectedUserBorder" | "user" | "userSize">;
  testID?: string;
  user: User;
}

const filling = { height: "85%", width: "85%" } as const;

/** A button that picks a user, with their initials. The selected one has a ring. */
export function Avatar({ initialsStyle, isSelected, onPress, styles, testID, user }: Props) {
  const initials = getInitials(user);
  const name = getFullName(user);
  // In a browser "ben Ruiz" is labelled "ben Ruiz, BR"; a family entry shows no initials, so its
  // label is the name alone. The initials ignore the phone's text size, because their circle
  // doesn't grow with it.
  return (
    <Touchable
      {...chosen(isSelected)}
      // Members who steer a browser by voice say what they see.
      accessibilityLabel={BROWSER && !user.isFamily ? `${name}, ${initials}` : name}
      accessibilityRole="button"
      isSmall
      onPress={onPress}
      style={[styles.itemWrapper, isSelected && styles.selectedUserBorder]}
      testID={testID}
    >
      <Circle
        innerSize={styles.userSize - 4}
        size={styles.userSize}
        styles={{ container: { ...styles.user, ...(isSelected && styles.selectedUser) } }}
      >
        {user.isFamily ? (
          <FamilyIcon fill={colors.WHITE} style={filling} />
        ) : (
          <Text
            caption
            maxFontSizeMultiplier={1}
            style={{ textAlign: "center", width: styles.userSize }}
            styles={initialsStyle}
          >
            {initials}
          </Text>
        )}
      </Circle>
    </Touchable>
  );
}
