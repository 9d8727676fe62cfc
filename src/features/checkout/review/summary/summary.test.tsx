/*
 * Checks what the summary cards show and hand back, by rendering them and reading the screen as a
 * member would. The payment and date cards are tested alone; the cost summary goes through the
 * whole submit view, so that its amounts come from a cart rather than from props.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { openScreen } from "../../../../testing/openScreen";
import { initialCart, PaymentType } from "../../../../types";
import { MedicaidSubmitOrderView } from "../../steps/submitOrder/MedicaidSubmitOrderView";
import { MedicaidDeliveryDateCard, MedicaidPaymentInfo } from ".";

// One row for each branch: no method, an account whose name holds an extra dash, and a credit card
// whose short expiry "5/99" must come out as "05/2099".
test.each([
  [null, "Add or Select Payment Method"],
  [{ accountName: "HARBOR-C-5103", paymentType: PaymentType.CHECK_ACCOUNT }, "Account Ending in 5103"],
  [{ accountName: "MC-0005", expirationDate: "5/99", paymentType: PaymentType.CREDIT_CARD }, "Expires 05/2099"],
])("the payment method %j shows %p", (paymentMethod, line) => {
  openScreen(<MedicaidPaymentInfo onActionPress={jest.fn()} paymentMethod={paymentMethod} />);
  expect(screen.getByText(line)).toBeOnTheScreen();
});

test("the calendar offers only the given days, and hands the day back as the cart keeps it", () => {
  const onSelectDate = jest.fn();
  const dates = ["05-14-2019", "05-17-2019"];
  openScreen(<MedicaidDeliveryDateCard dates={dates} hasAddress onSelectDate={onSelectDate} selectedDate={dates[0]} />);
  fireEvent.press(screen.getByRole("button", { name: /^Date selected 05\/14\/2019/ }));
  // The 16th lies between the two offered days but isn't one of them, so it must be shown as
  // disabled.
  expect(screen.getByRole("button", { name: /\b16/ })).toBeDisabled();
  fireEvent.press(screen.getByRole("button", { name: /\b17/ }));
  expect(onSelectDate.mock.calls).toEqual([["05-17-2019"]]);
  // The month heading is gone, which shows that picking a day has closed the calendar.
  expect(screen.queryByText("May 2019")).toBeNull();
});

// The specialty prescription adds $3.00 in both rows. With a $12.50 copay the subtotal is $15.50,
// and $17.00 for shipping makes $32.50. In the second row the cart still holds the shipping
// option, but with no home-delivery prescriptions left it must cost $0.00.
test.each([
  ["both halves", ["12.50"], "1 Specialty and 1 Pharmacy prescriptions", ["$15.50", "$17.00", "$32.50"]],
  ["an emptied home-delivery half", [], "1 Specialty prescription", ["$3.00", "$0.00", "$3.00"]],
])("the cost summary of %s", (_name, copays, counts, amounts) => {
  const cart = {
    pharmacy: {
      ...initialCart.pharmacy,
      prescriptionRefills: copays.map((estimatedCopay) => samplePrescription("LIPITOR", { estimatedCopay })),
      selectedShippingOption: { cost: "17.0" },
    },
    specialty: { ...initialCart.specialty, prescriptionRefills: [samplePrescription("ZETIA")] },
  };
  openScreen(<MedicaidSubmitOrderView cart={cart} />);
  screen.getByText(`You have ${counts} in your order.`);
  expect(screen.getAllByText(/^\$/).map(({ props }) => props.children)).toEqual(amounts);
});
