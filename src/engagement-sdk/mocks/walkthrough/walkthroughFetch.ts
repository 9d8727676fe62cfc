import type { EngagementFetch } from "../../api/EngagementFetch";
import { urlParams } from "../../utils/urls";
import { wait } from "../../utils/wait";
import { jsonResponse } from "../answering";
import { mockFetch } from "../mockFetch";
import { inEnglish, inSpanish } from "../payloads/localized";
import { takesRequest } from "../takesRequest";
import type { Answer } from "./Answer";
import { badgeAnswers } from "./badges";
import { clinicalAnswers } from "./clinical/clinicalAnswers";
import { contentAnswers } from "./content";
import { deviceAnswers, linkTracker, storeSampleTrackers } from "./devices";
import { interestAnswers } from "./interests";
import { messageAnswers } from "./messages";
import { newsAnswers } from "./news";
import { planAnswers } from "./plans";
import { programAnswers } from "./programs";
import { rewardAnswers } from "./rewards";
import { SampleMember } from "./SampleMember";

const answers: Answer[] = [
  ...planAnswers,
  ...messageAnswers,
  ...contentAnswers,
  ...newsAnswers,
  ...interestAnswers,
  ...badgeAnswers,
  ...rewardAnswers,
  ...programAnswers,
  ...deviceAnswers,
  ...clinicalAnswers,
];

/** Long enough to see that something loads, and always the same, so that browser tests meet one order of answers. */
const DELAY = 80;

let current: SampleMember | undefined;

function currentMember(): SampleMember {
  if (!current) {
    current = new SampleMember();
    storeSampleTrackers();
  }
  return current;
}

/** Forgets all that the member did. Call it at logout. */
export function resetWalkthrough() {
  current = undefined;
}

/** Stands for what the member would do on the tracker's own site, which a sample build can't reach. */
export const linkSampleTracker = (type: string) => linkTracker(currentMember(), type);

/**
 * The back end of a sample build: answers that remember what the member does, and `mockFetch` for all other requests.
 * Texts are Spanish when "Accept-Language" or the host's "x-kwex-language" is "ES".
 */
export const walkthroughFetch: EngagementFetch = async (url, request = {}) => {
  const { method = "GET", headers = {}, body } = request;
  const answer = answers.find((each) => takesRequest(each, url, method));
  if (!answer) return mockFetch(url, request);

  // Taken now: a write that is under way at a logout must not reach the next member.
  const member = currentMember();
  await wait(DELAY);
  const result = await answer.respond({
    url,
    id: decodeURIComponent(url.replace(/\?.*/, "").replace(/.*\//, "")),
    query: Object.fromEntries(Object.entries(urlParams(url)).map(([name, value]) => [name, String(value)])),
    body: JSON.parse(body || "{}") as never,
    t: (headers["Accept-Language"] ?? headers["x-kwex-language"]) === "ES" ? inSpanish : inEnglish,
    member,
  });
  return result === undefined ? new Response(null, { status: 404 }) : jsonResponse(result);
};
