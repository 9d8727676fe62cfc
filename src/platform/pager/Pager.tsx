import { Children, type ReactNode, useEffect, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  View,
  type ViewProps,
} from "react-native";
import { getColumnWidth } from "../column";

export interface PagerProps extends ScrollViewProps {
  /** One per page. */
  children: ReactNode;
  index: number;
  /** Called when a swipe has brought another page into place. */
  onIndexChange: (index: number) => void;
  /** Props for the box around each page. */
  pageProps?: (index: number) => ViewProps;
  /** How much of the neighbouring pages shows on each side, as in a carousel. */
  peek?: number;
  swipeEnabled?: boolean;
}

const isBrowser = Platform.OS === "web";

/** Pages that aren't in place are out of reach for screen readers and the Tab key. */
const away = isBrowser ? { inert: true } : {};

/** Pages side by side that a swipe moves through one at a time. */
export function Pager({
  children,
  index,
  onIndexChange,
  pageProps,
  peek = 0,
  style,
  swipeEnabled = true,
  ...props
}: PagerProps) {
  const [width, setWidth] = useState(getColumnWidth);
  const pageWidth = width - 2 * peek;
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);

  const place = () => {
    if (Math.abs(offset.current - index * pageWidth) < 1) return;
    scrollView.current?.scrollTo({ animated: false, x: index * pageWidth });
  };
  useEffect(place, [index, pageWidth]);

  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = contentOffset.x;
    // A pager that is hidden or changes its size scrolls by itself.
    if (Math.abs(layoutMeasurement.width - width) > 1) return;
    const nearest = Math.round(contentOffset.x / pageWidth);
    if (nearest !== index && Math.abs(contentOffset.x - nearest * pageWidth) < 2) onIndexChange(nearest);
  };

  return (
    <ScrollView
      {...props}
      contentContainerStyle={{ paddingHorizontal: peek }}
      decelerationRate="fast"
      disableIntervalMomentum
      horizontal
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={place}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      onScroll={follow}
      pagingEnabled={isBrowser}
      ref={scrollView}
      scrollEnabled={swipeEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      snapToInterval={pageWidth}
      style={[style, isBrowser && ({ scrollPaddingLeft: peek } as object)]}
    >
      {Children.map(children, (page, position) => (
        <View
          aria-hidden={position !== index}
          {...(position !== index && away)}
          {...pageProps?.(position)}
          style={[{ width: pageWidth }, isBrowser && { flexGrow: 1, flexShrink: 1 }]}
        >
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
