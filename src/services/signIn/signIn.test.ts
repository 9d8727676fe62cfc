/*
 * Runs the sign-in steps through started services and checks what is sent, which events go out,
 * and what happens to the session token. The session must change only when a member is fully
 * signed in, and a failed sign-in must leave no event behind. Answers are queued in the order in
 * which the steps will ask for them.
 */
import {
  EMULATE,
  KEEP_ALIVE,
  LOGIN,
  LOGIN_SECURITY_QUESTIONS,
  LOGOUT,
  MULTIFACTOR_LOGIN,
  OTP_LOGIN,
  PELORA_OTP_LOGIN,
  VALIDATE_OTP_LOGIN,
} from "../../network/endpoints";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const code = { subType: "TEXT", type: "PHONE", value: "555-0100" };

// Both code endpoints must post the same body to the same address.
testExchanges([
  { execute: OTP_LOGIN, payload: code, sends: "POST public/auth/v2/otp-request", body: code, answer: "sent" },
  { execute: PELORA_OTP_LOGIN, payload: code, sends: "POST public/auth/v2/otp-request", body: code },
  { execute: LOGOUT, sends: "POST secure/logout", body: {} },
  { execute: KEEP_ALIVE, sends: "GET KEEP_ALIVE" },
]);

const credentials = { password: "p", pingCookie: "c", username: "maria" };

// Each endpoint is tried with the switch on and off, since the switch and not the endpoint must
// decide.
test.each([LOGIN, MULTIFACTOR_LOGIN])("the switch of the second factor decides how $name signs in", async (login) => {
  const withSecondFactor = startServices();
  await withSecondFactor.execute(login, credentials);
  expect(withSecondFactor.sent).toMatchObject([{ request: "POST public/auth/v2/login", record: credentials }]);

  const without = startServices({ isTwoFactorEnabled: false });
  await without.execute(login, credentials);
  expect(without.sent).toMatchObject([{ request: "POST LOGIN" }]);
  // The exact match proves that the password sign-in leaves out `pingCookie`.
  expect(without.sent[0].record).toEqual({ password: "p", username: "maria" });
});

describe("a sign-in that needs a second factor", () => {
  // This suggested action is what makes `multifactorRequired` true.
  const member = { stateLob: "GAMCD", threatAssessment: { suggestedAction: "2ndFactor" }, yvuToken: "token" };

  test("keeps the session's values until the member has passed it", async () => {
    const handleYvuToken = jest.fn();
    const { answer, events, execute, session } = startServices({ handleYvuToken });
    session.token = "before";
    // The first answer is for the login, the second for the code check; the second carries no
    // token.
    answer(member, { stateLob: "GAMCD" });

    const first = await execute(LOGIN, credentials);
    expect(first).toMatchObject({ multifactorRequired: true, stateLob: "GA" });
    // The login alone must not touch the session, because the member still owes a code.
    expect(session.token).toBe("before");

    const second = await execute(VALIDATE_OTP_LOGIN, { passcode: "123456", saveCookie: true, username: "maria" });
    // Passing the check calls `onLogin`, after which the old token is gone.
    expect(session.token).toBe("");
    // LOGIN_COMPLETE is published twice, once for each step, and the first still says that a
    // factor is required.
    expect(events).toEqual([first, second].map((payload) => ({ action: ServiceActions.LOGIN_COMPLETE, payload })));
    // The handler runs for each answer, even for the one without a token.
    expect(handleYvuToken.mock.calls).toEqual([["token"], [undefined]]);
  });

  test("takes the answer to a security question without blanks, and no password", async () => {
    const { execute, sent } = startServices();
    // The blanks around Rex are trimmed, the id 7 turns from text into a number, and password and
    // user name are left out.
    const payload = { answer: " Rex ", password: "p", questionId: "7", saveCookie: false, username: "maria" };
    await execute(LOGIN_SECURITY_QUESTIONS, payload);
    expect(sent[0].record).toEqual({ questionAnswers: [{ answer: "Rex", questionId: 7 }], saveCookie: false });
  });
});

test("an associate's sign-in sends the caller's headers and keeps the session's values", async () => {
  const { events, execute, sent, session } = startServices();
  session.token = "associate";
  await execute(EMULATE, { returnToken: true }, { headers: { SMUSER: "a1" } });
  expect(sent).toMatchObject([{ headers: { SMUSER: "a1" }, record: { returnToken: true } }]);
  // Emulation never calls `onLogin`, so the associate's own token survives.
  expect(session.token).toBe("associate");
  expect(events).toHaveLength(1);
});

// The last column counts tokens handed on. A temporary password gives 1, because the token is
// passed on before the answer is refused; a refusal by the gateway gives 0, because no member is
// ever read.
test.each([
  ["a temporary password", { forceReset: true, stateLob: "GAMCD", yvuToken: "t" }, { code: "auth.401.06" }, 1],
  ["a refusal", new Failure({ errorCode: "auth.401.00" }), { errorCode: "auth.401.00" }, 0],
])("%s signs nobody in", async (_name, refusal, failure, tokens) => {
  const handleYvuToken = jest.fn();
  const { answer, events, execute, session } = startServices({ handleYvuToken });
  session.token = "before";
  answer(refusal);
  await expect(execute(LOGIN, credentials)).rejects.toEqual(failure);
  expect([events.length, session.token, handleYvuToken.mock.calls.length]).toEqual([0, "before", tokens]);
});
