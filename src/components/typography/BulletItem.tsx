/*
 * Draws one item of a bulleted list, with the bullet in a column of its own so that wrapped lines
 * stay clear of it.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "./BodyCopy";
import type { bulletItemStyles } from "./typography.style";

const INDENT = 18;

interface Props extends Themed<typeof bulletItemStyles> {
  children?: ReactNode;
  level?: number;
}

export function BulletItem({ children, level = 0, styleOverrides }: Props) {
  const styles = useStyles(({ typography }) => typography.bulletItem, styleOverrides);
  const words = useWords();
  // Level 2 is moved in by 2 * 18 = 36. Level 0 sets no margin at all, so a `marginLeft` from the
  // overrides holds there, while on deeper levels the indent replaces it.
  return (
    <View style={[styles.rootContainer, level > 0 && { marginLeft: INDENT * level }]}>
      <View style={styles.bulletContainer}>
        <Icon
          accessibilityLabel={words.bullet}
          name={IconNames.BULLET}
          style={styles.bullet}
          testID={`bulletItem_${level}`}
        />
      </View>
      <View style={styles.bulletTextContainer}>
        <BodyCopy>{children}</BodyCopy>
      </View>
    </View>
  );
}
