import { describeFailure } from "./describeFailure";
import { errorCodeOf } from "./errorCodeOf";

/** Logs what is no failed request, which the executor has reported. Tests listen for this line, and fail. */
export function reportBug(failure: unknown) {
  const isRequest = !(failure instanceof Error) && errorCodeOf(failure);
  if (!isRequest) console.error("a handler failed", __DEV__ ? failure : describeFailure(failure));
}
