import { type Member, marisol, reword } from "./members";
import { type Call, findRequest } from "./routes";

interface Samples {
  dashboard: typeof import("../../../src/engagement-sdk/mocks/walkthrough");
  host: typeof import("../../../src/mocks/answers");
  requests: typeof import("../../../src/network/endpoints");
}

/** Sample data keeps its changes in its modules, so each account loads them anew. */
function loadSamples() {
  let samples!: Samples;
  jest.isolateModules(() => {
    samples = {
      dashboard: require("../../../src/engagement-sdk/mocks/walkthrough"),
      host: require("../../../src/mocks/answers"),
      requests: require("../../../src/network/endpoints"),
    };
  });
  return samples;
}

/** One member's records: a copy of the sample data, told in that member's words. */
export class Account {
  private readonly samples = loadSamples();
  private readonly answers = this.samples.host.addWalkthroughAnswers(this.samples.host.getMedicaidMockData());

  constructor(readonly member: Member) {}

  /** JSON text, or nothing for a request without a sample answer. */
  async answer({ body, method, path }: Call): Promise<string | undefined> {
    const call = { body: reword(body, this.member, marisol), method, path: reword(path, this.member, marisol) };
    const text = await this.askSamples(call);
    return text && reword(text, marisol, this.member);
  }

  private async askSamples(call: Call) {
    const { dashboard, host, requests } = this.samples;
    const found = findRequest(call);
    if (!found) {
      const response = await dashboard.walkthroughFetch(`/${call.path}`, call);
      return response.ok ? response.text() : undefined;
    }
    const request = requests[found.name];
    const respond = this.answers.get(request);
    if (!respond) return undefined;
    return JSON.stringify((await respond(call.body, host.resolveMockProvider(request) as never, found.params)) ?? {});
  }
}
