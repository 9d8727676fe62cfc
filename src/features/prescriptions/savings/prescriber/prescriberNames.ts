import type { PrescriberInfo } from "../../../../types";
import { getFullName } from "../../../common/prescriptions";

export const isPrescriberValid = (prescriber?: PrescriberInfo) => Boolean(prescriber?.firstName && prescriber.lastName);

/** `fullName` starts with the last name, so it only stands in. */
export const getPrescriberName = (prescriber?: PrescriberInfo) =>
  isPrescriberValid(prescriber) ? getFullName(prescriber) : prescriber?.fullName;
