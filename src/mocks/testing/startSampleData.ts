import type * as Requests from "../../network/endpoints";
import type { MedicaidMockDataService } from "../MedicaidMockDataService";

/** The sample data as a new process sees it on the given day, asked and edited through the app's own requests. */
export function startSampleData(today = "2020-03-20", random = () => 0.5) {
  jest.resetModules();
  const { environment } = require("../answers/environment") as typeof import("../answers/environment");
  environment.now = () => new Date(`${today}T12:00:00`);
  environment.random = random;
  const requests = require("../../network/endpoints") as typeof Requests;
  const { MedicaidMockDataService: Service } = require("../MedicaidMockDataService");
  const service: MedicaidMockDataService = new Service();

  const send = async (name: keyof typeof requests, body?: unknown) => {
    const text = body === undefined || typeof body === "string" ? body : JSON.stringify(body);
    const answer = await service.callService(requests[name] as Requests.ServiceEndpoint, text);
    return JSON.parse(answer.bodyString as string);
  };
  return { requests, send, service };
}
