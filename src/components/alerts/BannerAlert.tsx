/*
 * Shows a timed message that slides up over the app and back down. Three values carry it:
 * `current` is the message that should be visible now, `ended` the one that was closed, and
 * `drawn` the one still on screen, which lags behind `current` while the banner slides out. One
 * effect moves the banner whenever it should appear or leave, the other speaks each new message
 * and starts its expiry.
 */
import { useContext, useEffect, useRef, useState } from "react";
import { Animated, Platform, Pressable, Text, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { accessibility } from "../../platform/accessibility";
import { noOutline } from "../../platform/interaction/noOutline";
import { AboveModals } from "../../platform/overlay/AboveModals";
import { Overlay } from "../../platform/overlay/Overlay";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { defaultBannerAlertStyle } from "./alerts.style";
import type { BannerAlertMessage } from "./BannerAlertMessage";

const SLIDE_DISTANCE = 500;
const SLIDE_MS = 500;

interface Props extends Themed<typeof defaultBannerAlertStyle> {
  message?: BannerAlertMessage | null;
  /** With it, a touch hides nothing: the owner takes the message away. */
  onClosePressed?: () => void;
}

/** Confirms an action for a few seconds, above the whole app. A touch anywhere ends it early. */
export function BannerAlert({ message, onClosePressed, styleOverrides }: Props) {
  const styles = useStyles(({ bannerAlert }) => bannerAlert, styleOverrides);
  const insets = useContext(SafeAreaInsetsContext);
  const [offset] = useState(() => new Animated.Value(SLIDE_DISTANCE));
  const title = useRef<View>(null);
  /** The message that was touched away or has run out. */
  const [ended, setEnded] = useState<Props["message"]>();
  // Messages are compared by identity: the same object stays hidden once ended, while a new one
  // with equal text shows again.
  const current = message && message !== ended && message.showUntilTime > Date.now() ? message : undefined;
  /** Outlasts `current` by the slide out. */
  const [drawn, setDrawn] = useState(current);
  // Setting state during render swaps in a new message before the old text is painted again; the
  // comparison keeps this from looping. When `current` goes away, `drawn` keeps its text for the
  // slide out.
  if (current && current !== drawn) setDrawn(current);

  const isShown = Boolean(current);
  const isDrawn = Boolean(drawn);
  useEffect(() => {
    if (!isDrawn) return;
    const toValue = isShown ? 0 : SLIDE_DISTANCE;
    const slide = Animated.timing(offset, { duration: SLIDE_MS, toValue, useNativeDriver: Platform.OS !== "web" });
    slide.start();
    // Removal waits exactly as long as the slide. If a new message arrives meanwhile, the cleanup
    // cancels it; otherwise the old timer would wipe out the new banner.
    const removal = isShown ? undefined : setTimeout(() => setDrawn(undefined), SLIDE_MS);
    return () => {
      slide.stop();
      clearTimeout(removal);
    };
  }, [isDrawn, isShown, offset]);

  useEffect(() => {
    if (!current) return;
    // The answer comes later, when the title may already be gone, so the ref is checked again.
    accessibility.isScreenReaderEnabled().then((isEnabled) => {
      if (!isEnabled || !title.current) return;
      accessibility.focus(title.current);
      accessibility.announce(current.accessibilityLabel || current.title);
    });
    // Timers cannot hold an infinite delay and would fire almost at once, so such a message gets
    // none.
    if (!Number.isFinite(current.showUntilTime)) return;
    // Counts what is left, not the full duration: a message made 1000 ms before it is rendered,
    // with 3000 ms to live, gets 2000 ms.
    const expiry = setTimeout(() => setEnded(current), current.showUntilTime - Date.now());
    return () => clearTimeout(expiry);
  }, [current]);

  if (!drawn) return null;
  const label = drawn.accessibilityLabel || drawn.title;
  const close = () => (onClosePressed ? onClosePressed() : setEnded(message));
  return (
    <AboveModals>
      <Overlay
        accessibilityLabel={label}
        animationType="none"
        backdropStyle={clear}
        isVisible
        onBackdropPress={close}
        overlayStyle={styles.container}
      >
        <Pressable accessible={false} onPress={close} style={[styles.containerView, noOutline]} testID="bannerAlert">
          <Animated.View style={[styles.dialog, { marginBottom: insets?.bottom, transform: [{ translateY: offset }] }]}>
            <View accessibilityLabel={label} accessible ref={title} role="group" style={styles.titleContainer}>
              <Icon name={IconNames.OK} style={styles.titleIcon} />
              <Text style={styles.titleText}>{drawn.title}</Text>
            </View>
            {drawn.body ? <Text style={styles.bodyText}>{drawn.body}</Text> : null}
          </Animated.View>
        </Pressable>
      </Overlay>
    </AboveModals>
  );
}

const clear = { backgroundColor: "transparent" };
