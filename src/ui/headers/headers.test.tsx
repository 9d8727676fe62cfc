/*
 * Checks the headers through what a user can find and press: where the back arrow leads, when the
 * cart appears and how the profile is reached. `scene` supplies a stack with mocked movements, and
 * `renderInApp` supplies the app context, whose store and navigation the tests change or inspect.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { renderInApp } from "../../testing/renderInApp";
import { initialCart, type PrescriptionInfo } from "../../types";
import { BrandedHeader } from "../brandedHeader";
import { MedicaidHeader, MedicaidTransparentHeader } from ".";
import type { HeaderProps } from "./HeaderProps";

/**
 * Reports every feature as not rendered, the pharmacy among them.
 */
const withoutPharmacy = { features: { isRendered: () => false } } as unknown as Partial<AppContextInterface>;

/**
 * The stack has two routes whatever `index` says, since the headers compare only the index with 0.
 * `params` belong to the last route, which is where `MedicaidHeader` looks for `onPressBack`.
 */
function scene(index: number, params?: object) {
  const navigation = {
    goBack: jest.fn(),
    pop: jest.fn(),
    state: {
      index,
      routes: [
        { key: "a", name: "A" },
        { key: "b", name: "B", params },
      ],
    },
  };
  // `satisfies` checks the shape but keeps the mock types, so that the tests can read `.mock`
  // without a cast.
  return { navigation, scene: { descriptor: { options: { title: "Orders" } } } } satisfies HeaderProps;
}

const goBack = () => fireEvent.press(screen.getByRole("button", { name: /previous screen/ }));

describe("the back arrow", () => {
  // Takes away one way back at a time, so that each step shows the next one in line taking over.
  test("follows the screen, then the stack, then the position", () => {
    const onPressBack = jest.fn();
    const onPressBackButton = jest.fn();
    const own = scene(1, { onPressBack });
    const { rerender } = renderInApp(<MedicaidHeader headerProps={own} onPressBackButton={onPressBackButton} />);
    screen.getByRole("header", { name: "Orders" });
    goBack();
    expect([onPressBack.mock.calls.length, onPressBackButton.mock.calls.length]).toEqual([1, 0]);

    // No parameter on the route now, so the prop gets its first call.
    rerender(<MedicaidHeader headerProps={scene(1)} onPressBackButton={onPressBackButton} />);
    goBack();
    expect(onPressBackButton).toHaveBeenCalledTimes(1);

    const deep = scene(1);
    rerender(<MedicaidHeader headerProps={deep} />);
    goBack();
    expect(deep.navigation.pop).toHaveBeenCalledTimes(1);

    // Index 0 rules out `pop` although the mocked stack lists two routes.
    const first = scene(0);
    rerender(<MedicaidHeader headerProps={first} />);
    goBack();
    expect([first.navigation.pop.mock.calls.length, first.navigation.goBack.mock.calls.length]).toEqual([0, 1]);
  });

  test.each([
    [1, {}, "pop"],
    [0, {}, "goBack"],
    [0, { forceStackPop: true }, "pop"],
  ] as const)("of a bare header, on screen %i of a stack, with %j: %s", (index, props, way) => {
    const headerProps = scene(index);
    const { navigation } = headerProps;
    renderInApp(<MedicaidTransparentHeader {...props} headerProps={headerProps} />);
    goBack();
    const calls = { goBack: navigation.goBack.mock.calls.length, pop: navigation.pop.mock.calls.length };
    // The computed key overwrites one of the zeros: for "pop" the expected value is one `pop` and
    // no `goBack`, so a second movement would fail too.
    expect(calls).toEqual({ goBack: 0, pop: 0, [way]: 1 });
  });
});

describe("the cart", () => {
  const header = <MedicaidHeader headerProps={scene(0)} />;
  const prescription = {} as PrescriptionInfo;
  // Two refills in one part and one renewal in the other: the count must add up to 3 across both.
  const cart = {
    ...initialCart,
    pharmacy: { ...initialCart.pharmacy, prescriptionRefills: [prescription, prescription] },
    specialty: { ...initialCart.specialty, prescriptionRenewals: [prescription] },
  };

  test.each([
    ["stack header", header, <MedicaidHeader headerProps={scene(0)} key="empty" showEmptyCart />],
    ["branded header", <BrandedHeader key="plain" />, <BrandedHeader key="empty" showEmptyCart />],
  ])("of the %s", (_name, plain, withEmptyCart) => {
    const { appContext, navigation, rerender } = renderInApp(plain);
    // Hidden elements are included, so that null means the label is absent and not just hidden
    // from screen readers.
    expect(screen.queryByText("Cart", { includeHiddenElements: true })).toBeNull();
    rerender(withEmptyCart);
    // An empty cart leaves the number out of the name, hence the two spaces.
    screen.getByRole("button", { name: "Navigates to cart,  items in cart" });

    // `act` lets the components take in the new state before the next query.
    act(() => {
      appContext.store.state = { ...appContext.state, prescriptionCart: cart };
    });
    // Back to the header without `showEmptyCart`: the button can now be there only because of the
    // three prescriptions.
    rerender(plain);
    fireEvent.press(screen.getByRole("button", { name: "Navigates to cart, 3 items in cart" }));
    screen.getByText("3", { includeHiddenElements: true });
    expect(navigation.navigate).toHaveBeenCalledWith({ navigationAction: "viewCartPressed" });
  });

  // Even `showEmptyCart` must not bring the cart back here.
  test("never shows without the pharmacy", () => {
    renderInApp(<BrandedHeader showEmptyCart />, withoutPharmacy);
    expect(screen.queryByText("Cart", { includeHiddenElements: true })).toBeNull();
  });
});

test("the member's initial leads to the profile", () => {
  const { navigation } = renderInApp(<BrandedHeader />);
  screen.getByText("M");
  fireEvent.press(screen.getByRole("button", { name: "Navigate to profile" }));
  expect(navigation.navigate).toHaveBeenCalledWith({ navigationAction: "profilePressed" });
});
