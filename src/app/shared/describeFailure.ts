/** What a log may say of a failure: its kind, never the body of an answer. */
export function describeFailure(failure: unknown): Record<string, unknown> {
  const { code, errorCode, httpStatus, name, status } = Object(failure);
  // A parser's message quotes the text that it could not read.
  const message = failure instanceof Error && name !== "SyntaxError" ? failure.message : undefined;
  return { code, errorCode, message, name, status: httpStatus ?? status };
}
