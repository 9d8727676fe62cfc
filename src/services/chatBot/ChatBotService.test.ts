import { ASK_PELORA } from "../../network/endpoints";
import { testExchanges } from "../testing/testExchanges";

testExchanges([
  { execute: ASK_PELORA, payload: { message: "talk to an agent" }, gives: { action: "START_LIVE_CHAT" } },
]);
