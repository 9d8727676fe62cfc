/*
 * Checks behaviour with the iOS flag set: the wheel of a select, the grouping of an inline alert
 * and the timing of announcements. The hook after each case restores the spies and the real timers
 * that the last cases replace.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { accessibility } from "../platform/accessibility";
import { Picker } from "../platform/picker";
import { InlineAlert, Select, Text, useAccessibility } from ".";

// Jest lifts this call above the imports, so the components load with `IOS` true. The module's
// other flags are undefined and count as false.
jest.mock("./theme/platform", () => ({ IOS: true }));

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test("a select opens the system's wheel, whose arrows close it and move on", () => {
  const [onValueChange, onDownArrow] = [jest.fn(), jest.fn()];
  const items = [{ label: "Morning", value: { hour: 9 } }];
  render(<Select items={items} onDownArrow={onDownArrow} onValueChange={onValueChange} pickerTitle="Time" />);
  fireEvent.press(screen.getByRole("spinbutton"));
  // Place 1 on the wheel yields the first item, so place 0 is not an item.
  fireEvent(screen.UNSAFE_getByType(Picker), "change", "1", 1);
  expect(onValueChange.mock.calls).toEqual([[{ hour: 9 }, 1]]);

  // Disabled because the select got only `onDownArrow`.
  expect(screen.getByRole("button", { name: "Previous field" })).toBeDisabled();
  fireEvent.press(screen.getByRole("button", { name: "Next field" }));
  expect(onDownArrow).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Done")).toBeNull();
});

test("an inline alert with a cross is not one element, so that the cross can be reached", () => {
  render(
    <InlineAlert>
      <Text>Saved</Text>
    </InlineAlert>,
  );
  expect(screen.root).toHaveProp("accessible", true);
  render(
    <InlineAlert onDismiss={() => {}}>
      <Text>Saved</Text>
    </InlineAlert>,
  );
  expect(screen.root).toHaveProp("accessible", false);
});

test.each([
  [850, true, [["Note Call at nine."]]],
  [950, true, []],
  [0, false, []],
])("a view whose texts arrive after %d ms, with the screen reader on: %s", async (delay, isOn, announcements) => {
  jest.useFakeTimers();
  jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(isOn);
  const announce = jest.spyOn(accessibility, "announce");
  const view = { current: {} };
  const line = (textContent: string) => ({ childNodes: [{ nodeType: 3, textContent }] });
  setTimeout(() => Object.assign(view.current, { childNodes: [line("Note"), line("Call at nine.")] }), delay);
  // Called outside a component, which works only while `useAccessibility` itself uses no React
  // hook.
  useAccessibility().announceForAccessibility(view);
  // Runs well past both delays, so texts that came too late had time to be announced.
  await jest.advanceTimersByTimeAsync(3000);
  expect(announce.mock.calls).toEqual(announcements);
});
