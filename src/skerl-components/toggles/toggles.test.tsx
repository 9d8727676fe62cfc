/*
 * Presses the toggles and the user strip by role and name, and compares what they report. A single
 * mock takes the place of all callbacks, so its list of calls also proves their order.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Selector, SpecialToggleGroup, ToggleOption, ToggleOptionGroup, UserToggle } from "..";

const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));
const report = jest.fn();
// The tests compare the whole list of calls, so those of an earlier test must be gone.
afterEach(() => report.mockClear());

test("a radio selector ignores its chosen segment, a group of tiles doesn't", () => {
  const items = [
    { label: "Day", value: "d" },
    { label: "Night", value: "n" },
  ];
  render(<Selector items={items} onIndexChange={report} onValueChange={report} selectedIndex={0} type="radio" />);
  press("radio", "Day");
  press("radio", "Night");
  // `screen` now refers to this second tree, so the checked radio found below is a tile, not the
  // segment "Day".
  render(<SpecialToggleGroup items={items} onValueChange={report} value="d" />);
  fireEvent.press(screen.getByRole("radio", { checked: true }));
  // "Day" adds nothing, "Night" reports its index and then its new state, and the chosen tile
  // still reports itself.
  expect(report.mock.calls).toEqual([[1], [true, 1], ["d", 0]]);
});

test("the segments of another selector report their opposite, to the item first", () => {
  render(<Selector items={[{ label: "Day", onValueChange: report, selected: true }]} onValueChange={report} />);
  press("checkbox", "Day");
  expect(report.mock.calls).toEqual([[false], [false, 0]]);
});

test("a toggle option shows a press at once, and reports only what differs from its owner's value", () => {
  const option = (value: boolean) => <ToggleOption index={4} label="Calls" onValueChange={report} value={value} />;
  render(option(false));
  press("switch", "Calls");
  // The owner repeats its old value, which must not undo the press.
  screen.rerender(option(false));
  expect(screen.getByRole("switch")).toBeChecked();
  // This goes back to false, the owner's value, hence no second report. The true that arrives next
  // wins over it.
  press("switch", "Calls");
  screen.rerender(option(true));
  expect(screen.getByRole("switch")).toBeChecked();
  expect(report.mock.calls).toEqual([[true, 4]]);
});

test("a group of toggle options without items has no header either", () => {
  render(<ToggleOptionGroup headerText="Calls" items={[]} onValueChange={report} />);
  expect(screen.toJSON()).toBeNull();
});

describe("a user toggle", () => {
  // The first `userId` is 0, which is falsy, so "ana" has no last name and the single initial "A".
  const users = ["ana", "ben", "cleo", "dev"].map((firstName, userId) => ({
    firstName,
    lastName: userId ? "Ruiz" : null,
    userId,
  }));
  const show = (count: number, numUsersDisplayed?: number) =>
    render(
      <UserToggle
        numUsersDisplayed={numUsersDisplayed}
        onMoreIconPress={report}
        onUserChange={report}
        selectedUserId={0}
        userList={users.slice(0, count)}
      />,
    );

  // The columns are the number of users, the limit, the initials expected and whether "More"
  // shows. A limit of 0 leaves no avatars, yet two users exceed it, so the button appears.
  test.each([
    [1, undefined, "", false],
    [3, undefined, "A,BR,CR", false],
    [4, undefined, "A,BR,CR", true],
    [2, 0, "", true],
  ])("of %d users that may show %s has the avatars %j", (count, limit, initials, hasMore) => {
    show(count, limit);
    expect(
      screen
        .queryAllByText(/^[A-Z]+$/)
        .map(({ children }) => children)
        .join(),
    ).toBe(initials);
    expect(Boolean(screen.queryByLabelText("More"))).toBe(hasMore);
  });

  test("lists everybody in a drawer that stays open after a choice", () => {
    show(4);
    press("button", "More");
    press("button", "dev Ruiz");
    // The empty entry is `onMoreIconPress`, called without arguments.
    expect(report.mock.calls).toEqual([[], [users[3]]]);
    expect(screen.getAllByTestId("userFullName")).toHaveLength(4);
  });
});
