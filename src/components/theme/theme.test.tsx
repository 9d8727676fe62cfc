/*
 * Tests how colours, styles and accessibility settings travel from the one shared
 * `PeloraComponents` instance to mounted widgets and hooks. Each test that needs the instance
 * initializes it with its own configuration, and the clean-up drops it again. The last two tests
 * work without it, on a bare subject and on the contrast helper.
 */
import { act, render, renderHook, screen } from "@testing-library/react-native";
import { useLayoutEffect } from "react";
import { accessibility } from "../../platform/accessibility";
import { legible } from "../../platform/colors/legible";
import { BehaviorSubject } from "../../platform/streams";
import { useBehaviorSubject } from "../../platform/streams/useBehaviorSubject";
import { Button, ButtonType, defaultComponentsColors, PeloraComponents } from "..";
import { useAccessibility, useStyles } from "./hooks";

afterEach(() => {
  // Only the first `initialize` counts, so an instance left over would make the next test's
  // configuration go unheard.
  PeloraComponents.instance = undefined;
  jest.restoreAllMocks();
});

const buttonFill = (background: string) => ({ colorOverrides: { button: { primary: { active: { background } } } } });

test("only the first initialize counts, and later updates add up and reach a mounted widget", () => {
  PeloraComponents.initialize(buttonFill("#111111"));
  PeloraComponents.initialize(buttonFill("#222222"));
  render(<Button buttonText="Go" type={ButtonType.LARGE_PRIMARY_ACTIVE} />);
  expect(screen.getByRole("button")).toHaveStyle({ backgroundColor: "#111111" });

  act(() => PeloraComponents.current.updateConfig({ colorOverrides: { primary: "#333333" } }));
  // The fill from `initialize` survives an update that doesn't mention it. The border stays at the
  // default blue, because overriding `primary` doesn't carry over to the button's own colours.
  expect(screen.getByRole("button")).toHaveStyle({ backgroundColor: "#111111", borderColor: "#286ce2" });

  act(() => PeloraComponents.current.updateConfig(buttonFill("#444444")));
  expect(screen.getByRole("button")).toHaveStyle({ backgroundColor: "#444444" });
  expect(PeloraComponents.current.colorScheme.value.primary).toBe("#333333");
  expect(defaultComponentsColors.primary).toBe("#286ce2");
});

test("a widget's overrides win over the host's, property by property, and are merged once", () => {
  PeloraComponents.initialize({ styleOverrides: { typography: { h1: { h1: { color: "red", fontSize: 40 } } } } });
  // Made outside the callback so that it stays the same object: `useStyles` compares overrides by
  // identity, and a literal inside would be merged anew on each render.
  const own = { h1: { color: "blue" } };
  const { rerender, result } = renderHook(() => useStyles(({ typography }) => typography.h1, own));
  const first = result.current;
  expect(first.h1).toEqual({ color: "blue", fontFamily: "Comfortaa-Regular", fontSize: 40, lineHeight: 32 });
  rerender({});
  expect(result.current).toBe(first);
});

test("slices of one factory are overridden each by itself", () => {
  PeloraComponents.initialize({ styleOverrides: { toggles: { switch: { active: { track: { width: 70 } } } } } });
  const { switch: changed, userToggle } = PeloraComponents.current.styles.value.toggles;
  expect([changed.active.track.width, userToggle.active.track.width]).toEqual([70, 50]);
});

test("a screen reader that is on reaches the widgets, and a later update keeps it", async () => {
  jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(true);
  PeloraComponents.initialize({});
  const { result } = renderHook(useAccessibility);
  // Lets the promise of the mocked screen reader query settle before the next update.
  await act(async () => {});
  act(() => PeloraComponents.current.updateConfig({}));
  expect(result.current.isScreenReaderEnabled).toBe(true);
});

test("a value that comes between render and subscription is not lost", () => {
  const subject = new BehaviorSubject(1);
  const { result } = renderHook(() => {
    // Runs after the first render has read 1, so the 2 arrives without that render knowing of it.
    useLayoutEffect(() => subject.next(2), []);
    return useBehaviorSubject(subject);
  });
  expect(result.current[0]).toBe(2);
  act(() => result.current[1]((value) => value + 1));
  expect(subject.value).toBe(3);
});

// The first pair is readable and keeps its colour as written; the other two come back as a darker
// grey.
test.each([
  ["#333333", "#fff", "#333333"],
  ["#9e9e9e", "white", "rgb(111, 111, 111)"],
  ["#fff", "#bed2f6", "rgb(89, 89, 89)"],
])("%s on %s is drawn as %s", (color, background, drawn) => {
  expect(legible(color, background)).toBe(drawn);
});
