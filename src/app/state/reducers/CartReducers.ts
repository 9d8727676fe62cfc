import {
  type Address,
  type PaymentMethod,
  type PrescriptionCart,
  type PrescriptionInfo,
  RefillRenewStatus,
  type ShippingOption,
} from "../../../types";
import type { AppState } from "../AppState";
import { prescriptionInCart } from "../prescriptionsInCart";

/** The keys of the two carts in the app state. */
export enum CartType {
  MANAGE_AUTO_CART = "manageAutoCart",
  PRESCRIPTION_CART = "prescriptionCart",
}

type Half = keyof PrescriptionCart;
type HalfList = "prescriptionRefills" | "prescriptionRenewals";

/** What both carts can do. */
export function createCartReducers(cartType: CartType) {
  const changeHalf = <H extends Half>(state: AppState, half: H, change: Partial<PrescriptionCart[H]>) => {
    const cart = state[cartType];
    return { [cartType]: { ...cart, [half]: { ...cart[half], ...change } } };
  };

  const togglePrescriptions = (state: AppState, prescriptions: PrescriptionInfo[]) => ({
    [cartType]: prescriptions.reduce(
      (cart, prescription) =>
        toggle(
          cart,
          prescription,
          prescription.isSpecialty ? "specialty" : "pharmacy",
          prescription.refillStatus === RefillRenewStatus.AVAILABLE_NOW
            ? "prescriptionRefills"
            : "prescriptionRenewals",
        ),
      state[cartType],
    ),
  });

  return {
    setDeliveryAddress: (state: AppState, deliveryAddress: Address | null | undefined) =>
      changeHalf(state, "pharmacy", { deliveryAddress: deliveryAddress ?? null }),

    setDeliveryAddressSpecialty: (state: AppState, deliveryAddress: Address | null | undefined) =>
      changeHalf(state, "specialty", { deliveryAddress: deliveryAddress ?? null }),

    /** The address or store of the way not taken is dropped. */
    setOrderForDelivery: (state: AppState, isOrderForDelivery: boolean) =>
      changeHalf(state, "specialty", {
        isOrderForDelivery,
        ...(isOrderForDelivery ? { pickupAddress: null, storeId: null } : { deliveryAddress: null }),
      }),

    setPaymentMethod: (state: AppState, paymentMethod: PaymentMethod | null | undefined) =>
      changeHalf(state, "pharmacy", { paymentMethod: paymentMethod ?? null }),

    setPickupAddress: (state: AppState, pickupAddress: Address | null | undefined) =>
      changeHalf(state, "specialty", { pickupAddress: pickupAddress ?? null }),

    setShippingDate: (state: AppState, selectedShippingDate: string | null | undefined) =>
      changeHalf(state, "specialty", { selectedShippingDate: selectedShippingDate ?? undefined }),

    setStoreId: (state: AppState, storeId: string | null) => changeHalf(state, "specialty", { storeId }),

    /** Adds the prescription to its list, or takes it out of the cart. */
    togglePrescription: (state: AppState, prescription: PrescriptionInfo) => togglePrescriptions(state, [prescription]),
    togglePrescriptions,

    updateSelectedShippingOption: (state: AppState, selectedShippingOption: ShippingOption | null | undefined) =>
      changeHalf(state, "pharmacy", { selectedShippingOption: selectedShippingOption ?? null }),
  };
}

/** The cart with the prescription added to the list, or without it when any list holds it. */
export function toggle(cart: PrescriptionCart, prescription: PrescriptionInfo, half: Half, list: HalfList) {
  if (prescriptionInCart(cart, prescription)) return remove(cart, prescription);
  return { ...cart, [half]: { ...cart[half], [list]: [...cart[half][list], prescription] } };
}

/** Looks in all four lists: the status of the prescription may have changed since it was added. */
function remove({ pharmacy, specialty }: PrescriptionCart, { uniqueRxId }: PrescriptionInfo): PrescriptionCart {
  const without = <T extends PrescriptionCart[Half]>(half: T): T => ({
    ...half,
    prescriptionRefills: half.prescriptionRefills.filter((item) => item.uniqueRxId !== uniqueRxId),
    prescriptionRenewals: half.prescriptionRenewals.filter((item) => item.uniqueRxId !== uniqueRxId),
  });
  return { pharmacy: without(pharmacy), specialty: without(specialty) };
}
