/*
 * Demonstrates overlays that are mostly opened by a static show call instead of by props. Opened
 * runs such a call after mounting and again on a button press, while the overlay component passed
 * as its child displays the result.
 */
import { type ReactNode, useEffect } from "react";
import { LoadingIndicatorHandler } from "../../app/shared/handlers/LoadingIndicatorHandler";
import { P, PrimaryButton } from "../../ui";
import { ErrorModal } from "../../ui/errorModal";
import { ChangesNotSavedModal, GlobalModal, PresetOptions } from "../../ui/globalModal";
import { LoadingIndicator } from "../../ui/loadingIndicator";
import type { Exhibits } from "../Exhibit";

/** Opens an app-wide overlay as soon as it is mounted, and again by its button. */
function Opened({ children, open }: { children: ReactNode; open: () => void }) {
  // React runs child effects before parent ones, so the overlay in children is already mounted
  // when open runs. The functions passed in are module constants; an inline arrow would change
  // identity and reopen the overlay whenever the parent rendered again.
  useEffect(open, [open]);
  return (
    <>
      <P>A page beneath</P>
      <PrimaryButton onPress={open} title="Open" />
      {children}
    </>
  );
}

const message = () => GlobalModal.show({ bodyText: "This prescription is now in your cart.", title: "Added to cart" });
const question = () => GlobalModal.show({ preset: { options: PresetOptions.CHANGES_NOT_SAVED } });
const failure = () =>
  ErrorModal.show(
    {
      errorCode: "500",
      errorMessage: "Please try again later, or visit %1 for help.",
      errorTitle: "Sorry, something went wrong",
      hasFooter: true,
      links: [{ action: "https://example.com", text: "our website" }],
      primaryButtonTitle: "Register",
      secondaryButtonTitle: "Not Now",
    },
    { footerText: () => "Contact us" },
  );
const wait = () => {
  LoadingIndicatorHandler.show();
  setTimeout(() => LoadingIndicatorHandler.hide(), 4000);
};

export const dialogs: Exhibits = {
  Message: () => (
    <Opened open={message}>
      <GlobalModal />
    </Opened>
  ),
  Question: () => (
    <Opened open={question}>
      <GlobalModal />
    </Opened>
  ),
  // Needs no Opened wrapper, since a prop makes it visible.
  ChangesNotSavedModal: () => <ChangesNotSavedModal isEditScreen isVisible />,
  Error: () => (
    <Opened open={failure}>
      <ErrorModal />
    </Opened>
  ),
  Busy: () => (
    <Opened open={wait}>
      <LoadingIndicator />
    </Opened>
  ),
};
