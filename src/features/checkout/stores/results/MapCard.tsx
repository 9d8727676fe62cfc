import { createRef, type ReactNode } from "react";
import { Animated, PanResponder, type View, type ViewStyle } from "react-native";
import { hasLargeText, StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../../../app/shared/setAccessibilityFocus";
import { DRAG_SLOP } from "../../../../platform/interaction/touchArea";
import { SheetHandle } from "../../../../ui/drawers/SheetHandle";

type MapCardStyle = Record<"card" | "handle", ViewStyle>;

const defaultStyle: StyleFunction<MapCardStyle> = ({ colorSchema: { pages }, isTextLarge }) => ({
  card: {
    backgroundColor: pages.backgroundColor,
    borderRadius: 8,
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.25)",
    marginBottom: 30,
    marginHorizontal: isTextLarge ? 4 : 20,
    // A card that outgrows the screen leaves some map above it.
    marginTop: 120,
    paddingBottom: 16,
    paddingHorizontal: 16,
    userSelect: "none",
  },
  handle: { alignSelf: "center", marginBottom: -12, zIndex: 1 },
});

/** A card over the lower edge of the map, dismissed by dragging it down or by a tap on its handle. */
export class MapCard extends StyledComponent<{ children: ReactNode; onDismiss: () => void }, MapCardStyle> {
  name = "MapCard";
  defaultStyle = defaultStyle;
  private readonly offset = new Animated.Value(0);
  private readonly handle = createRef<View>();

  private readonly cardDrag = this.createResponder(false);
  /** The handle has nothing else to press, so it takes the touch before the page can scroll. */
  private readonly handleDrag = this.createResponder(true);

  private createResponder(takesTaps: boolean) {
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dy }) => dy > DRAG_SLOP,
      onPanResponderMove: (_, { dy }) => this.offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy }) =>
        dy > (takesTaps ? -DRAG_SLOP : 0) ? this.props.onDismiss() : this.offset.setValue(0),
      onPanResponderTerminate: () => this.offset.setValue(0),
      // An iPhone's page wants the touch of every drag as soon as it scrolls.
      onPanResponderTerminationRequest: () => !takesTaps,
      onStartShouldSetPanResponder: () => takesTaps,
    });
  }

  componentDidMount() {
    // The card comes after all markers, too far for a screen reader or a keyboard.
    setAccessibilityFocus(this.handle.current);
  }

  render() {
    const { card, handle } = this.style;
    // With large text the card is taller than the screen, so a drag on it has to scroll the page.
    const panHandlers = hasLargeText() ? {} : this.cardDrag.panHandlers;
    return (
      <Animated.View {...panHandlers} style={[card, { transform: [{ translateY: this.offset }] }]}>
        <SheetHandle
          accessibilityLabel={this.labels.bottomDrawer.handler.accessibilityClose}
          onActivate={() => this.props.onDismiss()}
          panHandlers={this.handleDrag.panHandlers}
          ref={this.handle}
          style={handle}
        />
        {this.props.children}
      </Animated.View>
    );
  }
}
