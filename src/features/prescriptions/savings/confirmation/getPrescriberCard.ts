/*
 * Builds the prescriber card that both confirmations share. The `||` also catches an empty name,
 * so the card then says that no prescriber was selected.
 */
import type { LabelTree } from "../../../../labels/types";
import type { PrescriberInfo } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { getPrescriberName } from "../prescriber/prescriberNames";

type Texts = LabelTree["pharmacy"]["homeDeliveryConfirmation"]["confirmationData"]["approvingPrescriber"];

export const getPrescriberCard = ({ content, title }: Texts, prescriber?: PrescriberInfo) => ({
  content: [getPrescriberName(prescriber) || content.noPrescriberSelected],
  icon: IconNames.TOOL_FIND_DOCTOR_ICON,
  title,
});
