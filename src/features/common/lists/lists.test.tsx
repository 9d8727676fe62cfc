/*
 * Renders the list components and drives them as a member would, by role and visible name. The
 * chooser screens run through `openChooser`, which records navigation and the values handed back;
 * the sheet runs inside `Owner`, which keeps the selection in state. The remaining tests watch how
 * rows are rendered, how space is left at the bottom, and how the search bar switches.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { type ReactElement, useLayoutEffect, useState } from "react";
import { Keyboard, KeyboardAvoidingView, Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { ScreenParams } from "../../../navigation/actions";
import { BottomInset } from "../../../platform/overlay/BottomInset";
import { openScreen } from "../../../testing/openScreen";
import { renderInApp } from "../../../testing/renderInApp";
import { Modal } from "../../../ui";
import { FilterModal, ListExpandable, RowList, SearchSortFilterBar, SortModal } from ".";
import type { FilterAction, SortAction } from "./ChoiceScreen";
import { ListModal } from "./ListModal";
import { NavFilters } from "./NavFilters";
import { NavSorters } from "./NavSorters";

const press = (name: string | RegExp, role = "button") => fireEvent.press(screen.getByRole(role, { name }));

/**
 * Covers both kinds of group: a single choice with a default, and a multiple choice in which
 * "Paid" is summed up by its `headerLabel`.
 */
const filterGroup = FilterModal.create({
  filters: [
    { children: { filters: [{ label: "Month" }, { default: true, label: "Year" }], isSingle: true }, label: "Date" },
    { children: { filters: [{ headerLabel: "OK", label: "Paid" }, { label: "Denied" }] }, label: "Status" },
  ],
});

/**
 * The given `params` carry the tree and the selection; `onChange` is a mock, so a test can tell
 * when the screen hands values back.
 */
function openChooser(chooser: ReactElement, params: ScreenParams<FilterAction | SortAction>) {
  const onChange = jest.fn();
  const { moves } = openScreen(chooser, {}, { params: { onChange, ...params } });
  return { moves, onChange };
}

test("the filter screen hands the choice back on Apply only, and Reset selects the defaults", () => {
  // "gone" is not in the tree, and it is missing from what Apply returns.
  const { moves, onChange } = openChooser(<NavFilters />, { filterGroup, selectedValues: ["Year", "gone"] });
  expect(screen.getByRole("button", { name: "Apply" })).toBeDisabled();
  press(/Date/);
  // Month is pressed twice on purpose: a second press on a radio must leave it selected.
  press(/Month/, "radio");
  press(/Month/, "radio");
  press(/Make a Selection/);
  for (const name of ["Paid", "Denied"]) fireEvent(screen.getByRole("switch", { name }), "valueChange");
  expect(screen.getByText("OK, Denied")).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();

  press("Apply");
  expect(onChange).toHaveBeenLastCalledWith(["Month", "Paid", "Denied"]);
  expect(moves).toEqual(["back"]);

  // The move back is only recorded, so the screen is still there and Reset can be tried in the
  // same render.
  press("Reset");
  press("Apply");
  expect(onChange).toHaveBeenLastCalledWith(["Year"]);
});

// Name has replaced Date by the time Reset is pressed. A marked default brings Date back; without
// one, Name stays.
test.each([
  { afterReset: ["Date"], hasDefault: true },
  { afterReset: ["Name"], hasDefault: false },
])("the sort screen holds one sorter, and Reset gives $afterReset", ({ afterReset, hasDefault }) => {
  const sortGroup = SortModal.create({ sorters: [{ default: hasDefault, label: "Date" }, { label: "Name" }] });
  const { onChange } = openChooser(<NavSorters />, { selectedValues: ["Date"], sortGroup });
  press(/Name/, "radio");
  press("Apply");
  press("Reset");
  press("Apply");
  expect(onChange.mock.calls).toEqual([[["Name"]], [afterReset]]);
});

/**
 * Feeds each change back into the sheet, as a real screen would, and prints the selection for the
 * test to read.
 */
function Owner() {
  const [values, setValues] = useState(["Year", "Paid"]);
  return (
    <>
      <FilterModal filterGroup={filterGroup} onChange={setValues} selectedValues={values} />
      <Text testID="values">{values.join()}</Text>
    </>
  );
}

test("the filter sheet stays on its list while the choice changes; a footer clears its own group, or all", () => {
  renderInApp(<Owner />);
  const values = screen.getByTestId("values");
  press("Filters");
  press("Date, Year");
  // Year and Month share a single-choice group, so Year is removed and Month is appended after
  // Paid.
  press("Month, unselected");
  expect(values).toHaveTextContent("Paid,Month");
  expect(screen.getByRole("button", { name: "Month, selected" })).toBeTruthy();
  press("Reset Date");
  expect(values).toHaveTextContent("Paid");
  // This Done leads from the Date group back to the whole tree, whose footer resets everything;
  // the last one closes the sheet.
  press("Done");
  press("Reset All Filters");
  expect(values).toHaveTextContent("");
  press("Done");
  expect(screen.queryByText("All Filters")).toBeNull();
});

test.each([
  ["list", <ListModal initialItem={{}} isVisible key="list" onClose={() => {}} />],
  ["modal", <Modal isFixedBottom key="modal" />],
])("a %s along the bottom ends above the phone's own bar", (_kind, sheet) => {
  renderInApp(<SafeAreaInsetsContext value={{ bottom: 34, left: 0, right: 0, top: 0 }}>{sheet}</SafeAreaInsetsContext>);
  // The query throws unless exactly one `BottomInset` is found, so the space cannot be added twice
  // unnoticed.
  expect(screen.UNSAFE_getByType(BottomInset).children[0]).toHaveProperty("props.style.height", 34);
});

test("a long expandable list renders few rows, and opening one renders only that one", () => {
  const renderItem = jest.fn((item: number, isOpen: boolean) => <Text>{`${item} ${isOpen ? "open" : "closed"}`}</Text>);
  const data = Array.from({ length: 500 }, (_, index) => index);
  renderInApp(<ListExpandable data={data} iconAccessibilityLabel={(item) => `Row ${item}`} renderItem={renderItem} />);
  expect(renderItem.mock.calls.length).toBeLessThan(20);
  // Forgets the first render, so that only the calls caused by opening row 2 are compared. The
  // arguments are the item, whether it is open, and its index.
  renderItem.mockClear();
  press("Row 2 collapsed, Double tap to expand");
  expect(renderItem.mock.calls).toEqual([[2, true, 2]]);
});

function Noted({ log, text }: { log: string[]; text: string }) {
  // A layout effect runs on commit, so the log shows when a row reached the screen, not when it
  // was rendered. `void` hides the number from `push`, which React would otherwise take for a
  // cleanup function.
  useLayoutEffect(() => void log.push(text), [log, text]);
  return null;
}

test("new items reach the rows in view first, and the others right after", () => {
  const committed: string[] = [];
  const note = (text: string) => <Noted log={committed} text={text} />;
  const list = (items: string, footer: string) => (
    <RowList footer={note(footer)} items={[...items]} renderItem={note} />
  );
  const { rerender } = renderInApp(list("abcdefgh", "."));
  rerender(list("ABCDEFGH", "!"));
  // The first render commits all eight rows and the footer. After the change, six rows and the
  // footer are committed together, and G and H follow in a later commit.
  expect(committed.join("")).toBe("abcdefgh.ABCDEF!GH");
});

test("a list makes room for the keyboard, so that the search field above its rows stays in sight", async () => {
  // The spy has to be in place before the render, or it would miss the listener that is added on
  // mounting.
  const listen = jest.spyOn(Keyboard, "addListener");
  renderInApp(<RowList header={<Text>Search</Text>} items={["a"]} renderItem={(item) => <Text>{item}</Text>} />);
  const [frame] = screen
    .UNSAFE_getByType(KeyboardAvoidingView)
    .findAll(({ type }: { type: unknown }) => type === "View");
  fireEvent(frame, "layout", { nativeEvent: { layout: { height: 800, y: 0 } }, persist() {} });
  const show = listen.mock.calls.find(([event]) => event === "keyboardDidShow")?.[1];
  await act(async () => show?.({ endCoordinates: { screenY: 500 } } as never));
  // The frame ends at 800 and the keyboard starts at 500, so 300 is left free below.
  expect(frame).toHaveStyle({ paddingBottom: 300 });
});

test("the search field takes the place of Sort and Filter until the member cancels", () => {
  const [onUpdateSearchText, onPressCancelSearch, onPressSort] = [jest.fn(), jest.fn(), jest.fn()];
  renderInApp(
    <SearchSortFilterBar {...{ onPressCancelSearch, onPressSort, onUpdateSearchText }} onPressFilter={jest.fn()} />,
  );
  const field = screen.getByLabelText("Search");
  fireEvent(field, "focus");
  fireEvent.changeText(field, "a");
  expect(onUpdateSearchText).toHaveBeenCalledWith("a");
  // The links stay mounted and only change style, so this relies on the role query passing over
  // hidden elements.
  expect(screen.queryByRole("button", { name: "Sort" })).toBeNull();

  // No `searchText` is passed, so the field is still empty and the button is there only because of
  // the focus.
  press("Clear field");
  expect(onPressCancelSearch).toHaveBeenCalled();
  press("Sort");
  expect(onPressSort).toHaveBeenCalled();
});
