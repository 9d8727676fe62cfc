const hasDialog = () => document.querySelector("[role=dialog][aria-modal=true]") !== null;

/** Closes the dialog in front, as the phone's back button does; answers whether there was one. */
function closeDialog() {
  if (!hasDialog()) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
}

/** A dialog takes a moment to be drawn, and most busy signs are gone by then. */
const DIALOG_DELAY = 300;
let dialogs: MutationObserver | undefined;

/** Chromium never tells a screen reader of a focus that moved right before a step in the history. In milliseconds. */
const SPEAKING_DELAY = 300;

/** A busy browser takes its time, and then carries out every step that it was asked for. In milliseconds. */
const RETRY_DELAY = 5000;
/** The same where a step leads through what is left of a framed web page, of which the browser never tells. */
const FRAMED_DELAY = 500;

/** Moves in the history. A new browser skips what is left of a framed web page; answers whether this one does. */
function move(steps: number) {
  const { navigation } = window as Partial<Window>;
  const target = navigation?.currentEntry && navigation.entries()[navigation.currentEntry.index + steps];
  if (!target) {
    history.go(steps);
    return false;
  }
  for (const end of Object.values(navigation.traverseTo(target.key))) end.catch(() => {});
  return true;
}

/**
 * The steps of the entry that the browser is on. Once the member has followed a link in a framed web page, Safari's
 * `history.state` may tell those of the entry that was left.
 */
let here: number = (window as Partial<Window>).history?.state?.steps ?? 0;

/**
 * Gives the browser one history entry per step that the member can go back, so that its Back button does what the
 * phone's does. Addresses never hold a route: after a logout nothing in the history leads to a member's screen.
 * Call the result after each change of the navigation state.
 */
export function followBrowser(navigation: { readonly steps: number; back(): boolean }) {
  const { history } = window;
  /** Where the browser stood when it was last looked at, or where closed pages take it. */
  let place = here;
  /** The last entry that Back has left although its page stays open. It is still there. */
  let ahead = 0;
  /**
   * Presses of Back that wait for the browser to be on the page's entry again, and then close a dialog: a screen reader
   * may miss a focus that moves right before that.
   */
  let dialogPresses = 0;
  /** How long the history was when the app last moved in it. Steps inside a framed web page make it longer. */
  let { length } = history;
  let moving = false;
  let waiting: ReturnType<typeof setTimeout>;
  let retry: ReturnType<typeof setTimeout>;
  let checking: ReturnType<typeof setTimeout>;
  /** On the first page a dialog counts as a step, or else Back would leave the app with it. */
  const wanted = () => navigation.steps || Number(hasDialog());

  const follow = () => {
    if (moving) return;
    if (here >= wanted()) ahead = 0;
    while (here < wanted() && wanted() > ahead) {
      here += 1;
      history.pushState({ steps: here }, "");
      length = history.length;
    }
    place = here;
    clearTimeout(waiting);
    if (place > wanted()) waiting = setTimeout(leaveClosedPages, SPEAKING_DELAY);
    if (place >= wanted()) return;
    // From the first entry, another press would leave the app.
    if (dialogPresses || place === 0) returnToPage();
    else waiting = setTimeout(returnToPage, SPEAKING_DELAY);
  };

  /**
   * Goes forward to the entry that Back has left. A new one would be pushed without a touch, and then the next press
   * skips entries: in Safari that of the page beneath, in Chrome all of the app.
   */
  const returnToPage = () => {
    moving = true;
    move(ahead - here);
    retry = setTimeout(arrive, RETRY_DELAY);
  };

  const leaveClosedPages = (framed = history.length - length) => {
    const steps = wanted() - here;
    if (steps >= 0) return follow();
    moving = true;
    place = wanted();
    const skipsFrames = move(steps);
    const repeat = () => {
      moving = false;
      leaveClosedPages(framed - 1);
    };
    retry = setTimeout(repeat, framed > 0 && !skipsFrames ? FRAMED_DELAY : RETRY_DELAY);
  };

  const arrive = () => {
    const isBack = here < place;
    // The browser may still be on the entry of a closed page, or not yet on that of the page in front.
    const target = wanted() - (place - here);
    if (dialogPresses && !closeDialog() && dialogPresses > 1) navigation.back();
    dialogPresses = isBack && hasDialog() ? dialogPresses + 1 : 0;
    if (isBack && !dialogPresses) while (navigation.back() && navigation.steps > target);
    ahead = isBack ? Math.min(Math.max(place, ahead), wanted()) : 0;
    clearTimeout(retry);
    moving = false;
    length = history.length;
    follow();
  };
  // A route tree that is drawn anew takes over from the last one.
  window.onpopstate = ({ state }) => {
    here = state?.steps ?? 0;
    arrive();
  };
  dialogs?.disconnect();
  dialogs = new MutationObserver(() => {
    clearTimeout(checking);
    checking = setTimeout(follow, DIALOG_DELAY);
  });
  dialogs.observe(document.body, { childList: true });
  follow();
  return follow;
}
