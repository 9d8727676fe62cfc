/*
 * Stores the language and the first-load mark, then builds a FlowContext, starts its initializer
 * and returns a component that wraps AppRoot. Both settings are awaited first, so they are written
 * before the context exists.
 */
import { createElement } from "react";
import { AppRoot } from "../../app/AppRoot";
import { offerBench } from "../../app/offerBench";
import { setFirstLoadDone, setSelectedLanguage } from "../../app/shared/deviceSettings";
import type { Languages } from "../../types";
import type { Flow } from "./Flow";
import { FlowContext } from "./FlowContext";

/** Starts the app on a flow, and gives its root component. */
export async function startFlow(flow: Flow, language: Languages) {
  await Promise.all([setSelectedLanguage(language), setFirstLoadDone()]);
  const appContext = new FlowContext(flow);
  offerBench(appContext);
  appContext.getAppInitializer().start();
  return () => appContext.wrapApp(createElement(AppRoot, { appContext }));
}
