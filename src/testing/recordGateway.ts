/*
 * Stands in for the gateway below the app's real services. The client gets only a URL, so the spy
 * on `getUrl` notes which endpoint each URL was made for, and the spy on `request` looks it up to
 * name the call. Each call is recorded, then answered from the test's answers, the sample data or
 * an empty record, in that order. URLs must therefore come from `getUrl` before they are
 * requested.
 */
import type { ServiceEndpoint } from "../network/endpoints";
import { MiddlewareService } from "../network/MiddlewareService";
import type { MockDataService } from "../network/mock-contract";
import { type HttpRequest, http } from "../platform/http";
import { type Answers, lostConnection, Refusal, type Sent } from "./answers";

const GATEWAY = "https://gateway.example.com/";
/**
 * Taken before the spy goes in, which would otherwise call itself.
 */
const { getUrl } = MiddlewareService.prototype;

/** Puts a recording in place of the HTTP client, and gives the list of what it is sent. */
export function recordGateway(answers: Answers, sampleData?: MockDataService): Sent[] {
  const sent: Sent[] = [];
  const endpoints = new Map<string, ServiceEndpoint>();

  jest.spyOn(MiddlewareService.prototype, "getUrl").mockImplementation(function (this: MiddlewareService, endpoint) {
    let url = GATEWAY + endpoint.name;
    try {
      url = getUrl.call(this, endpoint);
    } catch {
      // Most paths come with the start-up content, which tests do without.
    }
    endpoints.set(url, endpoint);
    return url;
  });

  async function findAnswer(call: Sent, endpoint?: ServiceEndpoint) {
    // Method and path win over the name. A null under the name counts as an answer and ends up as
    // `{}`, even with sample data.
    const answer = answers[call.request] ?? answers[call.name];
    if (answer !== undefined) return typeof answer === "function" ? answer(call) : answer;
    if (!endpoint || !sampleData) return {};
    return sampleData.callService(endpoint, call.body).then(
      ({ bodyString = "{}" }) => JSON.parse(bodyString),
      (failure) => new Refusal(failure.errorCode ?? "500"),
    );
  }

  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(http, "request").mockImplementation(async (url, options: HttpRequest = {}) => {
    const endpoint = endpoints.get(url);
    const call = {
      ...options,
      name: endpoint?.name ?? "",
      params: Object.fromEntries(endpoint?.getParams() ?? []),
      record: options.body && JSON.parse(options.body),
      request: `${options.method} ${url.replace(GATEWAY, "")}`,
    };
    // Recorded before the answer is awaited, so a test can see a request that still waits or is
    // about to fail.
    sent.push(call);
    const answer = (await findAnswer(call, endpoint)) ?? {};
    // Compared by identity: any other empty object is an ordinary, successful answer.
    if (answer === lostConnection) throw new TypeError("Network request failed");
    if (answer instanceof Refusal) throw { bodyString: JSON.stringify(answer), headers: {}, status: 401 };
    return { bodyString: JSON.stringify(answer), headers: {}, status: 200 };
  });
  return sent;
}
