/*
 * Provides three reducers, each built by `replace` for one key.
 */
import { replace } from "./Reducer";

export const LoginReducers = {
  completedAppInit: replace("hasCompletedAppInit"),
  isEmulation: replace("isEmulation"),
  isLoggedIn: replace("isLoggedIn"),
};
