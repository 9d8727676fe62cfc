/*
 * Checks how the SDK object takes configurations and what each one does to the values derived from
 * it, to the requests it sends and to the view-models it keeps. Most tests start an SDK with
 * canned answers, change its configuration and compare what was rebuilt with what stayed the same
 * object. The last one mounts a small screen, to follow a view-model through focus, new parameters
 * and a cleared cache.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import type { EngagementFetch } from "../api/EngagementFetch";
import { Language } from "../content";
import { EngagementFeatures } from "../model/EngagementFeatures";
import { defaultServiceParams } from "../model/ServiceParams";
import { openEngagementScreen, startSdk } from "../testing/openEngagementScreen";
import { CardType } from "../view-models/dashboard/ManageMyHealthHeaderViewModel";
import { AbstractViewModel } from "./AbstractViewModel";
import type { EngagementConfig } from "./EngagementConfig";
import { EngagementSDK } from "./EngagementSDK";
import { useNavFocusEffect } from "./hooks";
import type { EngagementRoutes } from "./navigation/EngagementRoutes";
import { useNavigationParams } from "./navigation/routeHooks";
import { useViewModel } from "./useViewModel";

// Without this, the silenced `console.warn` of one test would stay silent in those after it.
afterEach(() => jest.restoreAllMocks());

test("only the first `initialize` counts, and an incomplete configuration changes nothing", () => {
  const { sdk } = startSdk();
  const { config } = sdk;
  expect(EngagementSDK.initialize({ ...config, language: Language.ES })).toBe(sdk);
  // A key given as `undefined` still overwrites the current one when the changes are spread, so
  // the setter sees it missing and throws before it publishes.
  expect(() => sdk.updateConfig({ swaggerFetchAPI: undefined })).toThrow("with a service provider");
  expect(() => sdk.updateConfig({ serviceParams: undefined })).toThrow("with service parameters");
  expect(sdk.config).toBe(config);
});

test("each configuration brings texts, colours, features and services that have kept nothing", async () => {
  const { sdk, sent } = startSdk({ answers: { ENGAGE_BADGES_V1: { title: "Badges" } } });
  const read = () => sdk.services.value.badgesContentService.getContent();
  await read();
  // Answered from what the service kept: three reads in this test make two requests, one for each
  // language.
  await read();
  sdk.updateConfig({
    colorSchemeOverrides: { dashboard: { header: { backgroundColor: "#511284" } } },
    contentOverrides: { dashboard: { yourHealth: { title: "Suyo" } } },
    features: undefined,
    language: Language.ES,
  });
  await read();

  expect(sent.map(({ headers }) => headers?.["Accept-Language"])).toEqual(["EN", "ES"]);
  // The override replaces one title, while the header beside it still comes from the Spanish
  // texts.
  expect(sdk.content.value.dashboard).toMatchObject({
    labels: { header: "Mi panel de salud" },
    yourHealth: { title: "Suyo" },
  });
  expect(sdk.styles.value.dashboardHeader.headerContainer.backgroundColor).toBe("#511284");
  expect(sdk.features.value.size).toBe(0);
});

test("the last fetch wrapper is outermost, and a host's service replaces one entry", async () => {
  const marking =
    (mark: string) =>
    (fetch: EngagementFetch): EngagementFetch =>
    (url, request) =>
      fetch(url + mark, request);
  const inAppService = {} as never;
  const { sdk, sent } = startSdk({
    answers: { ENGAGE_BADGES_V1: { title: "Badges" } },
    config: { fetchWrappers: [marking("-a"), marking("-b")], serviceOverrides: { inAppService } },
  });
  await sdk.services.value.badgesContentService.getContent();
  // `-b` wraps `-a`, so it runs first and adds its mark before handing the address inwards.
  expect(sent[0].line).toBe("GET content/ENGAGE_BADGES_V1-b-a");
  expect(sdk.services.value.inAppService).toBe(inAppService);
});

test("parameters without paths are taken with a warning; `updateServiceParams` brings the default paths back", () => {
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  const { sdk } = startSdk();
  // The empty `programsGraphql` brings the second warning, and its return to the default shows
  // later that the paths were replaced.
  const serviceEndpointPaths = { engageMessageGraphql: "", programsGraphql: "" };
  sdk.updateConfig({ serviceParams: { ...sdk.serviceParams, contentPath: "", serviceEndpointPaths } });
  expect(warn.mock.calls.flat()).toEqual([
    "Engagement config updated with missing contentPath",
    "Engagement config updated with missing programsGraphql",
  ]);
  // Lays the change over the current parameters, so the empty `contentPath` survives; only the
  // endpoint paths go back to their defaults.
  sdk.updateServiceParams({ mbrUid: "m2" });
  expect(sdk.serviceParams).toMatchObject({
    basePath: "api",
    contentPath: "",
    mbrUid: "m2",
    serviceEndpointPaths: defaultServiceParams.serviceEndpointPaths,
  });
});

function Probe({ loads }: { loads: unknown[] }) {
  const [viewModel, { showHeader }] = useViewModel("manageMyHealthHeader");
  const { query } = useNavigationParams<EngagementRoutes.HEALTH_NEWS_SEARCH_RESULTS>();
  // The query is the effect's only dependency, so `loads` gains an entry per focus or new query,
  // not per render.
  useNavFocusEffect(() => {
    loads.push(query);
    viewModel.setHeaderVisibilityFor(CardType.PDQ, true);
  }, [query]);
  return <Text>{`PDQ ${showHeader.PDQ}, CMR ${showHeader.CMR}`}</Text>;
}

describe("view-models", () => {
  class Counting extends AbstractViewModel<{ count: number }> {
    /**
     * Set only after the base constructor has run. The state would start with `undefined` if that
     * constructor asked for it, rather than the first read of `uiState`.
     */
    private readonly first = 3;
    getInitialState() {
      return { count: this.first };
    }
  }

  // Each row makes its changes from the current configuration and says whether the view-model
  // survives them. The JSON copy is equal but another object, so parameters must be compared by
  // value.
  test.each<[string, (config: EngagementConfig) => Partial<EngagementConfig>, boolean]>([
    ["equal parameters", ({ serviceParams }) => ({ serviceParams: JSON.parse(JSON.stringify(serviceParams)) }), true],
    ["other features and texts", () => ({ contentOverrides: {}, features: [EngagementFeatures.BADGES] }), true],
    ["empty overrides", () => ({ serviceOverrides: {}, viewModelOverrides: {} }), true],
    ["another member", ({ serviceParams }) => ({ serviceParams: { ...serviceParams, mbrUid: "m2" } }), false],
    ["another language", () => ({ language: Language.ES }), false],
    ["another service", () => ({ serviceOverrides: { inAppService: {} as never } }), false],
  ])("are kept or dropped with %s", (_, change, isKept) => {
    const { sdk } = startSdk();
    const before = sdk.getViewModel("dashboard");
    sdk.updateConfig(change(sdk.config));
    // Compares identity, as a rebuilt view-model could hold an equal state.
    expect(sdk.getViewModel("dashboard") === before).toBe(isKept);
  });

  test("a host's class takes a key, and its first state may come from its fields; an unknown key fails", () => {
    // The cast is needed because `Counting` lacks the members of the dashboard's own view-model.
    const { sdk } = startSdk({ config: { viewModelOverrides: { dashboard: () => Counting } as never } });
    expect(sdk.getViewModel("dashboard").state).toEqual({ count: 3 });
    expect(() => sdk.getViewModel("unknown" as never)).toThrow("unknown");
  });

  test("a screen loads at each focus, with new parameters, and into the new view-model after a clear", () => {
    const loads: unknown[] = [];
    const { comeBack, sdk } = openEngagementScreen(<Probe loads={loads} />, { params: { query: "a" } });
    // The probe never sets CMR itself, so this flag tells whether the same view-model is still in
    // use.
    act(() => sdk.getViewModel("manageMyHealthHeader").setHeaderVisibilityFor(CardType.CMR, true));
    // Other features keep the view-model and cause no load: the next entry in `loads` comes from
    // the return to the screen.
    act(() => sdk.updateConfig({ features: [] }));
    comeBack({ query: "b" });
    screen.getByText("PDQ true, CMR true");

    // Another language drops the view-model. The new one starts without CMR, and PDQ is true again
    // only because the probe's effect ran once more, which adds the second "b".
    act(() => sdk.updateConfig({ language: Language.ES }));
    screen.getByText("PDQ true, CMR false");
    expect(loads).toEqual(["a", "b", "b"]);
  });
});
