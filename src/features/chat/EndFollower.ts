import { createRef } from "react";
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

export const SCROLL_TO_BOTTOM_TIMER = 1000;
const NEAR_END = 40;

/**
 * Keeps a list at its end until the member scrolls up. One jump wouldn't do: a virtualised list grows as it measures
 * its rows. Nor would a jump at every change of size, since rows are also measured while the member reads back.
 */
export class EndFollower<Item> {
  private readonly list = createRef<FlatList<Item>>();
  private isFollowing = false;
  private contentHeight = 0;
  private scrolled = { height: 0, offset: 0 };
  private timer?: ReturnType<typeof setTimeout>;

  /** To be spread on the list. */
  readonly listProps = {
    onContentSizeChange: (_width: number, height: number) => {
      this.contentHeight = height;
      this.keepUp();
    },
    // The keyboard or the message field has taken room.
    onLayout: () => this.keepUp(),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isAtEnd = contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END;
      // A list whose size changes may move up by itself; only in a steady one is that the member's doing.
      const isSteady = contentSize.height === this.scrolled.height;
      const hasMovedUp = contentOffset.y < this.scrolled.offset;
      this.scrolled = { height: contentSize.height, offset: contentOffset.y };
      if (isAtEnd || (hasMovedUp && isSteady)) this.isFollowing = isAtEnd;
      else if (hasMovedUp) this.keepUp();
    },
    ref: this.list,
  };

  follow() {
    this.isFollowing = true;
    this.keepUp();
  }

  /** Gives a member who reads further up a moment before the list moves. */
  followSoon() {
    this.stop();
    if (!this.isFollowing) this.timer = setTimeout(() => this.follow(), SCROLL_TO_BOTTOM_TIMER);
  }

  stop() {
    clearTimeout(this.timer);
  }

  private keepUp() {
    if (this.isFollowing) this.list.current?.scrollToOffset({ animated: false, offset: this.contentHeight });
  }
}
