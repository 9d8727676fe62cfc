export interface FailureKind {
  /** The host's code, such as "engage.healthnews.404". */
  code?: string;
  name?: string;
  /** The HTTP status. */
  status?: number;
}

/**
 * What kind of failure a request ended in: a response, the host's error record or an Error. This much may go into a
 * log; the rest may quote a member's data.
 */
export function describeFailure(failure: unknown): FailureKind {
  const { code, httpStatus, name, status } = Object(failure);
  return {
    code: code == null ? undefined : String(code),
    name: typeof name === "string" ? name : undefined,
    status: Number(httpStatus ?? status) || undefined,
  };
}
