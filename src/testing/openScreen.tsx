import { act, render } from "@testing-library/react-native";
import { createRef, type ReactElement } from "react";
import { AppContext } from "../app/base/AppContext";
import type { NavigationAction } from "../app/base/AppContextInterface";
import * as changeLog from "../app/state/changeLog";
import { ZelbronaAppContext } from "../brand/ZelbronaAppContext";
import { WalkthroughMockDataService } from "../mocks/WalkthroughMockDataService";
import type { ActionParams, NavigationActionName, ParamsOf, ScreenParams } from "../navigation/actions";
import type { Answers } from "./answers";
import { recordGateway } from "./recordGateway";
import { TestRoute } from "./TestRoute";

export { inTurn, lateAnswer, lostConnection, Refusal } from "./answers";

/** What some action carries. */
type Params = ScreenParams<keyof ActionParams>;
type Prepare = (appContext: ZelbronaAppContext) => void;

interface Options {
  /** The parameters of the screen's route. */
  params?: Params;
  /** Sets state and feature flags before the first render. */
  prepare?: Prepare;
  /** Requests that `answers` doesn't name get the sample data's answer, not `{}`. Writes last until the file ends. */
  sampleData?: boolean;
}

/**
 * Renders a screen, in front and with the app's overlays, in a new application context: real state, texts and services.
 * Only the HTTP client is a recording, and moves to other screens are recorded, not made.
 */
export function openScreen(screen: ReactElement, answers: Answers = {}, options: Options | Prepare = {}) {
  const { params = {}, prepare, sampleData }: Options = typeof options === "function" ? { prepare: options } : options;
  // Requests end whenever they do; React need not be told to expect it.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const sent = recordGateway(answers, sampleData ? new WalkthroughMockDataService() : undefined);
  jest.spyOn(changeLog, "logChange").mockImplementation(() => {});
  for (const channel of ["info", "warn"] as const) jest.spyOn(console, channel).mockImplementation(() => {});

  const appContext = new ZelbronaAppContext();
  const route = { params };
  const stack = createRef<TestRoute>();
  const moves: string[] = [];
  const actions: NavigationAction[] = [];
  const navigation = appContext.getNavigationHandler();
  jest.spyOn(navigation, "navigate").mockImplementation(async (action) => {
    moves.push(action.navigationAction);
    actions.push(action);
  });
  jest.spyOn(navigation, "navigateBack").mockImplementation(() => moves.push("back") > 0);
  jest.spyOn(navigation, "getParams").mockImplementation(() => route.params);
  jest.spyOn(navigation, "setParams").mockImplementation((more) => {
    route.params = { ...route.params, ...more };
    stack.current?.forceUpdate();
  });
  prepare?.(appContext);
  const rendered = render(
    <AppContext value={appContext}>
      {appContext.getInjectedContent()}
      <TestRoute ref={stack} route={route}>
        {screen}
      </TestRoute>
    </AppContext>,
  );
  const leave = () => act(() => stack.current?.setFocused(false));

  return {
    ...rendered,
    appContext,
    /** The actions raised so far; "back" for the way back. */
    moves,
    /** Every request so far. */
    sent,
    /** Another screen covers this one. */
    leave,
    /** The member returns from another screen, which may hand over parameters. */
    comeBack(more?: Params) {
      leave();
      if (more) act(() => navigation.setParams(more));
      act(() => stack.current?.setFocused(true));
    },
    /** The parameters that went with the last move by this action. */
    paramsOf: <Action extends NavigationActionName>(action: Action) =>
      actions.filter(({ navigationAction }) => navigationAction === action).at(-1)?.navigationParams as
        | ParamsOf<Action>
        | undefined,
    /** What the header's arrow and the phone's button do. */
    pressBack: () => act(() => void (route.params.onPressBack ?? navigation.navigateBack)()),
  };
}
