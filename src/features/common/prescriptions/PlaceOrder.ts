import type { AccountInfo, MemberContext, PrescriptionCartCheckout } from "../../../types";

/** Turns a cart into the payload of `PLACE_ORDER`. */
export class PlaceOrder {
  constructor(
    readonly cartCheckout: PrescriptionCartCheckout,
    readonly memberContext: MemberContext,
    /** What the member owes the home-delivery pharmacy. */
    readonly accountBalance: number,
    readonly pbmAccountBalances: AccountInfo[],
  ) {}

  consolidateOrder() {
    const { accountBalance, cartCheckout, memberContext, pbmAccountBalances } = this;
    const { selectedPharmacyPrescriptions, selectedSpecialtyPrescriptions } = cartCheckout;
    return {
      accountBalance,
      cartCheckout,
      memberContext,
      pbmAccountBalances,
      selectedPharmacyPrescriptions,
      selectedSpecialtyPrescriptions,
    };
  }
}
