/*
 * Wraps the platform's scroll view and gives the parent a small handle in its place. The handle's
 * methods look the view up at the time of the call, so one that is made while no view is mounted
 * does nothing.
 */
import { type Ref, type RefObject, useImperativeHandle, useRef } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

export interface ScrollHandle {
  scrollTo(position: { animated?: boolean; x?: number; y?: number }): void;
  scrollToEnd(options?: { animated?: boolean }): void;
  /** Animated without options, and else only when they say so. */
  scrollToStart(options?: { animated?: boolean }): void;
}

/** Empty while no scroll view is mounted. */
export type ScrollRef = RefObject<ScrollHandle | null>;

export function RootScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollHandle> }) {
  const view = useRef<ScrollView>(null);
  // The empty dependency list keeps the handle the same between renders, which is enough because
  // no method captures the view itself.
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (position) => view.current?.scrollTo(position),
      scrollToEnd: (options) => view.current?.scrollToEnd(options),
      scrollToStart: (options) =>
        view.current?.scrollTo({ animated: !options || options.animated === true, x: 0, y: 0 }),
    }),
    [],
  );
  return <ScrollView {...props} ref={view} />;
}
