/*
 * Provides the reducer that `replace` builds for the key `careCoordinatorInfo`.
 */
import { replace } from "./Reducer";

export const CareCoordinatorReducers = { setCareCoordinator: replace("careCoordinatorInfo") };
