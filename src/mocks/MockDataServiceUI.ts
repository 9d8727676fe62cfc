import type { ServiceEndpoint } from "../network/endpoints";
import type { MockAnswer, MockDataService } from "../network/mock-contract";
import type { MockData } from "./answers/MockData";

/**
 * Answers requests from sample data. The data loads with the first request and lives until the process ends: an edit
 * made through one instance shows in the answers of every other.
 */
export class MockDataServiceUI implements MockDataService {
  private mockData?: Promise<MockData>;

  protected async createMockData(): Promise<MockData> {
    const { getDefaultMockData } = await import("./answers");
    return getDefaultMockData();
  }

  async callService(
    endpoint: ServiceEndpoint,
    body = "",
    responseType?: string,
    language?: string,
  ): Promise<MockAnswer> {
    const params = endpoint.getParams();
    this.mockData ??= this.createMockData();
    const answerFunction = (await this.mockData).get(endpoint);
    if (!answerFunction) throw new Error(`No sample answer for ${endpoint.name}`);
    const { resolveMockProvider } = await import("./answers");
    const answer = (await answerFunction(body, resolveMockProvider(endpoint) as never, params, language)) || {};
    return responseType === "base64" ? answer : { bodyString: JSON.stringify(answer) };
  }
}
