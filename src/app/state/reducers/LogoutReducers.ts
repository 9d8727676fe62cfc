import { type AppState, getInitialAppState } from "../AppState";

/** What belongs to the device, or waits for whoever signs in next. */
const kept = [
  "currentPosition",
  "isCurrentLocationRequested",
  "isScreenReaderEnabled",
  "pushRedirect",
  "quickActionRedirect",
] as const;

export const LogoutReducers = {
  /** Leaves nothing of the member: a key that the initial tree lacks loses its value, unless it is named above. */
  clearAppState: (state: AppState): Partial<AppState> => ({
    ...Object.fromEntries(Object.keys(state).map((key) => [key, undefined])),
    ...getInitialAppState(state.selectedLanguage),
    ...Object.fromEntries(kept.map((key) => [key, state[key]])),
  }),
};
