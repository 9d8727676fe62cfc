/*
 * Builds an app context for showing components without a backend. State changes are real: the
 * actions pass their reducers to one AppStore, and the `state` getter reads from that same store.
 * Navigation, analytics, surveys and logging end in console output, and service calls resolve to
 * an empty list.
 */
import type { AppContextInterface } from "../app/base/AppContextInterface";
import { merge } from "../app/shared/merge";
import { type AppState, getInitialAppState } from "../app/state/AppState";
import { createAppStateActions } from "../app/state/AppStateActions";
import { AppStore } from "../app/state/AppStore";
import { ZelbronaImageFactory } from "../brand/images/ZelbronaImageFactory";
import { colorSchema } from "../brand/theme/colorSchema";
import { getIcon } from "../brand/theme/getIcon";
import { styleOverrides as brandStyleOverrides } from "../brand/theme/styleOverrides";
import { buildLabelTree } from "../labels";
import type { Languages } from "../types";
import { styleOverrides } from "../ui/theme/styleOverrides";

/**
 * Takes the label first and returns the function that logs, so report("event") can stand in for a
 * one-argument method. Further arguments are dropped.
 */
const report = (what: string) => (value: unknown) => console.info(what, value);

/** The app's real texts, look and state around services that do nothing but tell the console. */
export function galleryContext(language: Languages): AppContextInterface {
  const state = getInitialAppState(language);
  // The spread is shallow: this memberContext replaces the initial one whole instead of being
  // merged into it.
  const store = new AppStore<AppState>({ ...state, memberContext: { memberInfo: { firstName: "maria" } } });
  const logger = { error: report("error"), info: report("info"), warn: report("warn") };
  const context = {
    appStateActions: createAppStateActions({
      onLogout: () => {},
      // The label is not used here; the reducer and its values go straight to the store.
      updateAppState: (_label, reducer, ...values) => store.update(reducer, ...values),
    }),
    colorSchema,
    content: { deeplinks: {} },
    features: { isRendered: () => true },
    labels: buildLabelTree(language),
    logger,
    // A getter, so each read gives the store's present state. A plain property would keep the
    // state from the time the context was built.
    get state() {
      return store.state;
    },
    store,
    styleOverrides: merge(styleOverrides(colorSchema), brandStyleOverrides(colorSchema)),
    getAnalyticsService: () => ({ track: report("event") }),
    getComponentOverride: () => undefined,
    getIcon,
    getImage: ZelbronaImageFactory.createImage,
    getNavigationHandler: () => ({
      getParams: () => ({}),
      navigate: report("navigation"),
      navigateBack: () => report("navigation")("back"),
      setParams: report("parameters"),
    }),
    // An empty list does for an empty record too.
    getServiceExecutor: () => ({ execute: async () => [] }),
    getSurveyService: () => ({ launchSurvey: report("survey") }),
  };
  // The cast goes through unknown, so the compiler won't report a member of AppContextInterface
  // that is absent here. A component that needs another member needs it added above.
  return context as unknown as AppContextInterface;
}
