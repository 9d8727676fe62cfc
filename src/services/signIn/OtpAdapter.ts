import type { OtpRequest } from "../../types";
import { pick } from "../pick";

/** The request for a one-time code. */
export const OtpAdapter = {
  toDTO(model: OtpRequest) {
    return pick(model, "subType", "type", "value");
  },
};
