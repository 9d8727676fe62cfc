/*
 * Answers SDK requests from a table: after awaiting networkDelay it takes the first entry that
 * suits the URL, method and language, and wraps its payload, or what its function returns, as a
 * JSON response.
 */
import type { EngagementFetch } from "../api/EngagementFetch";
import { EngagementLogger } from "../utils/EngagementLogger";
import { jsonResponse, networkDelay } from "./answering";
import { mockedResponses } from "./mockedResponses";
import { takesRequest } from "./takesRequest";

const logger = new EngagementLogger();

const isCommercial = (url: string) => /membersecure|consumerpublic/i.test(url);

/** Answers from `mockedResponses`, never from the network; 400 where the table has no entry. */
export const mockFetch: EngagementFetch = async (url, { method = "GET", headers, body } = {}) => {
  await networkDelay();
  logger.info(`url!${url}`);

  const language = headers?.["Accept-Language"];
  const entry = mockedResponses.find(
    (each) => takesRequest(each, url, method) && (!language || !each.language || each.language === language),
  );
  if (!entry) {
    logger.warn(`Missing mock for URL ${url}`);
    return new Response(null, { status: 400 });
  }

  // A commercial URL falls back to the ordinary response when its entry has no commercial one.
  const answer = (isCommercial(url) && entry.commercialResponse) || entry.response;
  return jsonResponse(typeof answer === "function" ? await answer(body, url) : answer);
};
