/*
 * Shows the signature choice and the dialog for changing the shipping method. `MethodSwitch` plays
 * the part of the dialog's owner: it keeps the current method and whether the dialog is open, and
 * the dialog reports back through callbacks.
 */
import { useState } from "react";
import { ChangeShippingOptionsModal } from "../../features/checkout/steps/specialtyReview/ChangeShippingOptionsModal";
import { SignatureChoice } from "../../features/checkout/steps/specialtyReview/SignatureChoice";
import type { ShippingMethod } from "../../features/checkout/steps/specialtyReview/specialtyReviewRules";
import { PrimaryButton } from "../../ui";
import type { Exhibits } from "../Exhibit";

function MethodSwitch() {
  const [method, setMethod] = useState<ShippingMethod>("homeDelivery");
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <PrimaryButton onPress={() => setAsking(true)} title="Open" />
      <ChangeShippingOptionsModal
        isVisible={isAsking}
        method={method}
        onPressChangeShippingMethod={() => {
          // Closing is up to this handler, since visibility comes from `isAsking`. Keeping the
          // method closes the dialog too, but leaves `method` as it was.
          setAsking(false);
          // Swaps the two methods: `homeDelivery` becomes `storePickup`, and the next change turns
          // it back. Reopening the dialog then shows the other direction.
          setMethod(method === "homeDelivery" ? "storePickup" : "homeDelivery");
        }}
        onPressKeepShippingMethod={() => setAsking(false)}
      />
    </>
  );
}

export const specialtyOrder: Exhibits = {
  SignatureChoice: () => <SignatureChoice />,
  ChangeShippingOptionsModal: () => <MethodSwitch />,
};
