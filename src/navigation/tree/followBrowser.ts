/** Closes the dialog in front, as the phone's back button does; answers whether there was one. */
function closeDialog() {
  if (!document.querySelector("[role=dialog][aria-modal=true]")) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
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
  let moving = false;
  let retry: ReturnType<typeof setTimeout>;

  const follow = () => {
    if (moving) return;
    while (here() < navigation.steps) history.pushState({ steps: here() + 1 }, "");
    moving = here() > navigation.steps;
    if (!moving) return;
    history.go(navigation.steps - here());
    // Steps that the member took inside a framed web page count too, but once it has closed nothing tells of them.
    retry = setTimeout(() => {
      moving = false;
      follow();
    }, 500);
  };

  // A route tree that is drawn anew takes over from the last one.
  window.onpopstate = () => {
    const isBack = !moving && navigation.steps > here();
    if (isBack && !closeDialog()) while (navigation.back() && navigation.steps > here());
    clearTimeout(retry);
    moving = false;
    follow();
  };
  follow();
  return follow;
}
