/*
 * Checks how a collapsible section opens, closes and reports presses, both when it keeps its own
 * state and when its owner controls it. It also fixes how subtitles are joined in each state.
 * Closed content is expected to be absent from the tree, not merely hidden.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { AnimatedCollapsible } from ".";

/**
 * Each test passes only the props it is about; the rest come from the defaults.
 */
const section = (props = {}) => (
  <AnimatedCollapsible title="Asthma" {...props}>
    <Text>Content</Text>
  </AnimatedCollapsible>
);

test("a section opens and closes by its icon, its title and its content", () => {
  const onPressCallback = jest.fn();
  renderInApp(section({ onPressCallback }));
  expect(screen.queryByText("Content")).toBeNull();
  const icon = screen.getByRole("button", { name: "Asthma collapsed" });
  expect(icon.props.accessibilityHint).toBe("Double tap to expand");
  fireEvent.press(icon);
  expect(screen.getByRole("button", { name: "Asthma expanded" })).toBeOnTheScreen();
  // The icon has opened the section, the content now closes it, and the title opens it again:
  // three presses, three callbacks.
  fireEvent.press(screen.getByText("Content"));
  expect(screen.queryByText("Content")).toBeNull();
  fireEvent.press(screen.getByRole("header", { name: "Asthma" }));
  expect(screen.getByText("Content")).toBeOnTheScreen();
  expect(onPressCallback).toHaveBeenCalledTimes(3);
});

test("content that is not to be pressed leaves the section open", () => {
  // Both props must be false, as either one alone makes the content pressable. The title still
  // reacts, because isTitlePressable is true by default.
  renderInApp(section({ areChildrenPressable: false, isSelfPressable: false }));
  fireEvent.press(screen.getByText("Asthma"));
  const around = [];
  // Climbs from the text to the root, since a press on the content would be caught by any view
  // around it.
  for (let node = screen.getByText("Content").parent; node; node = node.parent) around.push(node);
  // what makes a view react to a press
  expect(around.filter(({ props, type }) => typeof type === "string" && props.onClick)).toEqual([]);
});

test("an owner opens the section itself", () => {
  const onPressCallback = jest.fn();
  renderInApp(section({ controlled: true, onPressCallback }));
  fireEvent.press(screen.getByText("Asthma"));
  expect(onPressCallback).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Content")).toBeNull();
  // Only the new expanded prop opens the section; the press before it did no more than call the
  // owner.
  screen.rerender(section({ controlled: true, expanded: true }));
  expect(screen.getByText("Content")).toBeOnTheScreen();
});

// Separators differ by mode: ", " when closed and "," when open. With hasMoreSubtitles the closed
// line uses "," and the open lines stand alone, so "c" is found by itself.
test.each([
  [{}, false, "a, b"],
  [{}, true, "c,d"],
  [{ hasMoreSubtitles: true }, false, "a,b"],
  [{ hasMoreSubtitles: true }, true, "c"],
])("subtitles of %j, open: %s", (props, expanded, text) => {
  const subtitles = { subtitleCollapsed: ["a", "b"], subtitleExpanded: ["c", "d"] };
  renderInApp(section({ ...props, ...subtitles, controlled: true, expanded }));
  expect(screen.getByText(text)).toBeOnTheScreen();
});
