/** A request lacks a parameter, and was not sent. */
export class RequiredError extends Error {
  readonly name = "RequiredError";

  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
  }
}

/** An answer came, but without what it is asked for. */
export class MalformedAnswerError extends Error {
  readonly name = "MalformedAnswerError";
}

/** The list or record that an answer is useless without. */
export function expectPart<T extends object>(part: T | null | undefined, name: string): T {
  if (typeof part !== "object" || part === null) throw new MalformedAnswerError(`The answer has no ${name}.`);
  return part;
}

export function expectList<T>(list: T[] | null | undefined, name: string): T[] {
  return expectPart(Array.isArray(list) ? list : undefined, name);
}
