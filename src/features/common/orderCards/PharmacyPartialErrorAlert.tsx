import { useState } from "react";
import { withPlainSpaces } from "../../../app/shared/texts";
import type { PharmacyPartialError } from "../../../types";
import { ScreenLevelAlert } from "../../../ui";

interface Props {
  label: string;
  /** Read once, when the alert mounts. */
  pharmacyPartialError: Partial<PharmacyPartialError>;
}

/** Warns that the pharmacy answered only in part, until the member dismisses it. */
export function PharmacyPartialErrorAlert({ label, pharmacyPartialError }: Props) {
  const { isPartialError, isTransactionSuccess } = pharmacyPartialError;
  const [isShown, setShown] = useState(isPartialError && isTransactionSuccess);
  if (!isShown) return null;
  return (
    <ScreenLevelAlert alertType="warning" onDismissAlert={() => setShown(false)}>
      {withPlainSpaces(label)}
    </ScreenLevelAlert>
  );
}
