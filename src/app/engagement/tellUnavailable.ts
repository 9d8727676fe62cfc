import { findError } from "../../network/errors";
import { describeFailure } from "../shared/describeFailure";
import { ErrorModalHandler } from "../shared/handlers/ErrorModalHandler";
import type { EngagementHost } from "./EngagementHost";

/** For a pressed link that can't be followed: the member reads that the page isn't available, and the log says why. */
export function tellUnavailable(
  { content, labels, logger, state }: EngagementHost,
  reason: string,
  ...failure: unknown[]
) {
  logger.warn(reason, ...failure.map(describeFailure));
  const error = findError(content.exceptions[state.selectedLanguage], "500");
  ErrorModalHandler.show({ ...error, errorMessage: labels.inAppBrowser.unavailable }, {});
}
