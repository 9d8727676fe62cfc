/*
 * Runs the intent matcher and its similarity measure over tables, one test for each row. The
 * message rows also depend on the keywords in `chatBotIntents`, so a change there can alter the
 * expected action.
 */
import { jaroWinklerSimilarity, matchChatBotAction } from "./matchChatBotAction";

test.each([
  ["I need my id card", "VIEW_ID_CARD"],
  ["doctor card", "CHANGE_PCP"], // equally good: the earlier intent wins
  ["gift card please", "VIEW_ID_CARD"],
  ["gift cards please", "MY_HEALTH_DASHBOARD"],
  ["my docter", "CHANGE_PCP"],
  ["  MÉDICO ", "CHANGE_PCP"],
  ["quiero hablar con un agente", "START_LIVE_CHAT"],
  ["tablero de salud", "MY_HEALTH_DASHBOARD"],
  ["CHANGE_PCP", "CHANGE_PCP"],
  ["change_pcp", "UNKNOWN"],
  ["what", "UNKNOWN"],
  ["i", "UNKNOWN"],
  ["  ", "UNKNOWN"],
  ["", "UNKNOWN"],
])("'%s' asks for %s", (message, action) => {
  expect(matchChatBotAction({ message })).toEqual({ action });
});

// For "doctor" and "docter", five of six letters match: (5/6 + 5/6 + 1) / 3 = 0.8889, and four
// common first letters lift it to 0.9333. "chat" and "what" stay at 0.8333, below the accepted
// 0.85.
test.each([
  ["doctor", "docter", 0.9333],
  ["chat", "what", 0.8333],
  ["martha", "marhta", 0.9611], // two letters swapped
  ["gift cards", "gift card", 0.98],
  ["card", "", 0],
  ["id", "di", 0],
])("%s and %s are similar by %d", (first, second, similarity) => {
  // Four digits let the result differ by less than 0.00005, which the rounded table values need.
  expect(jaroWinklerSimilarity(first, second)).toBeCloseTo(similarity, 4);
});
