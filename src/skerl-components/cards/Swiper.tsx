/*
 * Lays out its children as pages of a `Pager`, with optional previous and next buttons and a row
 * of dots. The container is measured first: until `onLayout` reports a width there is no pager,
 * and the `ref` holds null. Swipes, button presses and calls on the handle then all go through
 * `snapToItem`, which sets the wanted index and tells the owner. The index in use is worked out
 * anew in each render from the wanted one and the number of cards.
 */
import { Children, isValidElement, type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { LayoutAnimation, StyleSheet, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { merge } from "../../platform/merge";
import { Pager, type PagerProps } from "../../platform/pager/Pager";
import { IMAGE_BUTTON } from "../accessibility/ariaProps";
import { ChevronLeftIcon, type IconComponent, LinkIcon } from "../icons";
import { useWords } from "../language/useWords";
import { spacing, type Themed, useStyles } from "../theme";
import { BROWSER } from "../theme/platform";
import { getComputedStyles } from "./cards.style";

export interface SwiperHandle {
  snapToItem(index: number): void;
  snapToNext(): void;
  snapToPrev(): void;
}

/**
 * The three omitted pager props are set by the swiper itself, from its own index and spacing.
 */
interface Props extends Themed<"swiper">, Omit<PagerProps, "index" | "onIndexChange" | "peek"> {
  /** With `cardSpacing`, what a page is narrower than the swiper: that much of its neighbours shows. */
  cardInset?: number;
  /**
   * Taken off both sides of a card: in a swiper 300 wide, a spacing of 10 makes the card 280 wide.
   * With an inset of 30 the pager's `peek` is (10 + 30) / 2 = 20.
   */
  cardSpacing?: number;
  children: ReactNode;
  /** How far the swiper reaches into the side padding of its parent. A whole number is scaled. */
  expandMargins?: number;
  /**
   * Called from `snapToItem` alone, so neither mounting nor the removal of a card reports an
   * index.
   */
  onIndexChanged?: (index: number) => void;
  /** Empty until the swiper knows its width. */
  ref?: Ref<SwiperHandle | null>;
  showButtons?: boolean;
  showPagination?: boolean;
}

/** Cards side by side, one at a time. */
export function Swiper({
  cardInset = 0,
  cardSpacing = 0,
  children,
  expandMargins = spacing.u20,
  onIndexChanged,
  ref,
  showButtons,
  showPagination = true,
  styles: overrides,
  ...pager
}: Props) {
  const words = useWords();
  // Stays 0 until the first layout, and a layout of zero width is ignored, so the last real width
  // is kept.
  const [width, setWidth] = useState(0);
  // Kept as asked for, even when cards go away. With a wanted index of 4, cutting five cards to
  // three shows index 2, and bringing the two back shows 4 again. With no cards the index is 0.
  const [wantedIndex, setIndex] = useState(0);
  const styles = useStyles("swiper", merge(overrides, getComputedStyles(expandMargins, cardSpacing, width)));
  // `toArray` drops empty children and gives each element a key, which the pages and the dots both
  // use. Bare strings and numbers are filtered out, so they make no page.
  const cards = Children.toArray(children).filter(isValidElement);
  // The card in place may have been taken away.
  const index = Math.max(0, Math.min(wantedIndex, cards.length - 1));

  const snapToItem = (next: number) => {
    // Past either end `cards[next]` is undefined, so a step from the first or last card does
    // nothing. Asking for the current card does not notify the owner.
    if (next === index || !cards[next]) return;
    setIndex(next);
    onIndexChanged?.(next);
    // `setIndex` only schedules a render, so the animation set up here still applies to the layout
    // that follows.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  };
  const handle = { snapToItem, snapToNext: () => snapToItem(index + 1), snapToPrev: () => snapToItem(index - 1) };
  // With no dependency list the handle is renewed after each render. `snapToNext` therefore counts
  // from the index last rendered.
  useImperativeHandle<SwiperHandle | null, SwiperHandle | null>(ref, () => (width ? handle : null));

  // At an end the button is disabled and transparent but still laid out, so the other one keeps
  // its place on its own side.
  const renderButton = (target: number, label: string, Icon: IconComponent, testID: string) => (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole={IMAGE_BUTTON}
      disabled={!cards[target]}
      isTiny
      onPress={() => snapToItem(target)}
      style={[styles.buttonContainer, !cards[target] && own.unseen]}
      testID={testID}
    >
      <Icon fill={styles.buttonFill} style={styles.buttonIcon} />
    </Touchable>
  );

  // `pager` is spread after `tabIndex` and `testID`, which a caller may replace, and before the
  // props that the swiper must control.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      style={styles.container}
      testID="skerlSwiperContainer"
    >
      {width > 0 && (
        <Pager
          // The arrow keys of a browser scroll only what has the focus.
          tabIndex={BROWSER ? 0 : undefined}
          testID="snapCarouselScrollView"
          {...pager}
          index={index}
          onIndexChange={snapToItem}
          peek={Math.min(cardSpacing + cardInset, width) / 2}
        >
          {cards.map((card) => (
            <View key={card.key} style={styles.cardWrapper}>
              {card}
            </View>
          ))}
        </Pager>
      )}
      {showButtons && (
        <View style={[styles.buttonsContainer, own.touchesPass]} testID="skerlSwiperButtonsContainer">
          {renderButton(index - 1, words.previousSlide, ChevronLeftIcon, "skerlSwiperPrevButton")}
          {renderButton(index + 1, words.nextSlide, LinkIcon, "skerlSwiperNextButton")}
        </View>
      )}
      {showPagination && (
        <View style={styles.paginationContainer} testID="skerlSwiperPaginationContainer">
          {cards.map(({ key }, position) => (
            <View key={key} style={[styles.paginationDot, position === index && styles.paginationDotActive]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * With `box-none` the button layer takes no touches itself, so swipes between the two buttons
 * reach the pager below.
 */
const own = StyleSheet.create({ touchesPass: { pointerEvents: "box-none" }, unseen: { opacity: 0 } });
