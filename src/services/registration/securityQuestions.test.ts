/*
 * Checks username validation and the security questions through the assembled services. The
 * exchanges cover bodies and results, and the last test counts requests to prove what the caches
 * keep and what an update clears.
 */
import {
  GET_SECURITY_QUESTIONS_PROFILE,
  GET_SECURITY_QUESTIONS_REGISTRATION,
  UPDATE_SECURITY_QUESTIONS,
  VALIDATE_USERNAME,
} from "../../network/endpoints";
import { http } from "../../platform/http";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const usernamePath = "POST public/registration/username/validation";

// The password in the first payload must not be sent. The saved answer keeps its blanks, unlike
// the one sent with a registration.
testExchanges([
  {
    execute: VALIDATE_USERNAME,
    when: "of a taken name",
    payload: { password: "not sent", username: "maria" },
    sends: usernamePath,
    body: { username: "maria" },
    answer: { usernameSuggestions: ["maria1", "maria2"] },
    gives: ["maria1", "maria2"],
  },
  { execute: VALIDATE_USERNAME, when: "of nothing", sends: usernamePath, body: {}, answer: null, gives: [] },
  {
    execute: UPDATE_SECURITY_QUESTIONS,
    payload: [{ answer: " Rex ", id: "7", question: "First pet?" }],
    sends: "POST secure/profile/securityQuestions",
    body: { questionAnswers: [{ answer: " Rex ", question: "First pet?" }] },
    answer: "",
  },
  {
    execute: GET_SECURITY_QUESTIONS_PROFILE,
    when: "of an answer without questions",
    payload: "EN",
    sends: "GET secure/security/getquestions",
    gives: [],
  },
]);

test("a free name gives the bare answer", async () => {
  const { execute } = startServices();
  const free = { status: 204, headers: {}, bodyString: "" };
  // The mock is set directly, since this case depends on the status 204.
  jest.mocked(http.request).mockResolvedValueOnce(free);
  expect(await execute(VALIDATE_USERNAME, { username: "maria" })).toEqual(free);
});

test("questions are read once for each use and language, until the member has chosen new ones", async () => {
  const { answer, execute, sent } = startServices();
  const readAll = async () => {
    for (const endpoint of [GET_SECURITY_QUESTIONS_REGISTRATION, GET_SECURITY_QUESTIONS_PROFILE]) {
      for (const language of ["EN", "ES", "EN"]) await execute(endpoint, language);
    }
  };
  answer({ questions: ["First pet?"] });
  await readAll();
  // Each endpoint is read for EN, ES and EN again, so two of its three reads cause a request: 2 ×
  // 2 = 4.
  expect(sent).toHaveLength(4);
  expect(await execute(GET_SECURITY_QUESTIONS_REGISTRATION, "EN")).toEqual(["First pet?"]);

  await execute(UPDATE_SECURITY_QUESTIONS, []);
  await readAll();
  // Entry 4 is the update itself. After it come only the profile's two languages, because the
  // registration lists are still cached.
  expect(sent.slice(5).map(({ request }) => request)).toEqual(Array(2).fill("GET secure/security/getquestions"));
});
