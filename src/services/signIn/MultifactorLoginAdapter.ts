import {
  createServiceError,
  HalvikPlanType,
  type LoginData,
  type MemberContext,
  StateLob,
  ZelbronaPlanType,
} from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { LoginException } from "../../types/middleware/LoginException";
import { pick } from "../pick";
import { MemberContextAdapter } from "./MemberContextAdapter";
import { halvikPlanTypes, zelbronaPlanTypes } from "./planTypes";
import { isSecondFactorRequired, readContact, readQuestion } from "./secondFactor";

/** Sign-in that may ask for a second factor. */
export class MultifactorLoginAdapter extends MemberContextAdapter {
  toDTO(model: LoginData) {
    return pick(model, "pingCookie", "deviceFingerprint", "deviceToken", "endUserIPAddress", "password", "username");
  }

  /** Refuses the answer to a temporary password: the member must choose a new one first. */
  fromDTO(answer: MiddlewareTypes.LoginResponse): MemberContext {
    if (answer.forceReset) throw createServiceError(LoginException.RESET_PASSWORD);
    const stateLob = this.adaptStateLob(answer.stateLob);
    return {
      ...this.readMember(answer),
      ...pick(answer, "mbrUid", "pingCookie", "planCode"),
      hcId: answer.hcid,
      multifactorRequired: isSecondFactorRequired(answer),
      questions: (answer.questions ?? []).map(readQuestion),
      restrictionInfo: { restrictionMessage: "", restrictions: this.adaptRestrictions(answer.restrictions) },
      sourceSystemId: answer.sourceSystem,
      stateLob,
      stateSpecificContext: {
        halvikPlanType: this.adaptHalvikPlanType(answer.planCode, stateLob),
        zelbronaPlanType: this.adaptZelbronaPlanType(answer.planCode, stateLob),
      },
      twoFaContactInfo: (answer.memberContactDetails ?? []).map(readContact),
    };
  }

  private adaptHalvikPlanType(planCode: string | undefined, state: StateLob | null) {
    return halvikPlanTypes.get(planCode) ?? (state === StateLob.NY ? HalvikPlanType.HALVIK_UNKNOWN : null);
  }

  private adaptZelbronaPlanType(planCode: string | undefined, state: StateLob | null) {
    return zelbronaPlanTypes.get(planCode) ?? this.defaultToUnknown(state);
  }

  private defaultToUnknown(state: StateLob | null): ZelbronaPlanType | undefined {
    const planType = ZelbronaPlanType[`${state}_UNKNOWN` as keyof typeof ZelbronaPlanType];
    if (!planType) console.warn("unable to find the plan");
    return planType;
  }
}
