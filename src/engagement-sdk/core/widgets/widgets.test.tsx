/*
 * Presses two of the shared widgets as a member would and checks which calls come out.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openEngagementScreen } from "../../testing/openEngagementScreen";
import { ApiErrorInlineAlert } from "./ApiErrorInlineAlert";
import { ScrollToTop } from "./ScrollToTop";

// Each row gives the target a single method, so the list of calls shows both that its branch was
// taken and that it ran once with the expected position.
test.each([
  ["scrollToStart", { animated: true }],
  ["scrollTo", { y: 0 }],
  ["scrollToOffset", { animated: true, offset: 0 }],
])("the button to the top scrolls what offers %s", (name, position) => {
  const scroll = jest.fn();
  const onPress = jest.fn();
  openEngagementScreen(<ScrollToTop onPress={onPress} scrollViewRef={{ current: { [name]: scroll } }} />);
  fireEvent.press(screen.getByRole("button", { name: "Move To Top" }));
  expect(scroll.mock.calls).toEqual([[position]]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a failure is told by its status; its text and its link load again, and no button hides the link", () => {
  const load = jest.fn();
  const apiErrorProps = {
    apiErrorResponse: { status: 404 },
    errorContent: { err404: "None yet" },
    reloadButtonText: "Reload",
  };
  openEngagementScreen(<ApiErrorInlineAlert apiErrorProps={apiErrorProps} onPress={load} />);
  // The text is handled by the box around the alert, which exists only because there is a link
  // text. Two presses may give no more than two loads.
  fireEvent.press(screen.getByText("None yet"));
  fireEvent.press(screen.getByRole("link"));
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole("button")).toBeNull();
});
