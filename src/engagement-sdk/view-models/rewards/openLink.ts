import type { EngagementSDK } from "../../core/EngagementSDK";
import type { SsoLink } from "../../model/SsoPayload";
import { pick } from "../../utils/answers";

/** Has the host open a link of the rewards content. Where the content lacks the link, the host says so. */
export function openLink(engagement: EngagementSDK, link: SsoLink | undefined) {
  engagement.ssoNavigate(pick(link, "ssoType", "ssoSubType", "url", "additionalParams"));
}
