/*
 * Renders the card components through renderInApp and checks them the way a member meets them, by
 * role, name and text. Where only a style tells the outcome, the rendered tree is turned into JSON
 * and searched.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { IconNames } from "../theme/IconNames";
import { CallUsSection } from "./CallUsSection";
import { Card } from "./Card";
import { FlatCardContainer } from "./FlatCardContainer";

test("a card is one button when it can be pressed, and its footer another", () => {
  const onActionPress = jest.fn();
  const onCardPress = jest.fn();
  renderInApp(
    <Card
      footerText="Change"
      onActionPress={onActionPress}
      onCardPress={onCardPress}
      onCardPressLabel="View payment method"
      title="Visa"
    />,
  );
  fireEvent.press(screen.getByRole("button", { name: "View payment method" }));
  // The pair counts card presses, then footer presses. It goes from [1, 0] to [1, 1], so a press
  // that reached both handlers would fail.
  expect([onCardPress.mock.calls.length, onActionPress.mock.calls.length]).toEqual([1, 0]);
  // The footer button's name joins the footer text with the title, "Change" and "Visa".
  fireEvent.press(screen.getByRole("button", { name: "Change Visa" }));
  expect([onCardPress.mock.calls.length, onActionPress.mock.calls.length]).toEqual([1, 1]);

  screen.rerender(<Card title="Visa" />);
  expect(screen.queryByRole("button")).toBeNull();
});

test("a card's texts are cut when asked for", () => {
  renderInApp(<Card content={["Line"]} ellipsizeCount={2} ellipsizeMode="tail" subTitle="Sub" title="Title" />);
  const cuts = ["Title", "Sub", "Line"].map((text) => {
    const { ellipsizeMode, numberOfLines } = screen.getByText(text).props;
    return [ellipsizeMode, numberOfLines];
  });
  // The rows stand for title, subtitle and content line. The subtitle gets the line limit but no
  // ellipsize mode.
  expect(cuts).toEqual([
    ["tail", 2],
    [undefined, 2],
    ["tail", 2],
  ]);
  screen.rerender(<Card content={["Line"]} title="Title" />);
  expect(screen.getByText("Line").props.numberOfLines).toBeUndefined();
});

test("a warning colours the frame and stands under it", () => {
  renderInApp(<Card alertMessage="Expires soon" alertType="warning" title="Visa" />);
  expect(screen.getByRole("alert")).toHaveTextContent("Expires soon");
  // Searching the whole tree keeps the test independent of which element carries the border.
  expect(JSON.stringify(screen.toJSON())).toContain('"borderColor":"#A35C00"');
});

test("flat cards have no frame of their own", () => {
  const cards = ["Home", "Work"].map((title) => ({ icon: IconNames.MAP_MARKER_ICON, title }));
  renderInApp(<FlatCardContainer cards={cards} />);
  // The pattern counts elevations that start with a digit from 1 to 9. Both cards set theirs to 0,
  // so the single match is the container's.
  expect(JSON.stringify(screen.toJSON()).match(/"elevation":[1-9]/g)).toHaveLength(1);
});

test("the call-us section dials the member's own number", async () => {
  // Opening the dialler fails here, so that the path after a failed call is the one tested.
  const open = jest.spyOn(Linking, "openURL").mockRejectedValueOnce(new Error("no phone"));
  const { appContext } = renderInApp(<CallUsSection />);
  const { content: number } = appContext.labels.memberServicesNumber as { content: string };
  fireEvent.press(screen.getByRole("button", { name: "HAVE QUESTIONS? CALL US" }));
  expect(open).toHaveBeenCalledWith(`tel:${number}`);
  expect(screen.getByText(/\(TTY 711\)/)).toBeOnTheScreen();
  // Awaiting the text also lets the rejected promise settle before the warnings are counted.
  await screen.findByText(/\(\d{3}\) \d{3}-\d{4}/);
  expect(appContext.logger.warn).toHaveBeenCalledTimes(1);
});
