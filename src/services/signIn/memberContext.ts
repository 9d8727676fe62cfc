import { getRestriction, type MemberContext, StateLob } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";

const states: ReadonlyMap<string | undefined, StateLob> = new Map([
  ...Object.values(StateLob).map((state) => [`${state}MCD`, state] as const),
  ["MCDFLC", StateLob.FL],
  ["MCDFLS", StateLob.FL],
]);

/** What the answers of both kinds of sign-in have in common. */
export function readMember(answer: MiddlewareTypes.LoginResponse): MemberContext {
  const { firstName, lastName } = answer.memberName ?? {};
  return {
    ...pick(answer, "caregiverReattest", "classId", "marketingBrand", "planId"),
    memberInfo: { firstName, lastName },
    stateLobEmail: answer.state2faEmailSender,
  };
}

export const readStateLob = (text?: string): StateLob | null => states.get(text) ?? null;

export const readRestrictions = (codes?: string[] | null): string[] => (codes ?? []).map(getRestriction);
