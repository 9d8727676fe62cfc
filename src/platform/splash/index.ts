import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

/** The picture that the system shows while the app starts. Neither call ever fails: at worst it is gone already. */
export const splash = {
  /** Keeps the picture until `hide`; call it before the first draw. */
  keep: (): Promise<void> => preventAutoHideAsync().then(noop, noop),
  hide: (): Promise<void> => hideAsync().then(noop, noop),
};

function noop() {}
