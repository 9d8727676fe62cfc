/*
 * Renders the links inside the app and checks what a press opens, what the owner is told and which
 * names screen readers get. Linking.openURL is replaced by one spy shared by the tests, so no
 * address is really opened and its recorded calls show the result. The last two tests call the
 * text helpers directly, without rendering.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { IconNames } from "../theme/IconNames";
import { BodyCopy } from "../typography/BodyCopy";
import { AddTextLink } from "./AddTextLink";
import { dateSuffix } from "./dateSuffix";
import { EmailLink } from "./EmailLink";
import { IconTextLink } from "./IconTextLink";
import { PhoneLink } from "./PhoneLink";
import { doesPhoneNumberContainTTY, stripTTY } from "./phoneFunctions";
import { TextLink } from "./TextLink";

const open = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
// The spy is shared, so calls left from one test would break the exact call lists that the next
// one compares. Clearing drops the calls but keeps the resolved value.
beforeEach(() => open.mockClear());

test("a link opens its address, then tells its owner", () => {
  const onPress = jest.fn();
  renderInApp(
    <TextLink href="https://plan.example" onPress={onPress}>
      Plan
    </TextLink>,
  );
  fireEvent.press(screen.getByRole("button", { name: "Plan" }));
  expect(open).toHaveBeenCalledWith("https://plan.example");
  // No arguments are expected, as the press event is not handed on.
  expect(onPress).toHaveBeenCalledWith();
});

test("a disabled link says so and does nothing", () => {
  const onPress = jest.fn();
  renderInApp(
    <TextLink href="https://plan.example" isDisabled onPress={onPress}>
      Plan
    </TextLink>,
  );
  fireEvent.press(screen.getByRole("button", { name: "Plan", disabled: true }));
  // Both call lists are joined, so a call to either the opener or the owner would fail the test.
  expect([...open.mock.calls, ...onPress.mock.calls]).toEqual([]);
});

// The dialled number loses its TTY note, brackets and spaces but keeps its hyphens, while the
// spoken name keeps the digits of the note. "TTY 711" has no digits left once the note is removed,
// so the whole text is used and 711 is dialled. In the last row phoneNumber takes precedence over
// the text.
test.each([
  ["1-800-555-0100", undefined, "tel:1-800-555-0100", "1 8 0 0 5 5 5 0 1 0 0"],
  ["(800) 555-0100 (TTY 711)", undefined, "tel:800555-0100", "8 0 0 5 5 5 0 1 0 0 7 1 1"],
  ["(800) 555-0100 TTY: 711", undefined, "tel:800555-0100", "8 0 0 5 5 5 0 1 0 0 7 1 1"],
  ["TTY 711", undefined, "tel:711", "7 1 1"],
  ["Call us", "800-555-0100", "tel:800-555-0100", "8 0 0 5 5 5 0 1 0 0"],
])("the phone link %j with the number %j", (text, phoneNumber, address, spoken) => {
  renderInApp(<PhoneLink phoneNumber={phoneNumber}>{text}</PhoneLink>);
  fireEvent.press(screen.getByRole("button", { name: spoken }));
  expect(open.mock.calls).toEqual([[address]]);
});

test("a phone without a phone app shows nothing", async () => {
  open.mockRejectedValueOnce(new Error("no app"));
  const log = jest.spyOn(console, "info").mockImplementation();
  renderInApp(<PhoneLink>711</PhoneLink>);
  fireEvent.press(screen.getByText("711"));
  // The rejection reaches its handler in later microtasks, so two turns pass before the log is
  // checked.
  await Promise.resolve();
  await Promise.resolve();
  expect(log).toHaveBeenCalled();
  log.mockRestore();
});

// EmailLink spreads its props after its own onPress, so an owner's handler replaces the letter.
// That is why two presses lead to just one mailto address.
test("an e-mail link writes a letter, unless its owner has other plans", () => {
  const onPress = jest.fn();
  renderInApp(
    <>
      <EmailLink emailAddress="help@plan.example">Write</EmailLink>
      <EmailLink emailAddress="help@plan.example" onPress={onPress}>
        Copy
      </EmailLink>
    </>,
  );
  fireEvent.press(screen.getByText("Write"));
  fireEvent.press(screen.getByText("Copy"));
  expect(open.mock.calls).toEqual([["mailto:help@plan.example"]]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("screen readers reach the links inside a text", () => {
  const { appContext } = renderInApp(
    <BodyCopy>
      Call <PhoneLink>711</PhoneLink>, write to <EmailLink emailAddress="help@plan.example">us</EmailLink> or read
      <TextLink href="https://plan.example">more</TextLink>.
    </BodyCopy>,
  );
  // The void drops whatever update returns, so act gets no promise and stays synchronous.
  act(() => void appContext.store.update(() => ({ isScreenReaderEnabled: true })));
  // The phone link itself is spoken as "7 1 1", so the name "711" has to come from another button.
  // Where several buttons share a name, the last one is pressed; if there is none, getAllByRole
  // throws.
  for (const name of ["711", "us", "more"]) fireEvent.press(screen.getAllByRole("button", { name }).slice(-1)[0]);
  expect(open.mock.calls).toEqual([["tel:711"], ["mailto:help@plan.example"], ["https://plan.example"]]);
});

test("links with icons are one button each", () => {
  const onPress = jest.fn();
  renderInApp(
    <>
      <AddTextLink field="Add a number" onPressAdd={onPress} />
      <IconTextLink iconName={IconNames.SORT} isDisabled onPress={onPress}>
        Sort
      </IconTextLink>
    </>,
  );
  // The add icon is hidden from screen readers, so it does not count as a third button.
  expect(screen.getAllByRole("button")).toHaveLength(2);
  fireEvent.press(screen.getByRole("button", { name: "Add a number" }));
  fireEvent.press(screen.getByRole("button", { name: "Sort", disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// A bracket at the very start belongs to the area code, so the search for the note begins after
// it. The third check needs both brackets and TTY in capitals, which only the last text has.
test("phone texts and their TTY notes", () => {
  expect(stripTTY("(800) 555-0100 (TTY 711)")).toEqual(["(800) 555-0100", "(TTY 711)"]);
  expect(stripTTY("800-555-0100  (TTY: 711)")).toEqual(["800-555-0100", "(TTY: 711)"]);
  expect(stripTTY("800-555-0100")).toEqual(["", "800-555-0100"]);
  const texts = ["(800) 555-0100 tty 711", "800-555-0100 TTY 711", "800-555-0100 (TTY 711)"];
  expect(texts.map(doesPhoneNumberContainTTY)).toEqual([false, false, true]);
});

// The days 11, 12 and 13 end in 1, 2 and 3 but still take "th", unlike 21, 22 and 23.
test("endings of the days of a month", () => {
  const days = [1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 30, 31];
  expect(days.map(dateSuffix).join(" ")).toBe("st nd rd th th th th th st nd rd th st");
});
