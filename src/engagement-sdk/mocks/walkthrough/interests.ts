/*
 * Lists the interests by type and stores the member's choice as a plain list of codes. The list
 * stays undefined until the first update, which is how a member who has not answered differs from
 * one who chose nothing.
 */
import { interestsContent } from "../payloads/interests/interestsContent";
import { contentDocument, onGet, onPut } from "./Answer";

/**
 * The digit keeps the types apart: EC1 does not match the Emotional pattern, though it starts with
 * E.
 */
const types = { Emotional: /^E\d/, Physical: /^P\d/, Economic: /^EC\d/ };

/** A new member has chosen no interests. */
export const interestAnswers = [
  onGet("/interests", ({ member }) => ({
    hasAnswered: member.interests !== undefined,
    hasDismissed: false,
    interestTypes: Object.entries(types).map(([type, codes]) => ({
      type,
      interests: interestsContent.EN.interests
        .filter(({ code }) => codes.test(code))
        .map(({ code, value }) => ({ code, value, isSelected: member.interests?.includes(code) ?? false })),
    })),
  })),
  onPut<{ interestTypes: { interests: { code: string; isSelected?: boolean }[] }[] }>(
    "/interests",
    ({ member, body }) => {
      const listed = body.interestTypes.flatMap(({ interests }) => interests);
      // Replaces the earlier choice, so a code missing from the body is no longer selected. Only
      // an explicit false drops a listed code. If none remain, the empty list still counts as
      // answered.
      member.interests = listed.filter(({ isSelected }) => isSelected !== false).map(({ code }) => code);
      return {};
    },
  ),
  contentDocument("ENGAGE_MEMBER_INTERESTS_RN_V1", interestsContent),
];
