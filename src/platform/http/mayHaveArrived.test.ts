/*
 * Passes mayHaveArrived the kinds of failure that a write can end in, and expects false only where
 * the write was certainly refused.
 */
import { mayHaveArrived } from "./mayHaveArrived";

/**
 * The status comes last, so it wins over one in the record.
 */
const refused = (httpStatus: number, record: object = {}) => ({ ...record, httpStatus });

// A status decides before any code does: 500 and above means maybe, 422 means no. Without one,
// only a missing code or "1" means maybe.
test.each<[string, unknown, boolean]>([
  ["a refusal", refused(422, { errorCode: "pcp.422.05" }), false],
  ["a refusal without a record", refused(403), false],
  ["a status of exactly 500 with a code", refused(500, { errorCode: "500" }), true],
  ["a failure whose record has a status of its own", refused(504, { errorCode: "500", status: "error" }), true],
  ["a response", new Response("", { status: 502 }), true],
  ["a refusing response", new Response("", { status: 409 }), false],
  ["no answer", { errorCode: "1" }, true],
  ["an answer that can't be read", new SyntaxError("Unexpected token"), true],
  ["a refusal by the app itself", { code: "500" }, false],
  ["a member who is emulated", { errorCode: "emulation.500" }, false],
])("a write may have been carried out after %s: %p", (_name, failure, expected) => {
  expect(mayHaveArrived(failure)).toBe(expected);
});
