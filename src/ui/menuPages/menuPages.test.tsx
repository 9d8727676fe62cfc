/*
 * Renders a menu with a single item inside the app harness, presses it and checks what reached two
 * mocks, one for navigation and one for tracking. The helper `open` builds both mocks anew per
 * call, so no calls leak from one test to the next. The logout test also passes in its own request
 * function, to hold the answer back and then let it fail.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { AppContextInterface, RequestExecutor } from "../../app/base/AppContextInterface";
import { MoreMenuColdActions, MoreMenuHotActions } from "../../navigation/actions";
import { renderInApp } from "../../testing/renderInApp";
import { IconNames } from "../theme/IconNames";
import { MenuPages, type MenuPagesItem } from ".";

const VISIT_WEBSITE = MoreMenuColdActions.VISIT_WEBSITE_PRESSED_SINGLE_STATE;

function open(item: Partial<MenuPagesItem>, execute: RequestExecutor["execute"] = jest.fn()) {
  const track = jest.fn();
  const services = { getAnalyticsService: () => ({ track }), getServiceExecutor: () => ({ execute }) };
  const { navigation } = renderInApp(
    <MenuPages adobeFeatureName="MoreMenuCold">
      {({ Menu }) => <Menu menuItems={[{ text: "Item", ...item } as MenuPagesItem]} />}
    </MenuPages>,
    services as unknown as Partial<AppContextInterface>,
  );
  return { navigate: navigation.navigate, track };
}

// The last column is what navigation has to receive: a filled record arrives unchanged, while `{}`
// has to arrive as undefined.
test.each([
  ["parameters", { stateUrl: "x" }, { stateUrl: "x" }],
  ["an empty record", {}, undefined],
])("an item raises its action with %s", (_name, param, navigationParams) => {
  const { navigate, track } = open({ action: VISIT_WEBSITE, param });
  fireEvent.press(screen.getByRole("button"));
  expect(navigate).toHaveBeenCalledWith({ navigationAction: VISIT_WEBSITE, navigationParams });
  expect(track).toHaveBeenCalledWith({ name: "MoreMenuCold" }, `menu item pressed: ${VISIT_WEBSITE}`);
});

test("an item without an action does nothing; one that leaves the app is a link", () => {
  const { navigate, track } = open({ iconRight: IconNames.EXTERNAL_LINK });
  fireEvent.press(screen.getByRole("link"));
  expect([navigate.mock.calls, track.mock.calls]).toEqual([[], []]);
});

test("logging out waits for the server and happens even when it fails", async () => {
  // Replaced once the request starts, so the test can look at the pending state first and choose
  // the moment of the failure.
  let fail = () => {};
  const execute = jest.fn((_endpoint, options) => {
    // The request has to answer false here for the code "500".
    expect(options?.errorConfig?.showModal?.("500")).toBe(false);
    return new Promise<never>((_, reject) => {
      fail = () => reject(new Error("offline"));
    });
  });
  const { navigate, track } = open({ action: MoreMenuHotActions.LOGOUT_PRESSED }, execute);
  fireEvent.press(screen.getByRole("button"));
  expect(navigate).not.toHaveBeenCalled();
  // The async `act` lets the handlers of the rejected promise run before the next expectation.
  await act(async () => fail());
  expect(navigate).toHaveBeenCalledWith({ navigationAction: "logoutHotPressed" });
  expect(track).not.toHaveBeenCalled();
});
