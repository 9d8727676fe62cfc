import { errorCodeOf } from "../app/shared/errorCodeOf";

const NO_CONNECTION = "1";

/**
 * Whether a failed request may have been carried out all the same. A failure without a code is not the gateway's own,
 * such as the time-out page of a proxy.
 */
export const isUnanswered = (failure: unknown) => (errorCodeOf(failure) ?? NO_CONNECTION) === NO_CONNECTION;
