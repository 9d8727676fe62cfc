/*
 * Checks the totals, the order and the cold-pack flags that the checkout view works out from a
 * cart. Carts are built from bare prescriptions with only the three fields that the view reads,
 * laid over the empty initial cart.
 */
import { initialCart, PrescriptionCartCheckout, type PrescriptionInfo } from ".";

const drug = (uniqueRxId: string, estimatedCopay: string, shipsWithColdPack = false) =>
  ({ uniqueRxId, estimatedCopay, shipsWithColdPack }) as PrescriptionInfo;

/**
 * The first prescription of each half becomes a renewal and the rest refills, so one list fills
 * both kinds.
 */
const cartOf = (pharmacy: PrescriptionInfo[], specialty: PrescriptionInfo[] = []) => ({
  pharmacy: {
    ...initialCart.pharmacy,
    prescriptionRefills: pharmacy.slice(1),
    prescriptionRenewals: pharmacy.slice(0, 1),
  },
  specialty: {
    ...initialCart.specialty,
    prescriptionRefills: specialty.slice(1),
    prescriptionRenewals: specialty.slice(0, 1),
  },
});

// Copays for home delivery, then for specialty; the first total covers home delivery alone, the
// second both, as in 10.50 and 10.50 + 4.50 = 15.
test.each<[string, string[], string[], number, number]>([
  ["an empty cart", [], [], 0, 0],
  ["both halves", ["10.50"], ["4.50"], 10.5, 15],
  ["thousands separators", ["1,250.00", "1,000,000"], [], 1001250, 1001250],
  ["no amount", ["", "6.25"], [""], 6.25, 6.25],
  ["text around the amount", [" 15.0 each"], ["n/a"], 15, 15],
])("totals of %s", (_, pharmacy, specialty, totalPharmacyCost, totalCost) => {
  const cart = cartOf(
    pharmacy.map((copay) => drug("P", copay)),
    specialty.map((copay) => drug("S", copay)),
  );
  expect(new PrescriptionCartCheckout(cart)).toMatchObject({ totalPharmacyCost, totalCost });
});

test("lists refills before renewals, home delivery before specialty, and follows the cart", () => {
  const cart = cartOf([drug("C", ""), drug("A", "")], [drug("E", "", true), drug("D", "")]);
  const view = new PrescriptionCartCheckout(cart);
  // Pushed after the view was made: B must still show up, behind A and before the renewal C.
  cart.pharmacy.prescriptionRefills.push(drug("B", "2"));

  expect(view.selectedPrescriptions.map((item) => item.uniqueRxId)).toEqual(["A", "B", "C", "D", "E"]);
  // Empty copays count as 0, which leaves only B's 2.
  expect(view.totalCost).toBe(2);
  expect([view.hasColdPack(), view.pbmShipsWithColdPack, view.specialtyShipsWithColdPack]).toEqual([true, false, true]);
});
