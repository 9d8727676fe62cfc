import type { EngagementFetch } from "../../api/EngagementFetch";
import { EngagementLogger } from "../../utils/EngagementLogger";
import { curlCommand } from "./curlCommand";
import { maskCredentials } from "./maskCredentials";

const logger = new EngagementLogger();

const masked = (value: unknown) => JSON.stringify(maskCredentials(value));

/** All that is attached to a log entry: a response or a failure as a whole would bring its headers along. */
const statusOf = (outcome: unknown) => ({ status: (outcome as { status?: unknown } | undefined)?.status });

async function logResponse(response: Response) {
  let text: string;
  try {
    // A response that can't be cloned is not read: its body belongs to the caller.
    text = masked(response.clone ? await response.clone().json() : response);
  } catch {
    text = "(no JSON body)";
  }
  logger.debug(`Response: ${text}`, statusOf(response));
}

function logFailure(url: string, failure: unknown) {
  let text: string;
  try {
    // As JSON an error would be an empty record.
    text = masked(failure instanceof Error ? { name: failure.name, message: failure.message } : failure);
  } catch {
    text = "(the failure contains itself)";
  }
  logger.warn(`Request failed to ${maskCredentials(url)}: ${text}`, statusOf(failure));
}

/** For a developer's `fetchWrappers`: logs requests and responses without credentials, and changes nothing in them. */
export const wrapFetchWithLogging =
  (fetch: EngagementFetch): EngagementFetch =>
  async (url, request) => {
    logger.info(curlCommand(url, request));
    try {
      const response = await fetch(url, request);
      await logResponse(response);
      return response;
    } catch (failure) {
      logFailure(url, failure);
      throw failure;
    }
  };
