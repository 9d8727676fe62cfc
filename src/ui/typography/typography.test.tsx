/*
 * Renders the typography components inside the app wrapper and checks what a screen reader or a
 * press would meet. Presses and labels go through the shared `screen`, while screen reader state
 * is switched through the app context's store.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Pressable, Text } from "react-native";
import { accessibility } from "../../platform/accessibility";
import { renderInApp } from "../../testing/renderInApp";
import { TextLink } from "../links/TextLink";
import { BodyCopy, H4, P, PageHeader, PageTitle } from ".";

/**
 * Never calls `customAccessibilityPress` itself, so a call to it in the test must come from the
 * surrounding `BodyCopy`.
 */
const Phone = (props: { children: string; customAccessibilityPress: (props: object) => void }) => (
  <Text>{props.children}</Text>
);

test("with a screen reader, the links of a text follow it as buttons", () => {
  const onPress = jest.fn();
  const call = jest.fn();
  const { appContext } = renderInApp(
    <BodyCopy accessibilityLabel="Help">
      Call <Phone customAccessibilityPress={call}>555-0100</Phone> or <TextLink onPress={onPress}>write</TextLink>.
    </BodyCopy>,
  );
  expect(screen.queryByLabelText("Help")).toBeNull();

  act(() => void appContext.store.update(() => ({ isScreenReaderEnabled: true })));
  screen.getByLabelText("Help");
  fireEvent.press(screen.getByLabelText("555-0100"));
  // The handler receives the element's own props, which is why `children` carries the number.
  expect(call).toHaveBeenCalledWith(expect.objectContaining({ children: "555-0100" }));
  // Two elements now share this label: the link inside the text and the button after it, so the
  // second is pressed.
  const [, hidden] = screen.getAllByLabelText("write");
  fireEvent.press(hidden);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a paragraph keeps presses from the row around it unless told otherwise", () => {
  const onPressRow = jest.fn();
  renderInApp(
    <Pressable onPress={onPressRow}>
      <P>kept</P>
      <P onPress={null}>let through</P>
    </Pressable>,
  );
  // `fireEvent.press` climbs to the nearest press handler, so the row stays silent only if `P` has
  // one of its own; `null` removes it.
  fireEvent.press(screen.getByText("kept"));
  expect(onPressRow).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("let through"));
  expect(onPressRow).toHaveBeenCalledTimes(1);
});

test("headings are headings, and a page without a title has none", () => {
  renderInApp(
    <>
      <H4>Orders</H4>
      <H4 accessibilityRole="text">Not one</H4>
      <PageTitle text="" />
    </>,
  );
  // Of three candidates one counts: the explicit role replaces the default, and an empty title
  // yields no header.
  expect(screen.getAllByRole("header")).toHaveLength(1);
});

test("a page's header takes the screen reader to its title once, when there is one", () => {
  const focus = jest.spyOn(accessibility, "focus").mockImplementation(() => {});
  renderInApp(<PageHeader title="Claims">{() => null}</PageHeader>);
  expect(focus).not.toHaveBeenCalled();
  // Dropping the function child takes the focus count from 0 to 1; the changed title below leaves
  // it at 1.
  screen.rerender(<PageHeader title="Claims" />);
  screen.rerender(<PageHeader title="My claims" />);
  expect(focus).toHaveBeenCalledTimes(1);
  screen.getByRole("header", { name: "My claims" });
  focus.mockRestore();
});
