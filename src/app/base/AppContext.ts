import { createContext, useContext } from "react";
import type { AppContextInterface, ScreenRoute } from "./AppContextInterface";

/** What the components of one screen find in `AppContext`. A class can read only one context, so it carries both. */
export interface ScreenContext {
  appContext: AppContextInterface;
  route: ScreenRoute;
}

export type AppContextValue = AppContextInterface | ScreenContext;

/** How components reach the one application context of the process. */
export const AppContext = createContext<AppContextValue>({} as AppContextInterface);

export const appContextOf = (value: AppContextValue) => ("route" in value ? value.appContext : value);

export const routeOf = (value: AppContextValue) => ("route" in value ? value.route : undefined);

/** For function components. Unlike a `BaseComponent`, they don't render again when what they read has changed. */
export const useAppContext = () => appContextOf(useContext(AppContext));
