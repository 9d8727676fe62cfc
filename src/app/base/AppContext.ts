import { createContext } from "react";
import type { AppContextInterface } from "./AppContextInterface";

/** How components reach the one application context of the process. */
export const AppContext = createContext({} as AppContextInterface);
