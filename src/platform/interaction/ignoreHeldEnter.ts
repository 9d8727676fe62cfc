/**
 * While Enter is held, a browser presses the focused button again and again, and then whatever takes the focus next. After
 * this, one press of the key is one press of a control. In a field of several lines it still makes new lines.
 */
export function ignoreHeldEnter() {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== "Enter" || !event.repeat || event.target instanceof HTMLTextAreaElement) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener("keydown", onKeyDown, true);
}
