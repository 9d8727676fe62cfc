import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";
import { useStyles } from "../hooks";
import { RootScrollView, type ScrollHandle, type ScrollRef } from "./RootScrollView";
import { ScrollToTop } from "./ScrollToTop";

interface Props {
  children?: ReactNode;
  /** Gets the ref, not the handle, so that it always reaches the scroll view that is mounted. */
  refCallback?: (ref: ScrollRef) => void;
}

/** A scrolling page that ends in a button back to its top. */
export function RootContainer({ children, refCallback }: Props) {
  const { rootContainer } = useStyles().rootContainer;
  const scrollViewRef = useRef<ScrollHandle>(null);
  useEffect(() => {
    refCallback?.(scrollViewRef);
  }, [refCallback]);
  return (
    <View style={rootContainer}>
      <RootScrollView keyboardShouldPersistTaps="handled" ref={scrollViewRef}>
        {children}
        <ScrollToTop scrollViewRef={scrollViewRef} />
      </RootScrollView>
    </View>
  );
}
