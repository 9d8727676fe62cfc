import type { EngagementSDK } from "../../core/EngagementSDK";
import type { SsoLink } from "../../model/SsoPayload";
import { pick } from "../../utils/answers";

/** Has the host open a link of the rewards content. Does nothing where the content lacks the link. */
export function openLink(engagement: EngagementSDK, link: SsoLink | undefined) {
  if (link) engagement.ssoNavigate(pick(link, "ssoType", "ssoSubType", "url", "additionalParams"));
}
