/*
 * Provides the reducer that `replace` builds for the key `isScreenReaderEnabled`.
 */
import { replace } from "./Reducer";

export const AccessibilityReducers = { setScreenReaderEnabled: replace("isScreenReaderEnabled") };
