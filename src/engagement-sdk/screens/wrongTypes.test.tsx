/*
 * Draws each listed screen with good answers, then once more for every field found in those
 * answers, with that one field given a wrong type, and collects the draws that end in the
 * dashboard's warning. `answers` holds what the mock server said for each URL, and `odd` names the
 * one URL whose answer is replaced. `damaged` lives on between the cases, so a later screen skips
 * the answers that an earlier one has tried, and the order of the table decides which screen tests
 * them.
 */
import { act } from "@testing-library/react-native";
import { findFields, swap } from "../../testing/fieldsOf";
import type { EngagementFetch } from "../api/EngagementFetch";
import { EngagementRoutes as Routes } from "../core/navigation/EngagementRoutes";
import { walkthroughFetch } from "../mocks/walkthrough";
import { allFeatures, EngagementFeatures } from "../model/EngagementFeatures";
import { EAT_HEALTHY } from "../testing/actionPlans";
import { openEngagementScreen } from "../testing/openEngagementScreen";
import { allScreens } from "./allScreens";
import { ScreenGuard } from "./common/status/ScreenGuard";

jest.mock("../utils/wait", () => ({ wait: async () => {} }));

const features = allFeatures.filter((feature) => feature !== EngagementFeatures.SMART_REWARDS);
/** Of the dashboard's cards those whose answers no other screen asks for. */
const cards = [
  EngagementFeatures.ACTION_PLANS,
  EngagementFeatures.ACTIONPLAN_INAPP_MODAL,
  EngagementFeatures.CAREPLAN,
  EngagementFeatures.CLINICALQUESTIONNAIRE,
  EngagementFeatures.CLINICALQUESTIONNAIRE_GIT_SCHEDULING,
  EngagementFeatures.INTERESTS,
];

/** An answer is damaged on the first screen that asks for it. */
const damaged = new Set<string>();

const drawn = () =>
  act(async () => {
    // An answer can lead to a further request, so one turn of the event loop may not be enough for
    // a screen to settle.
    for (let turn = 0; turn < 3; turn++) await new Promise(setImmediate);
  });

test.each<[keyof typeof allScreens, object]>([
  [Routes.ACTION_PLAN_PROGRESS, {}],
  [Routes.ACTION_PLAN_CHALLENGE, { challengeId: "CL0041130" }],
  [Routes.ACTION_PLAN_MEALPLAN, { mealPlanId: "SimpleMeals-5day" }],
  [Routes.HEALTH_NEWS_DETAIL_ARTICLE, { topicId: "CL0040101" }],
  [Routes.HEALTH_NEWS_DETAIL_VIDEO, { topicId: "CL0040201" }],
  [Routes.HEALTH_NEWS_DETAIL_RECIPE, { topicId: "REC0040301" }],
  [Routes.HEALTH_NEWS_FEED, {}],
  [Routes.HEALTH_NEWS_SEARCH_RESULTS, { query: "lentil" }],
  [Routes.PROGRAM_DETAIL, { programId: "WBC" }],
  [Routes.PROGRAMS_DASHBOARD, {}],
  [Routes.CANCER_PROGRAM, {}],
  [Routes.PHG_PROGRAM, {}],
  [Routes.BADGES_ABOUT, {}],
  [Routes.REWARDS_DOLLARS_EARN, {}],
  [Routes.REWARDS_DOLLARS_ACTIVITIES, {}],
  [Routes.REWARDS_POINTS_HOW, {}],
  [Routes.REWARDS_POINTS_ACTIVITIES, { milestoneCd: "KVO100" }],
  [Routes.SELF_REPORTED, { activityId: "BIOMETRICS" }],
  [Routes.MANAGE_DEVICE_LANDING, {}],
  [Routes.CAREPLAN_START, {}],
  [Routes.DIGITAL_QUESTIONNAIRE, { index: 0, questionnaireId: "Questionnaire_22" }],
  [Routes.CPCC_SCHEDULE_APPOINTMENT, { id: "CPCC_GIT" }],
  [Routes.DASHBOARD, {}],
])(
  "%s is drawn whatever type a field of its answers has",
  async (route, params) => {
    jest.spyOn(console, "error").mockImplementation(() => {});
    const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
    const answers = new Map<string, unknown>();
    let odd: { answer?: unknown; url?: string } = {};
    const swaggerFetchAPI: EngagementFetch = async (url, request) => {
      if (!answers.has(url)) answers.set(url, await (await walkthroughFetch(url, request)).json());
      // A real `Response` for each of these many requests would be slow.
      return { json: async () => (url === odd.url ? odd.answer : answers.get(url)), status: 200 } as Response;
    };
    const Content = allScreens[route]();
    const { sdk } = openEngagementScreen(
      <ScreenGuard>
        <Content />
      </ScreenGuard>,
      { config: { swaggerFetchAPI }, features: route === Routes.DASHBOARD ? cards : features, params: { ...params } },
    );
    await sdk.services.value.actionPlansService.registerActionPlan(EAT_HEALTHY);
    // The map is keyed by URL alone, so answers read before the registration would otherwise be
    // served again and hide the new plan.
    answers.clear();
    await act(async () => sdk.startOver());
    await drawn();

    const faults: string[] = [];
    // A copy, because a redraw may add URLs to the map while the loop runs.
    for (const [url, answer] of [...answers]) {
      // Drops the query unless it contains `op=`: `plans?stateCd=NY` counts as `plans`, while
      // `graphql?op=membermessaging` stays whole, so that operations at one address are told
      // apart.
      const kind = url.replace(/\?(?!.*op=).*/, "");
      if (damaged.has(kind)) continue;
      damaged.add(kind);
      for (const [field, { path, value }] of findFields(answer)) {
        // A string becomes an object and anything else a string, so the type changes in either
        // case.
        odd = { answer: swap(answer, path, typeof value === "string" ? { text: value } : "wrong"), url };
        await act(async () => sdk.startOver());
        await drawn();
        if (warn.mock.calls.some(([text]) => text === "unable to draw a dashboard screen"))
          faults.push(`${url}: ${field}`);
        // Without this, one field's warning would be counted against the fields after it too.
        warn.mockClear();
      }
    }
    expect(faults).toEqual([]);
  },
  300_000,
);
