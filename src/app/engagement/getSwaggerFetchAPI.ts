import type { EngagementFetch } from "../../engagement-sdk/api/EngagementFetch";
import { Methods } from "../../network/MiddlewareService";
import type { Headers } from "../../network/ServiceConfig";
import { mayHaveSession, whileSessionLasts, withoutSession } from "../../network/sessionGuards";
import type { HttpAnswer } from "../../platform/http";
import type { EngagementHost } from "./EngagementHost";
import { loadSampleBackEnd } from "./loadSampleBackEnd";

/** Queries that change nothing, although they are posted. */
const emulatablePostEndpoints = ["engagement/member/secure/api/tcp/engage/graphql?cached=true&op=programs"];

const canFetchInEmulation = (url: string, method: string) =>
  method === Methods.GET || (method === Methods.POST && emulatablePostEndpoints.some((part) => url.includes(part)));

/**
 * The dashboard's `fetch`: the app's pinned connection, with the session as it is at each call. It fails with the
 * provider's error record. After a logout it sends nothing and never settles.
 */
export const getSwaggerFetchAPI =
  (host: EngagementHost): EngagementFetch =>
  async (url, { body, headers: ownHeaders, method: givenMethod } = {}) => {
    // A screen that the logout closes may still report what the member has read.
    if (!host.state.isLoggedIn) return new Promise(() => {});
    const method = givenMethod?.toUpperCase() ?? "";
    if (!Object.hasOwn(Methods, method)) throw new Error(`no method found for: ${givenMethod}`);
    if (host.state.isEmulation && !canFetchInEmulation(url, method)) {
      throw new Error("in emulation mode - cannot send requests that mutate data");
    }
    const session = host.getSessionHandler();
    const config = host.getServiceConfig();

    const samples = host.isMockMode() && loadSampleBackEnd();
    if (samples) {
      const headers = { "x-kwex-language": host.state.selectedLanguage, ...ownHeaders };
      return whileSessionLasts(session, samples.walkthroughFetch(url, { body, headers, method }));
    }

    const all: Headers = { ...config.headers, "zuv-token": session.zuvToken, ...ownHeaders };
    if (url.includes("sso/zizidavuriz")) all["meta-senderapp"] = "zuvmbl";
    all["zuv-smsession"] = all.Cookie;
    const headers = mayHaveSession(url, config) ? all : { ...withoutSession(all), ...ownHeaders };
    const sending = host.getServiceProvider(config).callService(url, body, headers, method);
    return toResponse(await whileSessionLasts(session, sending));
  };

/** A browser refuses even an empty body with these. */
const withoutBody = [204, 205];

const toResponse = ({ bodyString, headers, status, statusText }: HttpAnswer) =>
  new Response(withoutBody.includes(status) ? null : bodyString, { headers, status, statusText });
