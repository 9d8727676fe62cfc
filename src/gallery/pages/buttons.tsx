/*
 * Shows the buttons in their plain, disabled and busy states. No press handlers are passed, so the
 * entries are for looks and not for behaviour.
 */
import { FormButtons, HorizontalRule, PopupButton, PrimaryButton, SecondaryButton } from "../../ui";
import { TextButton } from "../../ui/buttons/TextButton";
import type { Exhibits } from "../Exhibit";

export const buttons: Exhibits = {
  PrimaryButton: () => <PrimaryButton title="Log in" />,
  "PrimaryButton, disabled": () => <PrimaryButton isDisabled title="Log in" />,
  "PrimaryButton, busy": () => <PrimaryButton isLoading title="Log in" />,
  SecondaryButton: () => <SecondaryButton title="Not now" />,
  "SecondaryButton, disabled": () => <SecondaryButton isDisabled title="Not now" />,
  // The next entry repeats this pair with longer Spanish titles, which shows how two buttons share
  // the width when their texts need more room.
  FormButtons: () => <FormButtons primaryButtonTitle="Save" secondaryButtonTitle="Cancel" />,
  "FormButtons, long texts": () => (
    <FormButtons isPrimaryDisabled primaryButtonTitle="Guardar y continuar" secondaryButtonTitle="No, gracias" />
  ),
  TextButton: () => <TextButton>Resend code</TextButton>,
  PopupButton: () => <PopupButton buttonLabel="Try Again" />,
  HorizontalRule: () => <HorizontalRule />,
};
