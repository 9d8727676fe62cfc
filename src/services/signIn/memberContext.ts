/*
 * Reads the parts of a sign-in answer that don't depend on how the member signed in; the adapters
 * add the rest.
 */
import { getRestriction, type MemberContext, type ServerRecord, StateLob } from "../../types";
import { asFlag, asText, ifList, pickTexts } from "../readers";

/**
 * Keys are typed unknown so that a raw answer value can be looked up unchecked; one of the wrong
 * type simply misses.
 */
const states: ReadonlyMap<unknown, StateLob> = new Map([
  ...Object.values(StateLob).map((state) => [`${state}MCD`, state] as const),
  ["MCDFLC", StateLob.FL],
  ["MCDFLS", StateLob.FL],
]);

/** What the answers of both kinds of sign-in have in common. */
export function readMember(answer: ServerRecord): MemberContext {
  return {
    ...pickTexts(answer, "classId", "marketingBrand", "mbrUid", "planId"),
    caregiverReattest: asFlag(answer.caregiverReattest),
    memberInfo: pickTexts(answer.memberName, "firstName", "lastName"),
    stateLobEmail: asText(answer.state2faEmailSender),
  };
}

export const readStateLob = (code: unknown): StateLob | null => states.get(code) ?? null;

/**
 * Anything `ifList` doesn't accept as a list ends as no restrictions.
 */
export const readRestrictions = (codes: unknown): string[] => (ifList(codes, asText) ?? []).map(getRestriction);
