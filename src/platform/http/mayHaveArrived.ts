const NO_ANSWER = "1";

/**
 * Whether a write that failed may have been carried out all the same: nothing came back, or nothing that can be read, or
 * the server failed after it had taken the request. Takes what the provider fails with, a response, or any other error.
 */
export function mayHaveArrived(failure: unknown): boolean {
  const { code, errorCode = code, httpStatus } = Object(failure);
  const status = failure instanceof Response ? failure.status : httpStatus;
  return status ? status >= 500 : errorCode == null || errorCode === NO_ANSWER;
}
