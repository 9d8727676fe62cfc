import type { LabelTree } from "../../../labels/types";
import { ServiceExceptions } from "../../../types/ServiceExceptions";
import { showGenericError } from "../../common/forms";

/** A `showModal` that shows the generic error for `MEMBER_NOT_AUTHORIZED`, whose own text is about a phone number. */
export const declineNotAuthorized = (labels: LabelTree) => (code: string) => {
  if (code !== ServiceExceptions.MEMBER_NOT_AUTHORIZED) return true;
  showGenericError(labels);
  return false;
};
