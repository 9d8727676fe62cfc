import type { HalvikPlanType, LoginData, MemberContext, ZelbronaPlanType } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";
import { readMember, readRestrictions, readStateLob } from "./memberContext";

/** Sign-in with name and password alone. */
export const LoginAdapter = {
  toDTO(model: LoginData) {
    return pick(model, "deviceToken", "password", "rememberDevice", "username");
  },

  fromDTO(answer: MiddlewareTypes.LoginResponse): MemberContext {
    return {
      ...readMember(answer),
      isDeviceRegistered: answer.isDeviceRegistered,
      restrictionInfo: {
        restrictionMessage: answer.restrictionMessage,
        restrictions: readRestrictions(answer.restrictions),
      },
      stateLob: readStateLob(answer.stateLOB),
      stateSpecificContext: {
        halvikPlanType: (answer.halvikMemberPlanType as HalvikPlanType) || null,
        zelbronaPlanType: (answer.zelbronaMemberPlanType as ZelbronaPlanType) || null,
      },
    };
  },
};
