/*
 * Tests the widgets from outside, as a user or a screen reader meets them: by role, label and
 * state, with presses in and callbacks out. Where a widget leaves its state to the caller, the
 * test renders it again with new props to play the host's part. No test initializes
 * `PeloraComponents`, so the widgets show their default look.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  ActivityBadge,
  ActivityCard,
  Button,
  ButtonType,
  Card,
  CardType,
  IconNames,
  IllustrationCard,
  IllustrationCardType,
  InformationCard,
  Link,
  MediaCard,
  MediaCardType,
  NavigationLink,
  PeloraComponents,
  Popup,
  SkerlTabView,
} from ".";

const press = (name: string, role = "button") => fireEvent.press(screen.getByRole(role, { name }));
/**
 * The cast gets a number that is no known kind past the type checker.
 */
const unknownKind = 10 as never;

afterEach(() => jest.restoreAllMocks());

// `toThrow` looks for each text inside the error's message, so the spelling here must match the
// widgets' own. The last two rows use real members of the enum, the last one together with a
// `buttonText`.
test.each([
  ["no button available for type: 10", () => <Button type={unknownKind} />],
  ["cannot create link of type 10", () => <Link type={unknownKind} />],
  ["could not find activity badge for type 10", () => <ActivityBadge type={unknownKind} />],
  ["no card available for type : 10", () => <Card cardType={unknownKind} title="" />],
  ["cannot create media card for type 10", () => <MediaCard type={unknownKind} />],
  ["cannot create information card for type 10", () => <InformationCard title="" type={unknownKind} />],
  ["Unkown Illustation Card Type", () => <IllustrationCard type={IllustrationCardType.LARGE_HORIZONTAL_LEFT} />],
  ["wrong illustration card", () => <IllustrationCard buttonText="Go" type={IllustrationCardType.SMALL_VERTICAL} />],
])("a wrong kind fails with %s", (message, Widget) => {
  // React logs errors thrown while rendering; this keeps the expected ones out of the test output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  expect(() => render(<Widget />)).toThrow(message);
});

test("an inactive button still takes a press and a long press, and passes no event on", () => {
  const onPress = jest.fn();
  render(<Button buttonText="Next" onPress={onPress} type={ButtonType.LARGE_PRIMARY_INACTIVE} />);
  fireEvent.press(screen.getByRole("button"), {});
  fireEvent(screen.getByRole("button"), "longPress", {});
  // Two calls, one for the press and one for the long press, each with an empty argument list
  // although the events carried an object.
  expect(onPress.mock.calls).toEqual([[], []]);
});

test("a link without a description has no second text: on Android an empty one is a line high", () => {
  render(<NavigationLink title="Surgery" />);
  // Counts the text elements themselves, so an empty one would be noticed too.
  expect(screen.UNSAFE_getAllByType(Text)).toHaveLength(1);
});

test("a small card tells its title and state, and takes presses only in edit mode", () => {
  const onPress = jest.fn();
  const card = { cardType: CardType.SMALL, onPress, selected: true, title: "Sleep" };
  render(<Card {...card} />);
  // The query also checks the state and the value that are told. This press must have no effect,
  // since the card isn't in edit mode yet; the single call counted below comes from the second
  // press.
  fireEvent.press(screen.getByRole("button", { name: "Small Card", selected: true, value: { text: "Sleep" } }));
  screen.rerender(<Card {...card} editMode />);
  press("Small Card");
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("an activity card speaks its figure in the member's language, and its disabled button does nothing", () => {
  const onPress = jest.fn();
  const texts = { buttonText: "Redeem", currentValue: "$50", goalValue: "$400", linkText: "More", metric: "USD" };
  render(<ActivityCard {...texts} activityButtonDisabled linkIcon={IconNames.KEY} onPress={onPress} />);
  press("Redeem");
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByLabelText("$50 out of $400 USD")).toBeOnTheScreen();

  // The card is already mounted, so this also shows that a change of language reaches it without
  // new props.
  act(() => PeloraComponents.setLanguage("es-US"));
  expect(screen.getByLabelText("$50 de $400 USD")).toBeOnTheScreen();
  // The clean-up restores only mocks, so the language is set back here for the tests that follow.
  act(() => PeloraComponents.setLanguage("EN"));
});

test("a media card gives up a picture that fails, but tries the next", () => {
  const card = (uri: string) => <MediaCard image={{ uri }} type={MediaCardType.SMALL} />;
  render(card("bad.png"));
  fireEvent(screen.getByTestId("mediaImage"), "error");
  // `card` makes a new image object each time, so the failure must be remembered by the picture's
  // address and not by the object.
  screen.rerender(card("bad.png"));
  expect(screen.queryByTestId("mediaImage")).toBeNull();

  screen.rerender(card("good.png"));
  fireEvent(screen.getByTestId("mediaImage"), "load");
  // Hidden elements are included, so finding nothing means that the placeholder is gone and not
  // merely hidden.
  expect(screen.queryByTestId("missingImage", { includeHiddenElements: true })).toBeNull();

  // A failure is remembered only until another picture comes: after "good.png", the bad one gets a
  // new try.
  screen.rerender(card("bad.png"));
  expect(screen.getByTestId("mediaImage")).toBeOnTheScreen();
});

test("the bookmark of a media card asks for the opposite state and doesn't open the card", () => {
  const [onIconPress, onPress] = [jest.fn(), jest.fn()];
  render(
    <MediaCard onIconPress={onIconPress} onPress={onPress} selected title="Sleep" type={MediaCardType.HORIZONTAL} />,
  );
  press("save");
  // The card is selected, so the bookmark asks for `false`.
  expect([onIconPress.mock.calls, onPress.mock.calls]).toEqual([[[false]], []]);
  fireEvent.press(screen.getByText("Sleep"));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("an accordion keeps one section open, and counts every child as a position", () => {
  const onToggle = jest.fn();
  // The `null` takes position 0, which makes Mon 1 and Tue 2; `defaultIndex={1}` therefore opens
  // Mon.
  render(
    <Accordion defaultIndex={1} onToggle={onToggle}>
      {null}
      {["Mon", "Tue"].map((day) => (
        <AccordionSection key={day}>
          <AccordionHeader accessibilityLabel={day} />
          <AccordionBody>
            <Text>{`Plan for ${day}`}</Text>
          </AccordionBody>
        </AccordionSection>
      ))}
    </Accordion>,
  );
  expect(screen.getByText(/Plan/)).toHaveTextContent("Plan for Mon");
  press("Tue");
  expect(screen.getByText(/Plan/)).toHaveTextContent("Plan for Tue");
  // Finds the header of the open section by its state. Pressing it closes the section and leaves
  // none open.
  fireEvent.press(screen.getByRole("button", { expanded: true }));
  expect(screen.queryByText(/Plan/)).toBeNull();
  // Opening Tue reports its position, 2, and closing it reports -1.
  expect(onToggle.mock.calls).toEqual([[2], [-1]]);
});

test("a lazy tab view builds a page when it is first shown, keeps it, and hides it from screen readers", () => {
  const onIndexChange = jest.fn();
  const routes = ["News", "Saved"].map((title) => ({ key: title, title }));
  const tabs = (index: number) => (
    <SkerlTabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={onIndexChange}
      renderScene={({ key }) => <Text>{`${key} page`}</Text>}
    />
  );
  // Counts the pages that exist, shown or not.
  const built = () => screen.getAllByText(/page/, { includeHiddenElements: true });
  render(tabs(0));
  expect(built()).toHaveLength(1);
  press("Saved", "tab");
  // A press only reports the wish; the page changes when the caller passes the new index, as the
  // next render does.
  expect(onIndexChange.mock.calls).toEqual([[1]]);

  screen.rerender(tabs(1));
  expect(built()).toHaveLength(2);
  // The News page still exists, but this query passes over hidden elements and so finds just one.
  expect(screen.getByText(/page/)).toHaveTextContent("Saved page");
});

test("a popup shows only when asked, and reports its buttons and its backdrop", () => {
  const [confirm, onBackdropPress] = [jest.fn(), jest.fn()];
  const popup = { buttons: [{ onPress: confirm, text: "Yes" }], onBackdropPress, title: "Remove?" };
  render(<Popup {...popup} />);
  // Without `isVisible` the popup shows nothing.
  expect(screen.queryByText("Remove?")).toBeNull();
  screen.rerender(<Popup {...popup} isVisible />);
  press("Yes");
  // The backdrop is hidden from screen readers, so the query has to ask for hidden elements.
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  expect([confirm.mock.calls.length, onBackdropPress.mock.calls.length]).toEqual([1, 1]);
});
