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
 * Gives the browser one history entry per step that the member can go back, so that its Back button does what the
 * phone's does. Addresses never hold a route: after a logout nothing in the history leads to a member's screen.
 * Call the result after each change of the navigation state.
 */
export function followBrowser(navigation: { readonly steps: number; back(): boolean }) {
  const { history } = window;
  const here = (): number => history.state?.steps ?? 0;
  /** Where the browser stood when it was last looked at. */
  let place = here();
  /** How long the history was when the app last moved in it. Steps inside a framed web page make it longer. */
  let { length } = history;
  let moving = false;
  let leaving: ReturnType<typeof setTimeout>;
  let retry: ReturnType<typeof setTimeout>;
  let checking: ReturnType<typeof setTimeout>;
  /** On the first page a dialog counts as a step, or else Back would leave the app with it. */
  const wanted = () => navigation.steps || Number(hasDialog());

  const follow = () => {
    if (moving) return;
    while (here() < wanted()) {
      history.pushState({ steps: here() + 1 }, "");
      length = history.length;
    }
    place = here();
    clearTimeout(leaving);
    if (place > wanted()) leaving = setTimeout(leaveClosedPages, SPEAKING_DELAY);
  };

  const leaveClosedPages = (framed = history.length - length) => {
    const steps = wanted() - here();
    if (steps >= 0) return follow();
    moving = true;
    const skipsFrames = move(steps);
    const repeat = () => {
      moving = false;
      leaveClosedPages(framed - 1);
    };
    retry = setTimeout(repeat, framed > 0 && !skipsFrames ? FRAMED_DELAY : RETRY_DELAY);
  };

  // A route tree that is drawn anew takes over from the last one.
  window.onpopstate = () => {
    // The entries of pages that have just closed are still there, and one of them was left now.
    const closed = moving ? 0 : Math.max(0, place - wanted());
    const target = here() - closed;
    const isBack = !moving && wanted() > target;
    if (isBack && !closeDialog()) while (navigation.back() && navigation.steps > target);
    clearTimeout(retry);
    moving = false;
    length = history.length;
    follow();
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
