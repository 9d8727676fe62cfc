import { AccessibilityInfo, type HostInstance } from "react-native";
import type { AccessibilityService, Focusable } from "./types";

export type * from "./types";

/**
 * Screen readers first look for a place of their own when something closes. And Android tells them nothing of a page that
 * isn't back on the screen yet. In milliseconds.
 */
const SETTLING_TIME = 800;

interface Press {
  /** None for a tab: the page that it brings back is to be read from its heading. */
  control?: HostInstance;
  getHeading: () => Focusable;
}

/** What was pressed last. There the screen reader must be, which no phone tells. */
let lastPress: Press | undefined;

/** Screen readers find back to a control by themselves. From one that has gone, they are taken to its page's heading. */
function leaveWhatIsGone(press?: Press) {
  lastPress = press;
  setTimeout(() => {
    if (!press || press !== lastPress || press.control?.isConnected) return;
    const heading = press.getHeading();
    if (heading) accessibility.focus(heading);
  }, SETTLING_TIME);
}

export const accessibility: AccessibilityService = {
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChange(listener) {
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", listener);
    return () => subscription.remove();
  },
  // Without `queue` an iPhone cuts the last one short.
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  forgetAnnouncements: () => {}, // phones speak a text and keep nothing
  focus(element) {
    lastPress = undefined;
    if (element) AccessibilityInfo.sendAccessibilityEvent(element as HostInstance, "focus");
  },
  rememberFocus() {
    const press = lastPress;
    return () => leaveWhatIsGone(press);
  },
  followPresses(getHeading) {
    let press: Press | undefined;
    const note = (control?: HostInstance | null) => {
      if (!control) return;
      press = { control, getHeading };
      leaveWhatIsGone(press);
    };
    return {
      comeBack(isTabPressed) {
        if (isTabPressed) leaveWhatIsGone({ getHeading });
        else if (press) leaveWhatIsGone(press);
      },
      handlers: {
        // TalkBack presses the control itself.
        onClick: ({ target }: { target: HostInstance }) => note(target),
        // VoiceOver touches what is in it, which may change while the control stays.
        onTouchEnd: ({ target }: { target: HostInstance }) => note(target.parentElement as HostInstance | null),
      },
    };
  },
};
