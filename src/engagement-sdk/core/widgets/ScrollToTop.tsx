/*
 * Draws the button that brings a page back to its top, whatever kind of scroller the page uses. A
 * press runs the caller's handler, then reads the ref and calls the first scrolling method that it
 * finds there. Without a ref, or with an empty one, the handler still runs and nothing scrolls.
 */
import type { RefObject } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { Icon, IconNames } from "../../../components";
import { Touchable } from "../../../platform/interaction/Touchable";
import { useStyles } from "../hooks";
import { useWords } from "../words";
import type { ScrollHandle } from "./RootScrollView";

/** A `RootScrollView`, a scroll view or a list. */
interface Scrollable extends Partial<Pick<ScrollHandle, "scrollToStart">> {
  scrollTo?(position: { y: number }): void;
  scrollToOffset?(position: { animated: boolean; offset: number }): void;
}

interface Props {
  /** Runs before the scrolling. */
  onPress?: () => void;
  scrollViewRef?: RefObject<Scrollable | null>;
  styleOverrides?: { icon?: TextStyle; innerContainer?: ViewStyle; outerContainer?: ViewStyle };
}

export function ScrollToTop({ onPress, scrollViewRef, styleOverrides }: Props) {
  const styles = useStyles().scrollToTop;
  const { moveToTop } = useWords();

  const press = () => {
    onPress?.();
    const view = scrollViewRef?.current;
    // `scrollToStart` has to be asked for first: the handle of a `RootScrollView` offers
    // `scrollTo` as well, and the branch for that one asks for no animation.
    if (view?.scrollToStart) view.scrollToStart({ animated: true });
    else if (view?.scrollTo) view.scrollTo({ y: 0 });
    else view?.scrollToOffset?.({ animated: true, offset: 0 });
  };

  return (
    <Touchable
      accessibilityLabel={moveToTop}
      accessibilityRole="button"
      isSmall
      onPress={press}
      style={[styles.outerContainer, styleOverrides?.outerContainer]}
    >
      <View style={[styles.innerContainer, styleOverrides?.innerContainer]}>
        <Icon name={IconNames.ARROWS_LONG_UP} size={25} style={[styles.icon, styleOverrides?.icon]} />
      </View>
    </Touchable>
  );
}
