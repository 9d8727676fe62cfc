/*
 * Fetches the lists of the status page, keeps the entries for this app and turns them into notices
 * with a title and a body. Paths, headers and the app's id come from `statusIoServiceConfig`, and
 * each list is fetched on its own, so that one failure doesn't cost the other.
 */
import { describeFailure } from "../../app/shared/describeFailure";
import type { Logger } from "../../app/shared/Logger";
import { http } from "../../platform/http";
import type { Provider, ServerRecord, StatusPageIoResponse } from "../../types";
import { asRecords, asText, requireRecord } from "../readers";
import { statusIoServiceConfig } from "./statusIoServiceConfig";

/** Reads incidents and maintenance of this app from the public status page, which is no part of the gateway. */
export class AppStatusIoService {
  constructor(
    private readonly mockModeProvider: Provider<boolean>,
    private readonly logger: Logger,
  ) {}

  async getStatus(): Promise<StatusPageIoResponse[]> {
    // The requests run side by side, but the results keep the order of `endpoints`, which is also
    // the order of the notices.
    const lists = await Promise.all(statusIoServiceConfig.endpoints.map((path) => this.callService(path)));
    // Only the first component decides: components "x", "app" don't match the id "app". An entry
    // without updates keeps its title and gets an empty body.
    return lists
      .flat()
      .filter(({ components }) => asRecords(components)[0]?.id === statusIoServiceConfig.appEnvId)
      .map(({ incident_updates, name }) => ({
        title: asText(name),
        body: asText(asRecords(incident_updates)[0]?.body) ?? "",
      }));
  }

  /** A list that can't be read counts as empty, so that the notices of the other one are shown. */
  private async callService(path: string): Promise<ServerRecord[]> {
    // In mock mode this returns before any request is made.
    if (this.mockModeProvider.get()) return [];
    const { baseUrl, certs, headers } = statusIoServiceConfig;
    this.logger.info(`making service call to ${baseUrl}${path} with certs ${certs}`);
    try {
      // A missing body becomes "", which `JSON.parse` rejects, so it ends in the catch like a
      // failed request.
      const { bodyString = "" } = await http.request(baseUrl + path, {
        headers,
        method: "GET",
        sslPinning: { certs: [...certs] },
        timeoutInterval: 15000,
      });
      const incidents = asRecords(requireRecord(JSON.parse(bodyString)).incidents);
      this.logger.info("completed response: ", incidents);
      return incidents;
    } catch (failure) {
      const response = describeFailure(failure);
      this.logger.warn("Error in service call:", { endpoint: path, response });
      this.logger.error(`Error in service call: ${path} -- ${JSON.stringify(response, null, "\t")}`);
      return [];
    }
  }
}
