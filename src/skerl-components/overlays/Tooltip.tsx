/*
 * Shows a bubble in an overlay when its trigger is pressed. Opening reports the change first, and
 * an effect then measures the trigger and lets the bubble rise. Closing runs the other way: the
 * bubble sinks, and only then is the change reported, because the overlay would vanish at once.
 * Whether it is shown comes from `visible` when the owner gives it, otherwise from the tooltip's
 * own state.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Overlay } from "../../platform/overlay/Overlay";
import { forFingersOnly, IMAGE_BUTTON } from "../accessibility/ariaProps";
import { CloseButton } from "../buttons/CloseButton";
import { useWords } from "../language/useWords";
import { Label } from "../text/Label";
import { colors, spacing } from "../theme";
import { BROWSER } from "../theme/platform";
import { scale } from "../theme/scale";
import { shadow, square } from "../theme/shapes";

interface Props {
  body: string;
  /** The trigger, usually an icon. */
  children: ReactNode;
  /**
   * Stops the trigger only; `toggle` through the ref still works.
   */
  disabled?: boolean;
  /** Told of every change that a press or `toggle` makes. */
  onToggle?: (isShown: boolean) => void;
  ref?: Ref<{ toggle(): void }>;
  setVisible?: (isShown: boolean) => void;
  testID?: string;
  title?: string;
  /** When given it decides, and the owner passes back what `setVisible` gets. */
  visible?: boolean;
}

/** How far below its place the bubble appears and disappears. */
const SHIFT = 20;

/**
 * Browsers have no native driver. Elsewhere it can run these animations, since they touch only
 * opacity and a transform.
 */
const animate = (value: Animated.Value, toValue: number, duration: number, easing: (time: number) => number) =>
  Animated.timing(value, { duration, easing, toValue, useNativeDriver: !BROWSER });

/** A bubble over its trigger that explains something. Any press closes it. */
export function Tooltip({ body, children, disabled, onToggle, ref, setVisible, testID, title, visible }: Props) {
  const words = useWords();
  const [isOpen, setOpen] = useState(false);
  const [top, setTop] = useState(0);
  // Created once and kept over renders, so a render in mid-animation doesn't reset the bubble.
  const [{ opacity, shift }] = useState(() => ({ opacity: new Animated.Value(0), shift: new Animated.Value(SHIFT) }));
  const trigger = useRef<View>(null);
  const isShown = visible ?? isOpen;

  useEffect(() => {
    if (!isShown) return;
    // Starts the bubble 60 above the trigger's lower edge, before scaling. With y 300 and height
    // 24 that is 264; with y 10 it would be -26, and 0 is used.
    trigger.current?.measureInWindow((_x, y, _width, height) => setTop(Math.max(0, y + height - scale(60))));
    // Both values start over, so that each opening rises from the hidden state.
    opacity.setValue(0);
    shift.setValue(SHIFT);
    const rise = Animated.parallel([animate(opacity, 1, 100, Easing.quad), animate(shift, 0, 200, Easing.quad)]);
    rise.start();
    // An owner may hide the tooltip in the middle of its rise.
    return () => rise.stop();
  }, [isShown, opacity, shift]);

  // `setOpen` runs even when the owner decides; `visible` then outweighs the stored value.
  const report = (next: boolean) => {
    onToggle?.(next);
    setOpen(next);
    setVisible?.(next);
  };

  const toggle = () => {
    if (!isShown) return report(true);
    const easing = Easing.out(Easing.quad);
    const sink = Animated.parallel([animate(opacity, 0, 200, easing), animate(shift, SHIFT, 200, easing)]);
    // A second press while the bubble sinks starts new animations on the same values, which ends
    // the first ones unfinished. The check lets only the run that completes report the change.
    sink.start(({ finished }) => finished && report(false));
  };
  // Made anew on every render, so that `toggle` sees the current `isShown`.
  useImperativeHandle(ref, () => ({ toggle }));

  // Names both the trigger and the overlay, and falls back from the title to the test ID and then
  // to a general word.
  const name = `${words.informationAbout} ${title || testID || words.tooltip}`;
  return (
    <>
      <Touchable
        accessibilityLabel={name}
        accessibilityRole="button"
        disabled={disabled}
        isTiny
        onPress={toggle}
        ref={trigger}
      >
        {children}
      </Touchable>
      <Overlay
        accessibilityLabel={name}
        backdropStyle={styles.backdrop}
        hasBox={false}
        isVisible={isShown}
        onBackdropPress={toggle}
      >
        {/* Gives way where the bubble would run past the bottom edge. */}
        <View style={[styles.above, { height: top }]} />
        <Animated.View style={[styles.place, { opacity, transform: [{ translateY: shift }] }]}>
          <Touchable
            accessibilityRole="alert"
            dims={false}
            onPress={toggle}
            style={styles.bubble}
            tabIndex={forFingersOnly.tabIndex}
            testID={testID}
          >
            <Label accessibilityRole="header" h5 style={styles.title}>
              {title}
            </Label>
            <Label bodySmall style={styles.body}>
              {body}
            </Label>
            <CloseButton
              accessibilityLabel={words.closeTooltip}
              accessibilityRole={IMAGE_BUTTON}
              iconStyle={cross}
              onPress={toggle}
              style={styles.closeButton}
            />
          </Touchable>
        </Animated.View>
      </Overlay>
    </>
  );
}

/**
 * This and the styles below are read only while rendering, so they may stand after the component.
 */
const cross = { ...square(scale(17)), color: colors.GRAY_949494 };

/**
 * The cross takes 14 plus 17 from the right edge, before scaling. The bubble's right padding of 45
 * keeps the text 14 clear of it.
 */
const styles = StyleSheet.create({
  above: { flexShrink: 1, pointerEvents: "none" },
  backdrop: { backgroundColor: colors.BACKDROP },
  body: { color: colors.GRAY_333333 },
  bubble: {
    ...shadow(`${colors.BLACK}33`, 2, scale(8)),
    backgroundColor: colors.WHITE,
    borderRadius: spacing.u10,
    elevation: 2,
    padding: spacing.u20,
    paddingRight: scale(45),
    paddingTop: scale(17),
  },
  closeButton: { position: "absolute", right: scale(14), top: scale(14) },
  place: { marginBottom: spacing.u20, marginHorizontal: spacing.u20 },
  title: { color: colors.BLUE_2453A6, marginBottom: spacing.u5 },
});
