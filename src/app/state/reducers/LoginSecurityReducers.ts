/*
 * Provides the reducer that `replace` builds for the key `isBiometricLogin`.
 */
import { replace } from "./Reducer";

export const LoginSecurityReducers = { isBiometricLogin: replace("isBiometricLogin") };
