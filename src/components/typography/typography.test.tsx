/*
 * Tests links inside running text, for readers with and without a screen reader, and the
 * characters that icon names stand for.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { BodyCopyWithLinks, FootNote, Icon, IconNames, PeloraComponents } from "..";
import { glyphMap } from "../icon/glyphMap";

afterEach(() => {
  PeloraComponents.instance = undefined;
});

test("with a screen reader, each link in a text follows it as a link of its own", () => {
  PeloraComponents.initialize({});
  const open = jest.fn();
  // The link lies two texts deep, so the search for links has to go down through nested elements.
  render(
    <FootNote>
      {"Read the "}
      <Text>
        <Text onPress={open}>terms</Text>
      </Text>
    </FootNote>,
  );
  // Without a screen reader nothing is repeated, and the pressable text itself has no link role.
  expect(screen.queryByRole("link")).toBeNull();

  act(() => PeloraComponents.current.updateConfig({ accessibility: { isScreenReaderEnabled: true } }));
  fireEvent.press(screen.getByRole("link", { name: "terms" }));
  expect(open).toHaveBeenCalledTimes(1);
});

test("markers become the first link of their tag; others stay as written", () => {
  const onPressLink = jest.fn();
  // Both links carry the tag "help", to show that the first is taken.
  const links = [1, 2].map((linkData) => ({ linkData, tag: "help", text: `Help ${linkData}` }));
  render(<BodyCopyWithLinks links={links} onPressLink={onPressLink} text="tag:help, TAG:help or tag:other" />);
  expect(screen.getByText("Help 1, TAG:help or tag:other")).toBeOnTheScreen();
  // The link is piece 1, not 0, because the split leaves an empty piece before a marker that opens
  // the text.
  fireEvent.press(screen.getByTestId("Help 1_1"));
  expect(onPressLink.mock.calls).toEqual([[1]]);
});

test.each([
  [IconNames.ABOUT, "\ue900"],
  [IconNames.NOT_HEARING, "\uea60"],
  [IconNames.SEARCH, "\ueab8"],
  [IconNames.YOUTUBE_PLAY, "\ueb4b"],
])("the glyph %s has its place in the font", (name, character) => {
  render(<Icon accessibilityLabel="sign" name={name} />);
  expect(screen.getByRole("image")).toHaveTextContent(character);
});

test("all icon names but two have a glyph", () => {
  // The names come in the order of the enum, and a new name without a glyph makes this fail.
  expect(Object.values(IconNames).filter((name) => !glyphMap[name])).toEqual(["chat-send", "cheap"]);
});
