/*
 * Checks that `EndFollower` tells a member's scroll from a move of the list itself. Both cases
 * move up from 500 to 300; only the content height that comes with the second scroll differs.
 */
import { EndFollower } from "./EndFollower";

test.each([
  ["goes on following when the list moves up as its size changes", 3000, true],
  ["stops following when the member scrolls up", 1000, false],
])("%s", (_case, height, isFollowing) => {
  const { listProps } = new EndFollower();
  const scrollToOffset = jest.fn();
  listProps.ref.current = { scrollToOffset } as never;
  const scroll = (y: number, contentHeight: number) =>
    listProps.onScroll({
      nativeEvent: { contentOffset: { y }, contentSize: { height: contentHeight }, layoutMeasurement: { height: 500 } },
    } as never);

  // 1000 - 500 - 500 leaves 0 below the visible part, so the list is at its end and following
  // begins.
  scroll(500, 1000);
  scroll(300, height);
  listProps.onContentSizeChange(390, 4000);
  expect(scrollToOffset.mock.lastCall?.[0].offset).toBe(isFollowing ? 4000 : undefined);
});
