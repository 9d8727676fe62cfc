/*
 * Builds the sign-in request and turns its answer into the member's context. Helpers shared
 * through `memberContext` read the common parts, and the rest is read field by field here.
 */
import type { HalvikPlanType, LoginData, MemberContext, ServerRecord, ZelbronaPlanType } from "../../types";
import { pick } from "../pick";
import { asFlag, asText } from "../readers";
import { readMember, readRestrictions, readStateLob } from "./memberContext";

/** Sign-in with name and password alone. */
export const LoginAdapter = {
  toDTO(model: LoginData) {
    // Other fields of the model are not sent.
    return pick(model, "deviceToken", "password", "rememberDevice", "username");
  },

  fromDTO(answer: ServerRecord): MemberContext {
    // The plan types are cast, not checked against the known values; a missing one becomes null.
    return {
      ...readMember(answer),
      isDeviceRegistered: asFlag(answer.isDeviceRegistered),
      restrictionInfo: {
        restrictionMessage: asText(answer.restrictionMessage),
        restrictions: readRestrictions(answer.restrictions),
      },
      stateLob: readStateLob(answer.stateLOB),
      stateSpecificContext: {
        halvikPlanType: (asText(answer.halvikMemberPlanType) as HalvikPlanType) || null,
        zelbronaPlanType: (asText(answer.zelbronaMemberPlanType) as ZelbronaPlanType) || null,
      },
    };
  },
};
