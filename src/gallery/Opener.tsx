import { type ReactNode, useState } from "react";
import { PrimaryButton } from "../ui";

/** A button that opens the dialog on show. */
export function Opener({ children }: { children: (isVisible: boolean, close: () => void) => ReactNode }) {
  const [isVisible, show] = useState(false);
  return (
    <>
      <PrimaryButton onPress={() => show(true)} title="Open" />
      {children(isVisible, () => show(false))}
    </>
  );
}
