/*
 * Takes a link from the dashboard and sends it by its kind to a route, the dialler, a page within
 * the app or another app. Web addresses pass through one check of their scheme before they open,
 * including the rewards address that is first fetched from the gateway. Whatever can't be opened
 * ends in `giveUp`, which tells the member.
 */
import { type SsoPayload, SsoType } from "../../engagement-sdk";
import { type ParamsOf, StaticContentActions } from "../../navigation/actions";
import { links } from "../../platform/links";
import { findPhoneNumber } from "../../platform/links/findPhoneNumber";
import { callPhoneNumber, canDial } from "../../ui/links/phoneFunctions";
import type { EngagementHost } from "./EngagementHost";
import { getNavigationService } from "./getNavigationService";
import { RewardsSignOn } from "./RewardsSignOn";
import { tellUnavailable } from "./tellUnavailable";

/**
 * Compared exactly, case included, with the payload's ssoSubType; any other SSO link is turned
 * down.
 */
const VODU_REWARDS = "ZIZIDAVURIZ";
/** A static link that opens without the session. */
const COMMON_GROUND_SSO_SUB_TYPE = "dadadaVorevuRer";

type PageParams = ParamsOf<StaticContentActions.EXTERNAL_URL_PRESSED>;

// Addresses come from content documents: another scheme could run a script or start any app.
const WEB_PAGE = /^https?:\/\//i;
/**
 * Wider than WEB_PAGE, since the system can pass mail and phone addresses to other apps.
 */
const OUTSIDE_LINK = /^(https?:\/\/|mailto:|tel:)/i;

/** Opens the dashboard's links by their kind. It never fails: the member is told of a link that can't be opened. */
export function getSsoNavigation(host: EngagementHost): (payload: SsoPayload) => Promise<void> {
  // Created once per navigation function, so its links share one stored sign-on until the next
  // configuration.
  const rewards = new RewardsSignOn(host);
  const giveUp = (reason: string, ...failure: unknown[]) => tellUnavailable(host, reason, ...failure);

  /** Calls `open` with the full address, if it is of an allowed kind. */
  function withAddress(url: string, allowed: RegExp, open: (address: string) => void) {
    const { baseUrl } = host.content.deeplinks;
    // Trimming comes first because the patterns are anchored at the start. Without a base address
    // "{secure_host}/care" becomes "/care", which neither pattern accepts.
    const address = url.trim().replace("{secure_host}", () => (typeof baseUrl === "string" ? baseUrl : ""));
    if (allowed.test(address)) open(address);
    else giveUp("unable to open a link that is no web address");
  }

  const openInApp = (url: string, params: Omit<PageParams, "externalUrl">) =>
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
      links.open(address).catch(() => giveUp("unable to open a link outside the app")),
    );

  return async ({ additionalParams, ssoSubType, ssoType, url = "" }) => {
    switch (ssoType) {
      case SsoType.AppLink:
        return getNavigationService(host).navigate({ routeName: url });
      case SsoType.CallLink: {
        const phone = additionalParams?.phone ?? "";
        // "1-800-555-0100 (TTY 711)" is dialled as "1-800-555-0100"; if no number can be picked
        // out, the whole text is used.
        return canDial(phone)
          ? callPhoneNumber(findPhoneNumber(phone) ?? phone)
          : giveUp("A call link without a number");
      }
      case SsoType.ChatLink:
        return giveUp("Chat Link SSO type currently not supported");
      case SsoType.SSO:
        if (ssoSubType !== VODU_REWARDS) return giveUp("Non-VODU Rewards SSO currently not supported");
        // The failure handler is the second argument of `then`, so it covers the sign-on alone and
        // not an error from openInApp.
        return rewards.getVoduRewardsSamlUrl(url).then(
          (address) => openInApp(address, { checkForPortalDeeplink: false }),
          (failure) => giveUp("error calling voduRewardsSso", failure),
        );
      case SsoType.StaticLink:
        return openInApp(url, {
          checkForPortalDeeplink: true,
          useSMCookie: ssoSubType !== COMMON_GROUND_SSO_SUB_TYPE,
        });
      case SsoType.ExternalLink:
        return openOutside(url);
      default:
        return giveUp(`Unsupported SSO type: ${ssoType}`);
    }
  };
}
