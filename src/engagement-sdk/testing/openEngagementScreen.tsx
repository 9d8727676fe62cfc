import { act, render } from "@testing-library/react-native";
import { createContext, type EffectCallback, type ReactElement, useContext, useEffect } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { EngagementFetch, EngagementRequest } from "../api/EngagementFetch";
import { Language } from "../content/Language";
import { Engagement } from "../core/Engagement";
import type { EngagementConfig, Move, Params } from "../core/EngagementConfig";
import { EngagementSDK } from "../core/EngagementSDK";
import { useGeneration } from "../core/hooks";
import { OwnRoute } from "../core/navigation/routeHooks";
import {
  linkSampleTracker,
  resetWalkthrough,
  sampleClip,
  samplePicture,
  unlinkMockTracker,
  walkthroughFetch,
} from "../mocks/walkthrough";
import { EngagementFeatures } from "../model/EngagementFeatures";
import { defaultServiceParams } from "../model/ServiceParams";
import type { SsoPayload } from "../model/SsoPayload";
import { respond } from "../services/testing/startServices";

export { inTurn, lateAnswer, withStatus } from "../services/testing/startServices";

export interface SentRequest extends EngagementRequest {
  /** "METHOD url" */
  line: string;
  /** The parsed body. */
  record: unknown;
}

/** A record, a `Response`, or a function that gives either, or a promise of one. Undefined is the sample answer. */
type Answer = object | ((request: SentRequest) => unknown);

export interface Options {
  /** The first one whose key occurs in "METHOD url" is taken, and the sample answer without one. Read at each request. */
  answers?: Record<string, Answer>;
  /** Laid over the configuration. */
  config?: Partial<EngagementConfig>;
  /** `brandFeatures` without it. */
  features?: readonly EngagementFeatures[];
  language?: Language;
}

/** What the app switches on. */
export const brandFeatures = (
  [
    "ACTION_PLANS",
    "BADGES",
    "DEVICE_SOURCE",
    "DISABLE_MISSING_STEPS_MESSAGE",
    "HEALTH_NEWS",
    "INTERESTS",
    "NON_MONETARY_REWARDS",
    "PROGRAMS",
    "PROGRAMS_CHOOSE_HEALTHY",
    "PROGRAMS_WEBMD_HEALTH_RISK",
    "PROGRAMS_YOUR_CARE",
    "REWARDS_BENEFIT_HUB",
    "SUPPORT_STATUS_BAR",
    "VODU_MANAGE_MY_REWARDS",
    "YOUR_HEALTH",
  ] as const
).map((name) => EngagementFeatures[name]);

export const lostConnection = () => Promise.reject({ errorCode: "1" });

/** A new SDK for the member "m1", on a host that records what it is asked for. The base paths are "api" and "content". */
export function startSdk({ answers = {}, config, features = brandFeatures, language = Language.EN }: Options = {}) {
  const sent: SentRequest[] = [];
  const moves: (Partial<Move> & { type: "navigate" | "pop" | "push" | "replace" })[] = [];
  const tracked: unknown[][] = [];
  const opened: SsoPayload[] = [];
  const back: { handler?: () => void } = {};

  const swaggerFetchAPI: EngagementFetch = async (url, request = {}) => {
    const call = { ...request, line: `${request.method} ${url}`, record: request.body && JSON.parse(request.body) };
    sent.push(call);
    const given = Object.entries(answers).find(([key]) => call.line.includes(key))?.[1];
    const answer = await (typeof given === "function" ? given(call) : given);
    if (answer !== undefined) return respond(answer);
    return walkthroughFetch(url, { ...request, headers: { "x-kwex-language": sdk.locale.value, ...request.headers } });
  };

  for (const channel of ["debug", "info"] as const) jest.spyOn(console, channel).mockImplementation(() => {});
  resetWalkthrough();
  Engagement.instance = undefined;
  const sdk: EngagementSDK = EngagementSDK.initialize({
    analyticsTrackAction: (...event) => tracked.push(event.slice(0, event[3] ? 4 : event[2] ? 3 : 2)),
    brightcove: { accountId: "account", policyKey: "key" },
    createStackNavigator: () => () => null,
    features,
    getDamImage: (name) => `dam/${name}`,
    getImage: (name) => `image/${name}`,
    getSemImage: (name) => `sem/${name}`,
    language,
    navigation: {
      getNavigationParams: ({ route }) => ({ ...route.params }),
      navigate: (move) => moves.push({ type: "navigate", ...move }),
      pop: () => moves.push({ type: "pop" }),
      push: (move) => moves.push({ type: "push", ...move }),
      replace: (move) => moves.push({ type: "replace", ...move }),
      setBackHandler: (_route, handler) => Object.assign(back, { handler }),
    },
    samples: {
      clip: sampleClip,
      linkTracker: linkSampleTracker,
      picture: samplePicture,
      unlinkTracker: unlinkMockTracker,
    },
    serviceParams: {
      ...defaultServiceParams,
      basePath: "api",
      contentPath: "content",
      mbrUid: "m1",
      stateLob: "MOMCD",
    },
    ssoNavigate: async (payload) => void opened.push(payload),
    swaggerFetchAPI,
    useNavFocusEffect,
    ...config,
  });

  return {
    moves,
    /** The payloads of `ssoNavigate`. */
    opened,
    /** The phone's back button. */
    pressBack: () => act(() => void (back.handler ?? sdk.navigateBack)()),
    sdk,
    sent,
    /** The requests whose "METHOD url" holds a text. */
    sentTo: (part: string) => sent.filter(({ line }) => line.includes(part)),
    /** The arguments of each `track`. */
    tracked,
  };
}

/** Renders a screen or card, focused, on `startSdk`. Moves are only recorded: `show` opens the next screen. */
export function openEngagementScreen(
  element: ReactElement,
  { params, ...options }: Options & { params?: Params } = {},
) {
  const started = startSdk(options);
  let visit = { element, route: { key: "1", name: "screen", params } };
  const draw = (isFocused: boolean) => (
    <SafeAreaInsetsContext value={noInsets}>
      <Focus value={isFocused}>
        <OwnRoute key={visit.route.key} value={visit.route}>
          <Restarting>{visit.element}</Restarting>
        </OwnRoute>
      </Focus>
    </SafeAreaInsetsContext>
  );
  // Queries begin at the outermost component, which must outlive the screens that `show` replaces.
  const { rerender, unmount } = render(draw(true), { wrapper: ({ children }) => children });

  return {
    ...started,
    /** Takes the screen off the stack. */
    close: unmount,
    /** Another screen covers this one and closes again; `changes` are laid over the parameters. */
    comeBack(changes?: Params) {
      rerender(draw(false));
      if (changes) visit = { ...visit, route: { ...visit.route, params: { ...visit.route.params, ...changes } } };
      rerender(draw(true));
    },
    /** Another screen covers this one. */
    leave: () => rerender(draw(false)),
    /** Closes the screen and opens another one, with the same view-models and sample member. */
    show(next: ReactElement, nextParams?: object) {
      visit = { element: next, route: { key: `${visit.route.key}+`, name: "screen", params: nextParams as Params } };
      rerender(draw(true));
    },
  };
}

const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };

const Focus = createContext(true);

function useNavFocusEffect(effect: EffectCallback) {
  const isFocused = useContext(Focus);
  useEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
}

/** As in the stack, a screen begins anew with new view-models. */
const Restarting = ({ children }: { children: ReactElement }) => (
  <Focus key={useGeneration()} value={useContext(Focus)}>
    {children}
  </Focus>
);
