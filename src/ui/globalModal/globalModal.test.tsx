/*
 * Drives the app-wide dialog through its static `show` and `hide`, as callers do, and checks its
 * buttons, texts and backdrop. A `GlobalModal` must be rendered before `show`, because it
 * registers itself on mounting. The last test needs none of this, since `ChangesNotSavedModal` is
 * ruled by its props alone.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { renderInApp } from "../../testing/renderInApp";
import { Languages } from "../../types";
import { ChangesNotSavedModal, GlobalModal, type PresetOptions } from ".";

jest.mock("../../app/shared/setAccessibilityFocus");

/**
 * `act` lets the state update finish, so the queries that follow see the new dialog.
 */
const show = (options: Parameters<typeof GlobalModal.show>[0]) => act(() => GlobalModal.show(options));
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("a message has one button, which closes it", () => {
  renderInApp(<GlobalModal />);
  // Neither a primary title nor a function is given: "OK" comes from the labels, and the press
  // falls back to hiding the dialog.
  show({ bodyText: "It is in your cart.", secondaryButtonTitle: "", title: "Added" });
  expect(screen.getAllByRole("button")).toHaveLength(1);
  press("OK");
  expect(screen.queryByText("Added")).toBeNull();
});

test("a button with a function of its own leaves the dialog open", () => {
  const onPressPrimaryButton = jest.fn();
  renderInApp(<GlobalModal />);
  show({ onPressPrimaryButton, primaryButtonTitle: "Remove", secondaryButtonTitle: "Keep", title: "Remove?" });
  // The given function takes the place of the default one that hides, so the dialog is still there
  // for "Keep", which has kept its default.
  press("Remove");
  expect(onPressPrimaryButton).toHaveBeenCalledTimes(1);
  press("Keep");
  expect(screen.queryByText("Remove?")).toBeNull();
});

test("a question that follows another one is read like a new dialog", () => {
  // The focus is set with a delay, so the test moves the clock itself.
  jest.useFakeTimers();
  renderInApp(<GlobalModal />);
  for (const title of ["Use your fingerprint?", "It works for one account"]) {
    jest.mocked(setAccessibilityFocus).mockClear();
    // The first dialog is still open at the second `show`. That raises `replaced` from 0 to 1, and
    // the new key mounts a fresh dialog, which takes the focus again.
    show({ title });
    jest.advanceTimersByTime(100);
    expect(setAccessibilityFocus).toHaveBeenCalledTimes(1);
  }
  jest.useRealTimers();
});

test("the backdrop's function holds until the dialog is hidden", () => {
  renderInApp(<GlobalModal />);
  show({ onPressBackdrop: () => {}, title: "Update" });
  // No backdrop function is given this time, so the earlier one, which does nothing, still holds
  // and the press leaves the dialog open.
  show({ title: "Update again" });
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  screen.getByText("Update again");

  // Hiding restores the default backdrop function, so the next dialog closes at a press beside it.
  act(GlobalModal.hide);
  show({ title: "News" });
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  expect(screen.queryByText("News")).toBeNull();
});

test.each([
  [Languages.EN, false, "Changes not saved", "Cancel"],
  [Languages.EN, true, "Updates not saved", "No, Go Back"],
  [Languages.ES, false, "No se guardaron los cambios", "Cancelar"],
])("unsaved changes, %s, edit screen %s", (language, isEditScreen, title, stay) => {
  const onPressPrimaryButton = jest.fn();
  renderInApp(<GlobalModal />, {}, language);
  // The given title must lose to the preset's text.
  show({
    onPressPrimaryButton,
    preset: { config: { isEditScreen }, options: "CHANGES_NOT_SAVED" as PresetOptions },
    title: "ignored",
  });
  screen.getByText(title);
  press(language === Languages.EN ? "Continue" : "Continuar");
  expect(onPressPrimaryButton).toHaveBeenCalledTimes(1);
  // The dialog is still open after "Continue", whose function doesn't hide it; the other button
  // does.
  press(stay);
  expect(screen.queryByText(title)).toBeNull();
});

test("a screen's own question: texts by piece, and the backdrop means stay", () => {
  const onPressCancel = jest.fn();
  renderInApp(<ChangesNotSavedModal isVisible onPressCancel={onPressCancel} title="Leave?" />);
  screen.getByText("Leave?");
  screen.getByText("These changes have not been saved. Continue without saving?");
  // The modal gives the dialog no `onClose`, and the press on the backdrop arrives at the
  // secondary button's function.
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  expect(onPressCancel).toHaveBeenCalledTimes(1);
});
