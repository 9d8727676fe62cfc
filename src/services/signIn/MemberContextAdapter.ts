/*
 * Base for adapters that turn a login answer into a member context: a subclass writes `fromDTO`
 * and builds it from the shared helpers here.
 */
import { getRestriction, type MemberContext, StateLob } from "../../types";
import type { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";

/**
 * A state is found under its value plus MCD, so GAMCD gives GA. Florida has two more keys outside
 * that pattern.
 */
const states: ReadonlyMap<string | undefined, StateLob> = new Map([
  ...Object.values(StateLob).map((state) => [`${state}MCD`, state] as const),
  ["MCDFLC", StateLob.FL],
  ["MCDFLS", StateLob.FL],
]);

/** What the answers of both kinds of sign-in have in common. */
export abstract class MemberContextAdapter {
  /** May refuse the answer with a `ServiceException`. */
  abstract fromDTO(answer: MiddlewareTypes.LoginResponse): MemberContext;

  protected readMember(answer: MiddlewareTypes.LoginResponse): MemberContext {
    const { firstName, lastName } = answer.memberName ?? {};
    return {
      ...pick(answer, "caregiverReattest", "classId", "marketingBrand", "planId"),
      memberInfo: { firstName, lastName },
      stateLobEmail: answer.state2faEmailSender,
    };
  }

  protected adaptStateLob(text?: string): StateLob | null {
    // The match is exact; an unlisted or missing code gives null.
    return states.get(text) ?? null;
  }

  protected adaptRestrictions(codes?: string[] | null): string[] {
    // A null or missing list becomes an empty one.
    return (codes ?? []).map(getRestriction);
  }
}
