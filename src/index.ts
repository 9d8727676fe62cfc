import { registerRootComponent } from "expo";
import { createElement } from "react";
import { Platform } from "react-native";
import { AppRoot } from "./app/AppRoot";
import { installLongTimers } from "./app/longTimers";
import { ZelbronaAppContext } from "./brand/ZelbronaAppContext";
import { ignoreHeldEnter } from "./platform/interaction/ignoreHeldEnter";
import { splash } from "./platform/splash";

if (Platform.OS === "android") installLongTimers();
if (Platform.OS === "web") ignoreHeldEnter();
splash.keep();

if (__DEV__) {
  // Some screens hand functions to the next one in its parameters. That is fine here, where nobody stores the routes.
  const { warn } = console;
  console.warn = (...values: unknown[]) => {
    if (!String(values[0]).startsWith("Non-serializable values")) warn(...values);
  };
}

/** The one application context of the process. */
export const activeAppContext = new ZelbronaAppContext();

if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1") require("./app/offerBench").offerBench(activeAppContext);

// The start-up content is on its way while the first draw is made.
activeAppContext.getAppInitializer().start();
registerRootComponent(() => activeAppContext.wrapApp(createElement(AppRoot, { appContext: activeAppContext })));
