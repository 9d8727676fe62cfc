import type { EngagementFetch, EngagementRequest } from "../../api/EngagementFetch";
import { Language } from "../../content/Language";
import { defaultServiceParams } from "../../model/ServiceParams";
import { EngagementLogger } from "../../utils/EngagementLogger";
import { defaultServices } from "../defaultServices";
import type { ServiceContext } from "../ServiceContext";

export const MEMBER = "api/member/secure/api/tcp/engage/member/m1";

class RecordingLogger extends EngagementLogger {
  readonly warnings: string[] = [];

  debug() {}

  warn(message: string, ...detail: unknown[]) {
    this.warnings.push([message, ...detail.map((each) => JSON.stringify(each))].join(""));
  }
}

/** For the member "m1" in Missouri. The base paths are "api" and "content". */
export const testContext = (fetch: EngagementFetch, changes?: Partial<ServiceContext>): ServiceContext => ({
  params: { ...defaultServiceParams, basePath: "api", contentPath: "content", mbrUid: "m1", stateLob: "MOMCD" },
  fetch,
  language: Language.EN,
  pictures: {
    getImage: (name) => `image/${name}`,
    getDamImage: (name) => `dam/${name}`,
    getSemImage: (name) => `sem/${name}`,
  },
  logger: new RecordingLogger(),
  isFeatureOn: () => false,
  getChatHours: async () => [],
  ...changes,
});

/** A record, a `Response`, or a function that gives either or a promise of one. */
type Answer = object | ((request: EngagementRequest) => unknown);

/** Services over a server that gives the first answer whose key occurs in "METHOD url", and 404 without one. */
export function startServices(answers: Record<string, Answer>, changes?: Partial<ServiceContext>) {
  const sent: (EngagementRequest & { line: string })[] = [];
  const logger = new RecordingLogger();
  const fetch: EngagementFetch = async (url, request = {}) => {
    const line = `${request.method} ${url}`;
    sent.push({ ...request, line });
    const given = Object.entries(answers).find(([key]) => line.includes(key))?.[1] ?? withStatus(404);
    const answer = typeof given === "function" ? await given(request) : given;
    return respond(answer);
  };
  const context = testContext(fetch, { logger, ...changes });
  return { ...defaultServices(context), context, sent, warnings: logger.warnings };
}

/** As the app's own `fetch`, it fails with the server's error record, which has the status as a hidden field. */
export async function respond(answer: unknown): Promise<Response> {
  if (!(answer instanceof Response)) return new Response(JSON.stringify(answer));
  if (answer.ok) return answer;
  const record = JSON.parse((await answer.text()) || "{}");
  throw Object.defineProperty(record, "httpStatus", { enumerable: false, value: answer.status });
}

export const withStatus = (status: number) => () => new Response(null, { status });

/** One answer for each request; the last one repeats. */
export const inTurn =
  (...answers: unknown[]) =>
  () => {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    return typeof answer === "function" ? answer() : answer;
  };

/** An answer that stays under way until `arrive` is called. */
export function lateAnswer(answer: object) {
  let arrive = () => {};
  const late = new Promise((resolve) => (arrive = () => resolve(answer)));
  return Object.assign(late, { arrive });
}
