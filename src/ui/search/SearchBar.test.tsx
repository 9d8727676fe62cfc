/*
 * Drives the search bar through typing, clearing, submitting, suggestions and cancelling, and
 * checks what its owner gets to hear. Typed text is reported after a pause of 600 ms, so the clock
 * is faked and `pause` moves it on. Several tests rerender the bar with a new `textInputValue` to
 * play an owner that answers.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../testing/renderInApp";
import { SearchBar } from "./SearchBar";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One mock for the whole file, which is why it is cleared before each test.
 */
const onChangeText = jest.fn();
/**
 * A function, so that the field is looked up afresh and its current value is read after a
 * rerender.
 */
const field = () => screen.getByPlaceholderText("Search");
const type = (text: string) => fireEvent.changeText(field(), text);
const pause = () => act(() => jest.advanceTimersByTime(600));
const bar = (props = {}) => <SearchBar onChangeText={onChangeText} textPlaceholder="Search" {...props} />;

beforeEach(() => onChangeText.mockClear());

test("a burst of typing is reported once, after a pause", () => {
  renderInApp(bar());
  for (const text of ["a", "as", "asp"]) type(text);
  // One millisecond short of the pause, so nothing may be reported yet. The further 600 then pass
  // the limit, and of the three texts just the last one arrives.
  act(() => jest.advanceTimersByTime(599));
  expect(onChangeText).not.toHaveBeenCalled();
  pause();
  expect(onChangeText.mock.calls).toEqual([["asp"]]);
});

test("clearing reports at once and drops what was waiting", () => {
  const onPressRightIcon = jest.fn();
  renderInApp(bar({ onPressRightIcon }));
  type("asp");
  fireEvent.press(screen.getByRole("button", { name: "Clear field" }));
  // Had clearing left the waiting "asp" in place, it would be reported now, after the empty text.
  pause();
  expect(onChangeText.mock.calls).toEqual([[""]]);
  expect(onPressRightIcon).toHaveBeenCalledTimes(1);
  expect(screen.getByRole("button", { name: "search" })).toBeOnTheScreen();
});

test("the owner sets the text, but its late echo doesn't undo newer letters", () => {
  renderInApp(bar({ textInputValue: "" }));
  type("as");
  pause();
  type("asp");
  // "as" was already reported, so this is the owner's echo and must not overwrite the newer "asp".
  // "aspirin" was never reported, so it counts as the owner's own wish and replaces the text.
  screen.rerender(bar({ textInputValue: "as" }));
  expect(field().props.value).toBe("asp");
  screen.rerender(bar({ textInputValue: "aspirin" }));
  expect(field().props.value).toBe("aspirin");
  // Taking the value away empties the field.
  screen.rerender(bar());
  expect(field().props.value).toBe("");
});

test("the search key works once the owner knows the text", () => {
  const onSubmitEditing = jest.fn();
  renderInApp(bar({ onSubmitEditing }));
  type("a");
  fireEvent(field(), "submitEditing");
  // The letter is in the field, but the owner hasn't passed it back as `textInputValue`, so the
  // key stays without effect.
  expect(onSubmitEditing).not.toHaveBeenCalled();
  screen.rerender(bar({ onSubmitEditing, textInputValue: "a" }));
  fireEvent(field(), "submitEditing");
  expect(onSubmitEditing).toHaveBeenCalledTimes(1);
});

test("suggestions show from the first focus until one is taken", () => {
  const onPressPredictedSearchResult = jest.fn();
  const item = { data: 1, display: "Atlanta" };
  renderInApp(bar({ onPressPredictedSearchResult, predictedSearchResults: [item] }));
  expect(screen.queryByText("Atlanta")).toBeNull();
  fireEvent(field(), "focus");
  // The suggestions have to outlast the blur, or the one to be pressed next would be gone.
  fireEvent(field(), "blur");
  fireEvent.press(screen.getByRole("button", { name: "Atlanta" }));
  expect(onPressPredictedSearchResult).toHaveBeenCalledWith(item);
  expect(screen.queryByText("Atlanta")).toBeNull();
});

// The last column counts the cancellations caused by the blur alone; pressing the link adds one in
// both cases.
test.each([
  ["cancels", {}, 1],
  [
    "stays while its owner shows suggestions",
    { predictedSearchResults: [{ display: "Atlanta" }], showPredictedSearchResults: true },
    0,
  ],
])("leaving a field with a cancel link %s", (_name, props, calls) => {
  const onPressCancel = jest.fn();
  renderInApp(bar({ hasCancelButton: true, onPressCancel, ...props }));
  fireEvent(field(), "blur");
  expect(onPressCancel).toHaveBeenCalledTimes(calls);
  fireEvent.press(screen.getByRole("button", { name: "Cancel" }));
  expect(onPressCancel).toHaveBeenCalledTimes(calls + 1);
});
