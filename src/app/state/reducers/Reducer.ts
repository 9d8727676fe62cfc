import type { AppState } from "../AppState";

/**
 * Computes the keys of the tree that change; all others keep their values. It never changes a record or list of the
 * given state: components tell by identity whether what they show is new.
 */
export type Reducer<V extends unknown[] = never[]> = (state: AppState, ...values: V) => Partial<AppState>;

/** Makes a reducer that replaces a whole key. */
export const replace =
  <K extends keyof AppState>(key: K) =>
  (_state: AppState, value: AppState[K]): Partial<AppState> => ({ [key]: value });

/** Makes a reducer that replaces one field of the record under a key. */
export const replaceIn =
  <K extends keyof AppState, F extends keyof NonNullable<AppState[K]>>(key: K, field: F) =>
  (state: AppState, value: NonNullable<AppState[K]>[F]): Partial<AppState> => ({
    [key]: { ...(state[key] as object), [field]: value },
  });
