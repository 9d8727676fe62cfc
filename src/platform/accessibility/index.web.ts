import type { AccessibilityService } from "./types";

export type * from "./types";

/** By then every screen reader has taken the text in, and nobody may come upon it later. In milliseconds. */
const ANNOUNCEMENT_TIME = 5000;

let speaker: HTMLElement | undefined;

function getSpeaker(): HTMLElement {
  if (!speaker) {
    speaker = document.createElement("div");
    speaker.setAttribute("aria-live", "assertive");
    speaker.style.cssText = "position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)";
    document.body.append(speaker);
  }
  return speaker;
}

/** An element that took the focus once is no stop for the Tab key. It keeps its place while another window is open. */
function leaveTabOrder({ currentTarget, relatedTarget }: FocusEvent) {
  if (relatedTarget) (currentTarget as HTMLElement).removeAttribute("tabindex");
}

export const accessibility: AccessibilityService = {
  isScreenReaderEnabled: async () => false,
  onScreenReaderChange: () => () => {},

  announce(text) {
    if (!globalThis.document) return;
    const line = document.createElement("p"); // a new element is read even when the text is the last one again
    line.textContent = text;
    getSpeaker().replaceChildren(line);
    setTimeout(() => line.remove(), ANNOUNCEMENT_TIME);
  },

  forgetAnnouncements: () => speaker?.replaceChildren(),

  focus(element) {
    if (!globalThis.HTMLElement || !(element instanceof HTMLElement)) return;
    if (element.tabIndex < 0) {
      element.tabIndex = -1; // headings take no focus by themselves
      element.style.outline = "none";
      element.addEventListener("blur", leaveTabOrder);
    }
    element.focus({ preventScroll: true });
  },

  rememberFocus() {
    const element = globalThis.document?.activeElement;
    return () => {
      if (!element?.isConnected || element === document.body) return;
      const holder = document.activeElement;
      // Whoever took the focus since then keeps it. What has just been hidden still has it until the next frame.
      if (holder === document.body || !holder?.getClientRects().length) this.focus(element as HTMLElement);
    };
  },
};
