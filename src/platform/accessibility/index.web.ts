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

/** Lets whoever has a better place for the focus go first: a page or dialog that opens, or the code of the screen. */
const LOSS_DELAY = 200;

const isLost = (element: Element) => !element.isConnected || element.matches(":disabled");
const canHaveFocus = (element: Element) => !isLost(element) && element.getClientRects().length > 0;

/** What had the focus last. */
let last: { element: Element; giveBack(): void } | undefined;
let observer: MutationObserver | undefined;
/** Gives back a focus that an open dialog held, such as the one for a slow answer. */
let afterDialog: (() => void) | undefined;

/** A browser drops the focus of a control that goes or is disabled, and then nobody knows where they are. */
function followLosses() {
  observer = new MutationObserver(() => {
    if (!last || !isLost(last.element)) return;
    setTimeout(last.giveBack, LOSS_DELAY);
    last = undefined;
  });
  observer.observe(document.body, { attributeFilter: ["disabled"], childList: true, subtree: true });
}

/** The first such element from there on, or else the last one before. */
function findNearest(selector: string, place: Range) {
  const candidates = [...document.querySelectorAll(selector)].filter(canHaveFocus);
  return candidates.find((candidate) => place.comparePoint(candidate, 0) >= 0) ?? candidates.at(-1);
}

/** A heading goes when the page has loaded, and the next one names the page. */
function findSuccessor(lost: Element, place: Range) {
  const heading = lost.matches("[role=heading]") && findNearest("[role=heading]", place);
  return heading || findNearest("[role=heading],[role=button],[role=link]", place);
}

export const accessibility: AccessibilityService = {
  isScreenReaderEnabled: async () => false,
  onScreenReaderChange: () => () => {},

  announce(text) {
    if (!globalThis.document) return;
    // An element of its own is read even when the text is the last one again, and leaves the last one its time.
    const line = document.createElement("p");
    line.textContent = text;
    getSpeaker().append(line);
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
    if (!element || element === document.body) return () => afterDialog?.();
    const place = document.createRange(); // it stays where the element was
    place.selectNode(element);
    const giveBack = () => {
      const holder = document.activeElement;
      // Whoever took the focus since then keeps it. What has just been hidden still has it until the next frame.
      if (holder && holder !== document.body && canHaveFocus(holder)) {
        if (holder.closest("[aria-modal=true]")) afterDialog ??= giveBack;
        return;
      }
      const next = afterDialog;
      afterDialog = undefined;
      // A page may have come back under the dialog, in place of the one that opened it.
      if (next && next !== giveBack && isLost(element)) next();
      else this.focus(isLost(element) ? findSuccessor(element, place) : element);
    };
    if (!observer) followLosses();
    last = { element, giveBack };
    return giveBack;
  },

  followPresses: (getHeading) => ({
    comeBack: (isTabPressed) => isTabPressed && accessibility.focus(getHeading()),
    handlers: {},
  }),
};
