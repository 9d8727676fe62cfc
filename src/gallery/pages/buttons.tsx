import { HorizontalRule, PrimaryButton, SecondaryButton, TextLink } from "../../ui";
import type { Exhibits } from "../Exhibit";

export const buttons: Exhibits = {
  PrimaryButton: () => <PrimaryButton title="Log in" />,
  "PrimaryButton, disabled": () => <PrimaryButton isDisabled title="Log in" />,
  "PrimaryButton, busy": () => <PrimaryButton isLoading title="Log in" />,
  SecondaryButton: () => <SecondaryButton title="Not now" />,
  "SecondaryButton, disabled": () => <SecondaryButton isDisabled title="Not now" />,
  TextLink: () => <TextLink>Forgot username or password?</TextLink>,
  "TextLink, small": () => <TextLink smallText>Forgot username or password?</TextLink>,
  "TextLink, disabled": () => <TextLink isDisabled>Forgot username or password?</TextLink>,
  HorizontalRule: () => <HorizontalRule />,
};
