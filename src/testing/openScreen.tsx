import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { AppContext } from "../app/base/AppContext";
import * as changeLog from "../app/state/changeLog";
import { ZelbronaAppContext } from "../brand/ZelbronaAppContext";
import { type HttpRequest, http } from "../platform/http";

/** An answer of the gateway that turns a request down. */
export class Refusal {
  constructor(readonly errorCode: string) {}
}

interface Sent extends HttpRequest {
  /** Method and path, such as "GET secure/idcard". */
  request: string;
  /** The parsed body. */
  record?: unknown;
}

/**
 * Draws a screen with the app's overlays in a new application context: real state, texts and services. Only the HTTP
 * client is a recording, which answers by method and path, and moves to other screens are kept in `moves`.
 */
export function openScreen(
  screen: ReactElement,
  answers: Record<string, unknown> = {},
  prepare: (appContext: ZelbronaAppContext) => void = () => {},
) {
  // Requests end whenever they do; React need not be told to expect it.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const sent: Sent[] = [];
  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(http, "request").mockImplementation(async (url, options = {}) => {
    const request = `${options.method} ${url.replace("https://gateway.example.com/", "")}`;
    sent.push({ ...options, request, record: options.body && JSON.parse(options.body) });
    const answer = answers[request] ?? {};
    if (answer instanceof Refusal) throw { bodyString: JSON.stringify(answer), headers: {}, status: 401 };
    return { bodyString: JSON.stringify(answer), headers: {}, status: 200 };
  });
  jest.spyOn(changeLog, "logChange").mockImplementation(() => {});
  for (const channel of ["info", "warn"] as const) jest.spyOn(console, channel).mockImplementation(() => {});

  const appContext = new ZelbronaAppContext();
  const moves: string[] = [];
  const navigation = appContext.getNavigationHandler();
  jest.spyOn(navigation, "navigate").mockImplementation(async ({ navigationAction }) => {
    moves.push(navigationAction);
  });
  jest.spyOn(navigation, "navigateBack").mockImplementation(() => moves.push("back") > 0);
  prepare(appContext);
  const drawn = render(
    <AppContext value={appContext}>
      {appContext.getInjectedContent()}
      {screen}
    </AppContext>,
  );
  return { ...drawn, appContext, moves, sent };
}
