/*
 * A button at the right edge that scrolls the page back to its start. The page shares a ref to its
 * scroll view through `PageScrollView`, so the button needs no prop for it.
 */
import { createContext, type RefObject, useContext } from "react";
import { type ScrollView, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { PageTop } from "../shared/pictures";
import { useColorScheme, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { moveToTopStyles } from "./layout.style";

/** The scroll view that a `MoveToTop` below this context moves. */
export const PageScrollView = createContext<RefObject<ScrollView | null> | undefined>(undefined);

interface Props extends Themed<typeof moveToTopStyles> {
  /**
   * Spoken instead of `label` when it isn't empty.
   */
  accessibilityLabel?: string;
  /** Spoken, not shown. */
  label: string;
  onPress?: () => void;
  /** False leaves the scrolling to `onPress`. */
  useDefaultBehavior?: boolean;
}

export function MoveToTop({ accessibilityLabel, label, onPress, styleOverrides, useDefaultBehavior = true }: Props) {
  const styles = useStyles(({ moveToTop }) => moveToTop, styleOverrides);
  const { primary } = useColorScheme();
  // Undefined without a provider above. The optional chaining in `press` then skips the scrolling,
  // and `onPress` still runs.
  const scrollView = useContext(PageScrollView);

  // `onPress` is called in either case, after the scrolling has been started but without waiting
  // for its end.
  const press = () => {
    if (useDefaultBehavior) scrollView?.current?.scrollTo({ animated: true, x: 0, y: 0 });
    onPress?.();
  };

  return (
    <View style={styles.rootContainer}>
      <Touchable accessibilityLabel={accessibilityLabel || label} accessibilityRole="button" isSmall onPress={press}>
        <PageTop color={primary} style={styles.icon} />
      </Touchable>
    </View>
  );
}
