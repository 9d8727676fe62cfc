/*
 * Translates both directions of a two-factor sign-in: the credentials going out and the member
 * context coming back. State and plan code are read first, because the plan types are worked out
 * from the two together. The emulation and second-factor steps of the login service read their
 * answers here too.
 */
import {
  createServiceError,
  HalvikPlanType,
  type LoginData,
  type MemberContext,
  type ServerRecord,
  StateLob,
  ZelbronaPlanType,
} from "../../types";
import { LoginException } from "../../types/middleware/LoginException";
import { pick } from "../pick";
import { asFlag, asRecords, asText, pickTexts } from "../readers";
import { readMember, readRestrictions, readStateLob } from "./memberContext";
import { halvikPlanTypes, zelbronaPlanTypes } from "./planTypes";
import { isSecondFactorRequired, readContact, readQuestion } from "./secondFactor";

/** Sign-in that may ask for a second factor. */
export const MultifactorLoginAdapter = {
  toDTO(model: LoginData) {
    return pick(model, "pingCookie", "deviceFingerprint", "deviceToken", "endUserIPAddress", "password", "username");
  },

  /** Refuses the answer to a temporary password: the member must choose a new one first. */
  fromDTO(answer: ServerRecord): MemberContext {
    // Runs before anything else is read, so no half-built context leaves the adapter.
    if (asFlag(answer.forceReset)) throw createServiceError(LoginException.RESET_PASSWORD);
    const stateLob = readStateLob(answer.stateLob);
    const planCode = asText(answer.planCode);
    return {
      ...readMember(answer),
      ...pickTexts(answer, "pingCookie", "planCode"),
      hcId: asText(answer.hcid),
      multifactorRequired: isSecondFactorRequired(answer),
      questions: asRecords(answer.questions).map(readQuestion),
      restrictionInfo: { restrictionMessage: "", restrictions: readRestrictions(answer.restrictions) },
      sourceSystemId: asText(answer.sourceSystem),
      stateLob,
      stateSpecificContext: {
        halvikPlanType: readHalvikPlanType(planCode, stateLob),
        zelbronaPlanType: readZelbronaPlanType(planCode, stateLob),
      },
      twoFaContactInfo: asRecords(answer.memberContactDetails).map(readContact),
    };
  },
};

/**
 * A listed plan code wins whatever the state. Otherwise New York gives HALVIK_UNKNOWN and other
 * states null.
 */
const readHalvikPlanType = (planCode: string | undefined, state: StateLob | null) =>
  halvikPlanTypes.get(planCode) ?? (state === StateLob.NY ? HalvikPlanType.HALVIK_UNKNOWN : null);

function readZelbronaPlanType(planCode: string | undefined, state: StateLob | null) {
  // An unlisted plan falls back on the state: GAMCD_NEW in GA looks up GA_UNKNOWN. Without a state
  // the key is null_UNKNOWN, which finds nothing.
  const planType =
    zelbronaPlanTypes.get(planCode) ?? ZelbronaPlanType[`${state}_UNKNOWN` as keyof typeof ZelbronaPlanType];
  // Only a warning: the sign-in goes on with an undefined plan type, as it does for New York
  // members.
  if (!planType) console.warn("unable to find the plan");
  return planType;
}
