import type { Address } from "./addresses";
import type { MemberContext } from "./member";
import type { ShippingOption } from "./orders";
import type { AccountInfo, PaymentMethod } from "./payments";
import type { PrescriptionInfo } from "./prescriptions";
import type { SpecialtyQuestion } from "./specialtyQuestions";

interface CartHalf {
  deliveryAddress: Address | null;
  prescriptionRefills: PrescriptionInfo[];
  prescriptionRenewals: PrescriptionInfo[];
  selectedShippingOption: ShippingOption | null;
  storeId: string | null;
}

/** A prescription is in at most one of the four lists. */
export interface PrescriptionCart {
  /** The home-delivery order. */
  pharmacy: CartHalf & { paymentMethod: PaymentMethod | null };
  specialty: CartHalf & {
    /** Shipped when true, picked up when false. */
    isOrderForDelivery?: boolean;
    isSignatureRequiredForDelivery: boolean;
    pickupAddress: Address | null;
    /** "MM-DD-YYYY" */
    selectedShippingDate?: string;
    specialtyQuestions: SpecialtyQuestion[];
  };
}

/** Take a deep copy: nobody changes this one. */
export const initialCart: PrescriptionCart = {
  pharmacy: {
    deliveryAddress: null,
    paymentMethod: null,
    prescriptionRefills: [],
    prescriptionRenewals: [],
    selectedShippingOption: null,
    storeId: null,
  },
  specialty: {
    deliveryAddress: null,
    isSignatureRequiredForDelivery: false,
    pickupAddress: null,
    prescriptionRefills: [],
    prescriptionRenewals: [],
    selectedShippingOption: null,
    specialtyQuestions: [],
    storeId: null,
  },
};

const selectedOf = (half: CartHalf) => [...half.prescriptionRefills, ...half.prescriptionRenewals];
const anyColdPack = (prescriptions: PrescriptionInfo[]) => prescriptions.some((item) => item.shipsWithColdPack);
const totalCopay = (prescriptions: PrescriptionInfo[]) =>
  prescriptions.reduce(
    (sum, { estimatedCopay }) => sum + (Number.parseFloat(estimatedCopay.replaceAll(",", "")) || 0),
    0,
  );

/** Answers questions about a cart from what the cart holds at that moment. */
export class PrescriptionCartCheckout {
  constructor(readonly cart: PrescriptionCart) {}

  get selectedPharmacyPrescriptions(): PrescriptionInfo[] {
    return selectedOf(this.cart.pharmacy);
  }

  get selectedSpecialtyPrescriptions(): PrescriptionInfo[] {
    return selectedOf(this.cart.specialty);
  }

  get selectedPrescriptions(): PrescriptionInfo[] {
    return [...this.selectedPharmacyPrescriptions, ...this.selectedSpecialtyPrescriptions];
  }

  hasColdPack(): boolean {
    return anyColdPack(this.selectedPrescriptions);
  }

  get pbmShipsWithColdPack(): boolean {
    return anyColdPack(this.selectedPharmacyPrescriptions);
  }

  get specialtyShipsWithColdPack(): boolean {
    return anyColdPack(this.selectedSpecialtyPrescriptions);
  }

  get totalPharmacyCost(): number {
    return totalCopay(this.selectedPharmacyPrescriptions);
  }

  get totalCost(): number {
    return totalCopay(this.selectedPrescriptions);
  }

  /** Only home delivery charges for shipping, and only while it has something to ship. */
  get shippingCost(): number {
    return this.selectedPharmacyPrescriptions.length ? Number(this.cart.pharmacy.selectedShippingOption?.cost) || 0 : 0;
  }

  /** What the cart's payment method is charged. The specialty pharmacy bills apart. */
  get pharmacyAmountDue(): number {
    return this.totalPharmacyCost + this.shippingCost;
  }
}

export interface PlaceOrderDetails {
  accountBalance: number;
  cartCheckout: PrescriptionCartCheckout;
  memberContext: MemberContext;
  pbmAccountBalances: AccountInfo[];
}
