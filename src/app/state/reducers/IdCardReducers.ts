/*
 * Provides the reducer that `replace` builds for the key `idCards`.
 */
import { replace } from "./Reducer";

export const IdCardReducers = { setIdCards: replace("idCards") };
