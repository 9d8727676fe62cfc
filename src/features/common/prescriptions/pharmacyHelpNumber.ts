import type { BaseComponent } from "../../../app/base/BaseComponent";
import { contextSpecificLabels } from "../../../app/shared/memberContext";

interface IdCardRecord {
  idCardInformation?: { pbmPhoneNumber?: unknown } | null;
}

/** The first pharmacy help number that the member's ID cards hold. */
export const getPbmPhoneNumber = (idCards?: IdCardRecord[] | null): string | null =>
  (idCards ?? [])
    .map(({ idCardInformation }) => idCardInformation?.pbmPhoneNumber)
    .find((number): number is string => typeof number === "string" && number !== "") ?? null;

/** The number to show in a help text: that of the ID cards, else that of the member's plan or state. */
export const getPharmacyHelpNumber = (
  { appState, labels }: Pick<BaseComponent, "appState" | "labels">,
  pbmPhoneNumber?: string | null,
) => pbmPhoneNumber || contextSpecificLabels(labels.memberServicesPharmacyNumber, appState.memberContext);
