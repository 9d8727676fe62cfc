import { registerRootComponent } from "expo";
import { createElement } from "react";
import { Platform } from "react-native";
import { AppRoot } from "./app/AppRoot";
import { installLongTimers } from "./app/longTimers";
import { ZelbronaAppContext } from "./brand/ZelbronaAppContext";
import { splash } from "./platform/splash";

if (Platform.OS === "android") installLongTimers();
splash.keep();

/** The one application context of the process. */
export const activeAppContext = new ZelbronaAppContext();

if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1") require("./app/offerBench").offerBench(activeAppContext);

// The start-up content is on its way while the first draw is made.
activeAppContext.getAppInitializer().start();
registerRootComponent(() => activeAppContext.wrapApp(createElement(AppRoot, { appContext: activeAppContext })));
