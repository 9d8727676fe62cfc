/*
 * Tests the width of the text column as a function of window height and platform, and the layout
 * with the picture beside the texts.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../testing/renderInApp";
import { ImageNames } from "../../ui/theme/ImageNames";
import { getTextColumnPercent } from "./getTextColumnPercent";
import { OnBoardingPage } from "./OnBoardingPage";

// The first and the last two rows pin the limits of 60 and 40 percent; the middle ones show that
// the platform matters at equal height.
test.each([
  [400, "ios", 60],
  [667, "ios", 50.1],
  [667, "android", 56.2],
  [1200, "ios", 40],
  [0, "android", 60],
])("in a window %i high on %s the texts take %d percent", (height, os, percent) => {
  expect(getTextColumnPercent(height, os)).toBeCloseTo(percent, 1);
});

test("texts beside the picture start at the left and keep their link", () => {
  const onPress = jest.fn();
  const texts = { textLink: "Set up", title: "Refills" };
  renderInApp(
    <OnBoardingPage {...texts} imageName={ImageNames.APP_LOGO_DARK} isImageBeside onPressTextLink={onPress} />,
  );
  expect(screen.getByText("Refills")).toHaveStyle({ textAlign: "left" });
  fireEvent.press(screen.getByText("Set up"));
  expect(onPress).toHaveBeenCalledTimes(1);
});
