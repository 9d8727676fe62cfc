/*
 * Exercises fields, form buttons and the keyboard wrapper the way a member or a screen reader
 * meets them: rendered through `renderInApp`, found by spoken label or role, then driven by
 * events. Outside the iPhone block a `FormField` has two names, a full sentence on the element
 * around it and a shorter one on the text box, and the tests pick one or the other by the label
 * they search for.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Keyboard, type TextInput } from "react-native";
import { accessibility } from "../../platform/accessibility";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { Languages } from "../../types";
import { IconNames } from "../theme/IconNames";
import { FormField } from "./FormField";
import { FormView } from "./FormView";
import { Input } from "./Input";
import { KeyboardAvoidingWrapper } from "./KeyboardAvoidingWrapper";

const onChangeText = jest.fn();
// The mock lives as long as the file, so calls from one test would otherwise still be there in the
// next.
beforeEach(() => onChangeText.mockClear());

// A row holds the props, the sentence of the outer element and the name of the text box. An
// `accessibilityLabel` beats `label` in both; a placeholder leaves the text box without a name of
// its own; with no label at all the sentence begins with a blank.
test.each([
  [{ label: "Username" }, "Username, Text field, tap to edit", "Username"],
  [
    { accessibilityLabel: "Your username", label: "Username" },
    "Your username, Text field, tap to edit",
    "Your username",
  ],
  [{ label: "Expires", placeholder: "MM/YY" }, "Expires, Text field, tap to edit", ""],
  [{}, " , Text field, tap to edit", ""],
])("what screen readers say of the field %j", (props, spoken, inner) => {
  renderInApp(<FormField {...props} onChangeText={onChangeText} testID="input" />);
  expect(screen.getByLabelText(spoken).props.accessibilityRole).toBe("text");
  // A missing label and an empty one count as the same here.
  expect(screen.getByTestId("input").props.accessibilityLabel ?? "").toBe(inner);
});

describe("on an iPhone", () => {
  onIPhone();

  test("a field with a placeholder is named by its label", () => {
    renderInApp(<FormField label="Expires" onChangeText={onChangeText} placeholder="MM/YY" />);
    expect(screen.getByLabelText("Expires").props.placeholder).toBe("MM/YY");
  });

  // The message stays the same throughout, so the second announcement can't come from a changed
  // prop; it follows the new typing and the second blur.
  test("an error that is still there after another try is spoken again", () => {
    const speak = jest.spyOn(accessibility, "announce");
    renderInApp(<FormField errorMessage="Five digits, please" label="ZIP" onChangeText={onChangeText} />);
    fireEvent(screen.getByLabelText("ZIP"), "blur");
    expect(speak).toHaveBeenCalledTimes(1);
    fireEvent.changeText(screen.getByLabelText("ZIP"), "123");
    fireEvent(screen.getByLabelText("ZIP"), "blur");
    expect(speak.mock.calls).toEqual([["ZIP: Five digits, please"], ["ZIP: Five digits, please"]]);
  });
});

test("screen readers read back what was typed, but no secret", () => {
  // Both renders hold the same value and differ only in the flag, so the empty text at the end is
  // due to `secureTextEntry` alone.
  const field = (secureTextEntry: boolean) => (
    <FormField label="Code" onChangeText={onChangeText} secureTextEntry={secureTextEntry} value="4711" />
  );
  renderInApp(field(false));
  expect(screen.getByLabelText(/^Code, /)).toHaveAccessibilityValue({ text: "4711" });
  screen.rerender(field(true));
  expect(screen.getByLabelText(/^Code, /).props.accessibilityValue.text).toBe("");
});

test("in Spanish", () => {
  renderInApp(<FormField label="Usuario" onChangeText={onChangeText} />, {}, Languages.ES);
  expect(screen.getByLabelText("Usuario, Campo de texto, toque para editar")).toBeOnTheScreen();
});

test("an error is announced and belongs to its field", () => {
  const field = (errorMessage: string) => (
    <FormField errorMessage={errorMessage} label="ZIP" onChangeText={onChangeText} />
  );
  // Starting without a message shows that an empty one draws no alert, and that the alert below
  // comes from the rerender.
  renderInApp(field(""));
  expect(screen.queryByRole("alert")).toBeNull();

  screen.rerender(field("Five digits, please"));
  expect(screen.getByRole("alert")).toHaveTextContent("Five digits, please");
  screen.getByLabelText("ZIP: Five digits, please"); // the member may be in the next field by then
  const around: unknown[] = [];
  // The id may sit on whichever element encloses the alert, so the ids are gathered up to the root
  // before the text box's `aria-describedby` is looked up among them.
  for (let node = screen.getByRole("alert").parent; node; node = node.parent) around.push(node.props.id);
  expect(around).toContain(screen.getByLabelText("ZIP").props["aria-describedby"]);
  expect(screen.getByLabelText(/^ZIP, /).props.accessibilityHint).toBe("Five digits, please");
});

test("a suggestion fills the field and stays away until the next letter", () => {
  const onPressAutoCompleteItem = jest.fn();
  renderInApp(
    <FormField
      autoCompleteItems={[{ data: 30301, display: "Atlanta" }]}
      label="City"
      onChangeText={onChangeText}
      onPressAutoCompleteItem={onPressAutoCompleteItem}
    />,
  );
  fireEvent.press(screen.getByRole("button", { name: "Atlanta" }));
  // The two callbacks get different halves of the item: the text goes to `onChangeText`, the
  // `data` to the item's own handler.
  expect(onChangeText).toHaveBeenCalledWith("Atlanta");
  expect(onPressAutoCompleteItem).toHaveBeenCalledWith(30301);
  expect(screen.queryByText("Atlanta")).toBeNull();

  // The list of items hasn't changed since the press; the typing alone brings the suggestion back.
  fireEvent.changeText(screen.getByLabelText("City"), "At");
  expect(screen.getByText("Atlanta")).toBeOnTheScreen();
});

test("the owner moves the focus into the field", () => {
  const input = createRef<TextInput>();
  const field = (isFocus: boolean) => (
    <FormField
      isFocus={isFocus}
      label="Code"
      onChangeText={onChangeText}
      provideRef={(instance) => {
        input.current = instance;
      }}
    />
  );
  renderInApp(field(false));
  // The spy needs the instance that `provideRef` received on mounting, which is why the field
  // first renders without focus.
  const focus = jest.spyOn(input.current as TextInput, "focus");
  // Rendering again with the flag still false must do nothing: it is the change to true that moves
  // the focus.
  screen.rerender(field(false));
  expect(focus).not.toHaveBeenCalled();
  screen.rerender(field(true));
  expect(focus).toHaveBeenCalledTimes(1);
  screen.unmount();
  // `provideRef` is called with null on unmounting, so the owner isn't left holding a text box
  // that is gone.
  expect(input.current).toBeNull();
});

test("a growing box scrolls its page by one line when it changes by more than a few points", () => {
  // The position stays at 100 throughout because the mock doesn't move it, so each expected offset
  // is counted from 100 and not from the previous scroll.
  const scrollRef = { position: { x: 0, y: 100 }, scrollToPosition: jest.fn() };
  renderInApp(<Input accessibilityLabel="Message" multiline scrollRef={scrollRef} />);
  const resize = (height: number) =>
    fireEvent(screen.getByLabelText("Message"), "contentSizeChange", { nativeEvent: { contentSize: { height } } });
  resize(50);
  expect(scrollRef.scrollToPosition).not.toHaveBeenCalled();
  // From 50 to 70 the page goes down by 20, to 120. From 70 to 20 it goes up by 20, to 80, though
  // the box shrank by 50: the step is one line, whatever the difference.
  resize(70);
  expect(scrollRef.scrollToPosition).toHaveBeenLastCalledWith(0, 120);
  resize(20);
  expect(scrollRef.scrollToPosition).toHaveBeenLastCalledWith(0, 80);
  // The content reports 20, yet the box is 40 high.
  expect(screen.getByLabelText("Message")).toHaveStyle({ height: 40 });
});

test("the icon of a field that can't be edited still works", () => {
  const onPressRightIcon = jest.fn();
  renderInApp(
    <Input
      accessibilityLabel="Date"
      isEditable={false}
      onPressRightIcon={onPressRightIcon}
      rightIcon={IconNames.INPUT_DATE_PICKER_ICON}
      rightIconAccessibilityLabel="Select Date"
    />,
  );
  // `isEditable` bars typing only; the press on the icon must still arrive.
  fireEvent.press(screen.getByRole("button", { name: "Select Date" }));
  expect(onPressRightIcon).toHaveBeenCalledTimes(1);
});

test("a form has the buttons that it has texts for", () => {
  renderInApp(<FormView primaryButtonText="Save" textLinkText="Cancel" />);
  expect(screen.getAllByRole("button")).toHaveLength(2);
  // Without texts the same form loses both buttons, so neither is drawn empty.
  screen.rerender(<FormView />);
  expect(screen.queryByRole("button")).toBeNull();
});

test("the keyboard's coming and going is told once each", () => {
  // The spy has to be in place before rendering, since the wrapper subscribes when it mounts.
  const listen = jest.spyOn(Keyboard, "addListener");
  const told: string[] = [];
  renderInApp(
    <KeyboardAvoidingWrapper
      applyPadding={false}
      onKeyboardHidden={() => told.push("hidden")}
      onKeyboardVisible={() => told.push("visible")}
    />,
  );
  // Plays the platform's part by calling the listeners that were registered under this name.
  const send = (name: string) =>
    listen.mock.calls.filter(([event]) => event === name).forEach(([, listener]) => void listener({} as never));
  // The first hide finds no keyboard and the second show is a repeat, so four events leave two
  // reports. The `Did` names are the ones that the wrapper listens to off iOS.
  for (const name of ["keyboardDidHide", "keyboardDidShow", "keyboardDidShow", "keyboardDidHide"]) send(name);
  expect(told).toEqual(["visible", "hidden"]);
});
