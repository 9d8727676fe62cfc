/*
 * Tests the answer given on the device and, apart from it, how `ChatBotAdapter` reads a gateway's
 * action.
 */
import { ASK_PELORA } from "../../network/endpoints";
import { testExchanges } from "../testing/testExchanges";
import { ChatBotAdapter } from "./ChatBotAdapter";

testExchanges([
  { execute: ASK_PELORA, payload: { message: "talk to an agent" }, gives: { action: "START_LIVE_CHAT" } },
]);

// "MY_HEALTH_DASHBOARD" is the app's own name and not the gateway's, so it counts as unknown.
test.each([
  ["TAKE_HEALTH_RISK_SCREENER", "MY_HEALTH_DASHBOARD"],
  ["VIEW_ID_CARD", "VIEW_ID_CARD"],
  ["MY_HEALTH_DASHBOARD", "UNKNOWN"],
  [undefined, "UNKNOWN"],
])("a gateway's action %s means %s", (action, meaning) => {
  expect(ChatBotAdapter.fromDTO({ action })).toEqual({ action: meaning });
});
