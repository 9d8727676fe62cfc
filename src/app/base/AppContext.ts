import { createContext } from "react";
import type { AppContextInterface } from "./AppContextInterface";

export interface AppContextValue {
  appContext: AppContextInterface;
  /** Redraws everything with the given context. */
  updateAppState(context: AppContextInterface): void;
}

/** How components reach the one application context of the process. */
export const AppContext = createContext<AppContextValue>({
  appContext: {} as AppContextInterface,
  updateAppState: () => {},
});
