import { getMemberPlanType } from "../../../app/shared/memberContext";
import type { Deeplinks } from "../../../network/content/AppContent";
import type { MemberContext } from "../../../types";

/** The first address whose key is part of the id. */
const findLink = (links: unknown, id = ""): string | undefined =>
  Object.entries<string>(Object(links)).find(([part]) => id.includes(part))?.[1];

/** The web page about a member's benefits: that of the class, else of the plan, its type or everybody's. */
export function getBenefitsLink(deeplinks: Deeplinks, memberContext: MemberContext) {
  const { benefitsDefault, combinedClassLink, combinedPlansLink, planSpecificLinks } = deeplinks;
  return (
    findLink(combinedClassLink, memberContext.classId) ??
    findLink(combinedPlansLink, memberContext.planId) ??
    (Object(planSpecificLinks)[getMemberPlanType(memberContext) ?? ""] || benefitsDefault)
  );
}
