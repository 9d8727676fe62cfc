/*
 * Renders the buttons within the app's test wrapper and looks them up by role, name and state, as
 * assistive technology would. The presses then show which handlers run, how often and with what
 * arguments.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../testing/renderInApp";
import { FormButtons } from "./FormButtons";
import { PopupButton } from "./PopupButton";
import { PrimaryButton } from "./PrimaryButton";
import { SecondaryButton } from "./SecondaryButton";
import { TextButton } from "./TextButton";

// The title is changed before it is trimmed, so a space at either end has already become a dash: "
// Save" gives "-Save". The last row shows that an empty testID is not replaced by the title.
test.each([
  ["Save and continue", undefined, "Save-and continue"],
  [" Save", undefined, "-Save"],
  ["Save ", undefined, "Save-"],
  ["Save", "", ""],
])("the test identifier of a button %j with %j", (title, testID, result) => {
  renderInApp(<PrimaryButton testID={testID} title={title} />);
  expect(screen.getByRole("button").props.testID).toBe(result);
});

test("a busy button takes no presses and says why", () => {
  const onPress = jest.fn();
  renderInApp(<PrimaryButton isLoading onPress={onPress} title="Log in" />);
  // The query itself is a check: it fails unless the button reports that it is busy and keeps its
  // title as its name.
  fireEvent.press(screen.getByRole("button", { name: "Log in", busy: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test("a form's buttons are disabled one by one", () => {
  const save = jest.fn();
  const cancel = jest.fn();
  renderInApp(
    <FormButtons
      isPrimaryDisabled
      onPrimaryButtonOnPress={save}
      onSecondaryButtonOnPress={cancel}
      primaryButtonTitle="Save"
      secondaryButtonTitle="Cancel"
    />,
  );
  fireEvent.press(screen.getByRole("button", { name: "Save", disabled: true }));
  fireEvent.press(screen.getByRole("button", { name: "Cancel", disabled: false }));
  // The counts are for save and cancel in that order: the disabled button took no press, its
  // neighbour took one.
  expect([save.mock.calls.length, cancel.mock.calls.length]).toEqual([0, 1]);
});

test("a secondary button without a label is called by its title", () => {
  // The empty string matters here, as it must fall back to the title just as null does.
  renderInApp(<SecondaryButton accessibilityLabel="" title="Not now" />);
  expect(screen.getByRole("button", { name: "Not now" })).toBeOnTheScreen();
});

test("a text button is one button for screen readers, around and on its text", () => {
  const onPress = jest.fn();
  renderInApp(<TextButton onPress={onPress}>Resend code</TextButton>);
  fireEvent.press(screen.getByRole("button", { name: "Resend code" }));
  fireEvent.press(screen.getByText("Resend code"));
  // Two empty argument lists mean one call for each press, without the press event. A press
  // handled by both the link and the Pressable would add a third.
  expect(onPress.mock.calls).toEqual([[], []]);

  screen.rerender(
    <TextButton isDisabled onPress={onPress}>
      Resend code
    </TextButton>,
  );
  fireEvent.press(screen.getByRole("button", { disabled: true }));
  fireEvent.press(screen.getByText("Resend code"));
  // Still the two calls from before the rerender, so neither the button nor its text reacted while
  // disabled.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test("a popup button without a label", () => {
  renderInApp(<PopupButton />);
  expect(screen.getByRole("button", { name: "Button" })).toBeOnTheScreen();
});
