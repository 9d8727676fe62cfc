import type { HalvikPlanType, LoginData, MemberContext, ZelbronaPlanType } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";
import { MemberContextAdapter } from "./MemberContextAdapter";

/** Sign-in with name and password alone. */
export class LoginAdapter extends MemberContextAdapter {
  toDTO(model: LoginData) {
    return pick(model, "deviceToken", "password", "rememberDevice", "username");
  }

  fromDTO(answer: MiddlewareTypes.LoginResponse): MemberContext {
    return {
      ...this.readMember(answer),
      isDeviceRegistered: answer.isDeviceRegistered,
      restrictionInfo: {
        restrictionMessage: answer.restrictionMessage,
        restrictions: this.adaptRestrictions(answer.restrictions),
      },
      stateLob: this.adaptStateLob(answer.stateLOB),
      stateSpecificContext: {
        halvikPlanType: (answer.halvikMemberPlanType as HalvikPlanType) || null,
        zelbronaPlanType: (answer.zelbronaMemberPlanType as ZelbronaPlanType) || null,
      },
    };
  }
}
