/*
 * Drives the shipping choice through its rendered screen, with prepared answers in place of the
 * service and a cart filled before opening. The cases cover which options a cold pack leaves, what
 * Apply stores and where it leads, when Apply is disabled, the retry after a failure, and the
 * question on leaving. Results are read from the cart and from the recorded moves.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { PrescriptionsActions, ReviewOrderActions } from "../../../../navigation/actions";
import type { Answers } from "../../../../testing/answers";
import { inTurn, openScreen, Refusal } from "../../../../testing/openScreen";
import { PharmacyLob, ShippingType } from "../../../../types";
import { MedicaidShippingOptions } from "./MedicaidShippingOptions";

const days = { estimatedDeliveryDate: "2024-05-06", estimatedShippingDate: "2024-05-03" };
/**
 * Listed from dearest to cheapest, the reverse of what the screen is expected to show: 23, 17, 0
 * here becomes 0, 17, 23 there.
 */
const offered = [
  { ...days, shippingCode: "D", shippingCost: "23.0" },
  { ...days, shippingCode: "J", shippingCost: "17.0" },
  { ...days, shippingCode: "B", shippingCost: "0.0" },
];

interface Options {
  answer?: Answers[string];
  coldPackIn?: PharmacyLob;
  inCart?: ShippingType;
  params?: Record<string, unknown>;
}

function open({ answer = offered, coldPackIn, inCart, params }: Options = {}) {
  const opened = openScreen(
    <MedicaidShippingOptions />,
    { GET_SHIPPING_OPTIONS: answer },
    {
      params,
      // The address is needed in each case, because without one the screen asks for no options at
      // all.
      prepare: ({ appStateActions: { cart } }) => {
        cart.setDeliveryAddress({ streetAddress1: "1 Main St", zipCode: "31201" });
        // Holds a type but no cost, which is enough because the screen matches the cart's option
        // by type.
        if (inCart) cart.updateSelectedShippingOption({ shippingType: inCart });
        if (!coldPackIn) return;
        const isSpecialty = coldPackIn === PharmacyLob.SPECIALTY;
        cart.togglePrescription(samplePrescription("Insulin", { isSpecialty, shipsWithColdPack: true }));
      },
    },
  );
  // A function rather than a value, so that each call reads the cart as it is at that moment.
  return { ...opened, option: () => opened.appContext.state.prescriptionCart.pharmacy.selectedShippingOption };
}

const apply = () => screen.getByRole("button", { name: "Apply" });
const allThree = ["Regular Shipping - $0.00", "Two-Day Shipping - $17.00", "One-Day Shipping - $23.00"];

// Only a cold pack in the PBM half changes the list. The 17.00 option disappears and the 0.00 one
// remains, so three rows become two.
test.each([
  [undefined, allThree],
  [PharmacyLob.SPECIALTY, allThree],
  [PharmacyLob.PBM, ["Regular Shipping - $0.00", "One-Day Shipping - $23.00"]],
])("with a cold pack in %s the member is offered %j", async (coldPackIn, expected) => {
  open({ coldPackIn });
  // The row hides its visible texts from screen readers, so the query would not find them without
  // this flag.
  const titles = await screen.findAllByText(/Shipping - /, { includeHiddenElements: true });
  expect(titles.map(({ props }) => props.children)).toEqual(expected);
});

test.each([
  [{}, ReviewOrderActions.SAVE_BUTTON_PRESSED],
  [{ isFromHomeDeliveryScreen: true }, PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED],
])("opened with %j, Apply stores the option whose days and price were spoken", async (params, action) => {
  const { moves, option } = open({ params });
  const radio = await screen.findByRole("radio", { name: /Two Day Shipping. Estimated delivery May 03 to May 06/ });
  expect(radio).toHaveAccessibilityValue({ text: "$17.00" });
  fireEvent.press(radio);
  // Selecting a row must leave the cart alone until Apply is pressed.
  expect(option()).toBeFalsy();
  fireEvent.press(apply());
  expect(option()).toMatchObject({ cost: "17.0", shippingType: ShippingType.TWO_DAY_DELIVERY });
  expect(moves).toEqual([action]);
});

test.each([
  ["the cart's option is not offered", offered.slice(2), /Standard/],
  ["nothing is offered", [], undefined],
])("Apply is disabled when %s", async (_, answer, name) => {
  open({ answer, inCart: ShippingType.NEXT_DAY_DELIVERY });
  // Waits for the loaded page first. Apply is also disabled while loading, so an earlier check
  // would pass without proving anything.
  await (name ? screen.findByLabelText(name) : screen.findByText(/no shipping options/));
  expect(apply()).toBeDisabled();
});

test("after a failure the options can be asked for again", async () => {
  // The first request is refused and the second, sent by the retry, gets the options.
  open({ answer: inTurn(new Refusal("500"), offered) });
  fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  fireEvent.press(await screen.findByText("Try again"));
  await screen.findByRole("radio", { name: /Two Day/ });
});

test("the way back asks only while another type is selected", async () => {
  const { moves, pressBack } = open();
  fireEvent.press(await screen.findByRole("radio", { name: /One Day/ }));
  pressBack();
  expect(screen.getByText("Changes not saved")).toBeTruthy();
  expect(moves).toEqual([]);
  // The cart had no option, so Standard is the starting type. Selecting it again undoes the
  // change, and the second way back leaves at once.
  fireEvent.press(screen.getByRole("radio", { name: /Standard/ }));
  pressBack();
  expect(moves).toEqual(["back"]);
});
