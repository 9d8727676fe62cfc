import { type SsoPayload, SsoType } from "../../engagement-sdk";
import { StaticContentActions } from "../../navigation/actions";
import { links } from "../../platform/links";
import { callPhoneNumber } from "../../ui/links/phoneFunctions";
import { describeFailure } from "../shared/describeFailure";
import type { EngagementHost } from "./EngagementHost";
import { getNavigationService } from "./getNavigationService";
import { RewardsSignOn } from "./RewardsSignOn";

const VODU_REWARDS = "ZIZIDAVURIZ";
/** A static link that opens without the session. */
const COMMON_GROUND_SSO_SUB_TYPE = "dadadaVorevuRer";

// Addresses come from content documents: another scheme could run a script or start any app.
const WEB_PAGE = /^https?:\/\//i;
const OUTSIDE_LINK = /^(https?:\/\/|mailto:|tel:)/i;

/** Opens the dashboard's links by their kind. It never fails: what can't be opened is logged. */
export function getSsoNavigation(host: EngagementHost): (payload: SsoPayload) => Promise<void> {
  const { logger } = host;
  const rewards = new RewardsSignOn(host);

  /** Calls `open` with the full address, if it is of an allowed kind. */
  function withAddress(url: string, allowed: RegExp, open: (address: string) => void) {
    const { baseUrl } = host.content.deeplinks;
    const address = url.trim().replace("{secure_host}", () => (typeof baseUrl === "string" ? baseUrl : ""));
    if (allowed.test(address)) open(address);
    else logger.warn("unable to open a link that is no web address");
  }

  const openInApp = (url: string, params: object) =>
    withAddress(url, WEB_PAGE, (address) =>
      host.getNavigationHandler().navigate({
        navigationAction: StaticContentActions.EXTERNAL_URL_PRESSED,
        navigationParams: {
          ...params,
          externalUrl: (host.isMockMode() && host.sampleAnswers?.toAddress(address)) || address,
        },
      }),
    );

  const openOutside = (url: string) =>
    withAddress(url, OUTSIDE_LINK, (address) =>
      links.open(address).catch(() => logger.warn("unable to open a link outside the app")),
    );

  return async ({ additionalParams, ssoSubType, ssoType, url }) => {
    switch (ssoType) {
      case SsoType.AppLink:
        if (url) getNavigationService(host).navigate({ routeName: url });
        return;
      case SsoType.CallLink:
        return callPhoneNumber(firstNumber(additionalParams?.phone ?? ""));
      case SsoType.ChatLink:
        return logger.warn("Chat Link SSO type currently not supported");
      case SsoType.SSO:
        if (ssoSubType !== VODU_REWARDS) return logger.warn("Non-VODU Rewards SSO currently not supported");
        return rewards.getVoduRewardsSamlUrl(url ?? "").then(
          (address) => openInApp(address, { checkForPortalDeeplink: false }),
          (failure) => logger.warn("error calling voduRewardsSso", describeFailure(failure)),
        );
      case SsoType.StaticLink:
        if (url)
          openInApp(url, { checkForPortalDeeplink: true, useSMCookie: ssoSubType !== COMMON_GROUND_SSO_SUB_TYPE });
        return;
      case SsoType.ExternalLink:
        if (url) openOutside(url);
        return;
      default:
        logger.warn(`Unsupported SSO type: ${ssoType}`);
    }
  };
}

/** A text up to the end of its first full number, so that a TTY note isn't dialled along. Any other text stays. */
export const firstNumber = (text: string) => /^\D*(1(\D*\d){10}|[02-9](\D*\d){9})/.exec(text)?.[0] ?? text;
