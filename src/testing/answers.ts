import type { HttpRequest } from "../platform/http";

export interface Sent extends HttpRequest {
  /** The request's name in the catalogue, such as "GET_ID_CARDS". */
  name: string;
  /** The values for the placeholders of its path. */
  params: Record<string, unknown>;
  /** The parsed body. */
  record?: unknown;
  /** Method and path, such as "GET secure/idcard". */
  request: string;
}

/** The gateway's record, a `Refusal` or `lostConnection`; or a promise of one, or a function that gives any of these. */
export type Answer = ((sent: Sent) => unknown) | NonNullable<unknown> | null | undefined;

/** By the request's name, or by method and path. Read at each request, so a test may change them as it goes. */
export type Answers = Record<string, Answer>;

/** An answer of the gateway that turns a request down. */
export class Refusal {
  constructor(readonly errorCode: string) {}
}

/** No answer comes: the request fails as it does without a network. */
export const lostConnection = Object.freeze({});

/** One answer for each request in turn; the last one stays. */
export function inTurn(...answers: Answer[]) {
  return (sent: Sent) => {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    return typeof answer === "function" ? answer(sent) : answer;
  };
}

/** An answer that keeps its request waiting until the test calls `arrive`. */
export function lateAnswer() {
  let arrive: (answer?: unknown) => void = () => {};
  const answer = new Promise((resolve) => (arrive = resolve));
  return Object.assign(answer, { arrive });
}
