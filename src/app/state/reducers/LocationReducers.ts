/*
 * Provides two location reducers, each built by `replace` for its own key.
 */
import { replace } from "./Reducer";

export const LocationReducers = {
  setCurrentLocation: replace("currentPosition"),
  setLocationRequestStatus: replace("isCurrentLocationRequested"),
};
