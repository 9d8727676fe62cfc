import { useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, ScrollViewProps } from "react-native";
import { BROWSER } from "../theme/platform";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Wheel {
  /** How many items there are. A looping wheel has three times as many rows. */
  count: number;
  loop: boolean;
  /** Called with the row in the band when the member's own scroll has ended. */
  onRest: (row: number) => void;
  rowHeight: number;
  /** The row to start at, and to move to when it changes and `isChosen`. */
  selectedRow: number;
  isChosen: boolean;
}

/** A fling is brought back to the middle copy when it gets this close to an end. */
const EDGE_ROWS = 10;
/** A browser doesn't tell when a scroll ends: it has when nothing moves for this long. */
const REST_AFTER = 150;

/** The props of the scroll view that makes a wheel turn, rest on a row and follow its value. */
export function useWheel({ count, isChosen, loop, onRest, rowHeight, selectedRow }: Wheel) {
  const ref = useRef<ScrollView>(null);
  const [contentOffset] = useState({ x: 0, y: Math.max(0, selectedRow) * rowHeight });
  const [motion] = useState({ isDragged: false, isMembers: false, offset: contentOffset.y, row: selectedRow });
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ onRest });

  useEffect(() => {
    latest.current = { onRest };
  });
  useEffect(() => () => clearTimeout(restTimer.current), []);

  useEffect(() => {
    if (selectedRow === motion.row) return;
    motion.row = selectedRow;
    if (!isChosen || motion.isDragged) return;
    motion.isMembers = false;
    ref.current?.scrollTo({ animated: true, y: selectedRow * rowHeight });
  }, [isChosen, motion, rowHeight, selectedRow]);

  const jumpToMiddleCopy = (row: number) => {
    const twin = (row % count) + count;
    ref.current?.scrollTo({ animated: false, y: twin * rowHeight });
    return twin;
  };

  const rest = (offset: number) => {
    if (motion.isDragged || !motion.isMembers) return;
    motion.isMembers = false;
    const row = Math.max(0, Math.min(Math.round(offset / rowHeight), (loop ? 3 * count : count) - 1));
    if (count > 0) latest.current.onRest(loop && (row < count || row >= 2 * count) ? jumpToMiddleCopy(row) : row);
  };

  const restSoon = () => {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => rest(motion.offset), REST_AFTER);
  };

  const onScroll = ({ nativeEvent }: ScrollEvent) => {
    motion.offset = nativeEvent.contentOffset.y;
    const row = Math.round(motion.offset / rowHeight);
    const isNearEdge = row < Math.min(count, EDGE_ROWS) || row > Math.max(2 * count, 3 * count - EDGE_ROWS);
    if (loop && isNearEdge && row >= 0 && motion.isMembers) jumpToMiddleCopy(row);
    if (BROWSER) restSoon();
  };

  const beginDrag = () => Object.assign(motion, { isDragged: true, isMembers: true });
  const endDrag = () => {
    motion.isDragged = false;
    if (BROWSER) restSoon();
  };

  const gestures: ScrollViewProps = BROWSER
    ? {
        onTouchCancel: endDrag,
        onTouchEnd: endDrag,
        onTouchMove: beginDrag,
        ...{ onWheel: () => (motion.isMembers = true) },
      }
    : {
        onMomentumScrollEnd: ({ nativeEvent }) => rest(nativeEvent.contentOffset.y),
        onScrollBeginDrag: beginDrag,
        onScrollEndDrag: endDrag,
      };

  return {
    ...gestures,
    contentOffset,
    // A browser ignores `contentOffset`, and new items may have moved the rows.
    onContentSizeChange: () => ref.current?.scrollTo({ animated: false, y: Math.max(0, selectedRow) * rowHeight }),
    onScroll,
    ref,
  };
}
