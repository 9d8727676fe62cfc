/*
 * Runs answer headers through the session handler and checks which fields they replace and which
 * they leave alone, then checks the cookie text meant for the web view. Every row begins with the
 * same seeded session, so a kept value can be told from an emptied one. A row names just the
 * fields it is about, as toMatchObject ignores the rest.
 */
import { SessionHandler } from "./SessionHandler";

const token = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.x`;
const bothClaims = token({ yvuToken: "yvu", xKwexToken: "kwex" });

// A zuv-token shuts out the plain headers even when it holds no claims: the yvu-token "no" is
// ignored, and t and y stay. Without a zuv-token, yvu-token also serves as token when no kwex
// header is there.
test.each([
  ["nothing", {}, { cookie: "SMSESSION=1", token: "t", yvuToken: "y", zuvsmc: "z", zuvToken: "q" }],
  ["a cookie without a session", { "smsession-cookie": "other=1" }, { cookie: "SMSESSION=1" }],
  ["a new session", { "smsession-cookie": "SMSESSION=2; path=/" }, { cookie: "SMSESSION=2; path=/" }],
  ["a token between blanks", { "x-kwex-token": " t2 " }, { token: "t2", yvuToken: "y" }],
  ["a yvu token alone", { "yvu-token": "y2" }, { token: "y2", yvuToken: "y2" }],
  [
    "a token with claims beside plain ones",
    { "zuv-token": bothClaims, "yvu-token": "no", "X-KWEX-Token": "no" },
    { token: "kwex", yvuToken: "yvu", zuvToken: bothClaims },
  ],
  ["a token without claims", { "zuv-token": token({}), "yvu-token": "no" }, { token: "t", yvuToken: "y" }],
  ["a token that can't be read", { "zuv-token": "?" }, { token: "t", yvuToken: "y", zuvToken: "?" }],
])("an answer with %s", (_kind, headers, session) => {
  const handler = new SessionHandler();
  Object.assign(handler, { cookie: "SMSESSION=1", token: "t", yvuToken: "y", zuvsmc: "z", zuvToken: "q" });
  handler.handleSession(headers);
  expect(handler).toMatchObject(session);
});

test("the web view gets the session cookie without its attributes", () => {
  const info = jest.spyOn(console, "info").mockImplementation(() => {});
  const handler = new SessionHandler();
  expect(handler.siteminderSession).toBeUndefined();
  expect(info).toHaveBeenCalledTimes(1);
  // Only semicolons split the text, so the second = stays in the value.
  handler.handleSession({ "smsession-cookie": "SMSESSION=a=b; path=/; domain=.example.com" });
  expect(handler.siteminderSession).toBe("SMSESSION=a=b");
});
