export interface SecureRule {
  /**
   * Readable only after a biometric check, and lost when the enrolled fingers or faces change. The system shows
   * `prompt` both when such an entry is written and when it is read.
   */
  currentBiometrics?: { prompt: string };
}

/**
 * Secrets, each readable only on this device and only while it has a screen lock; every call rejects without one,
 * except `delete`. An entry is read and deleted under the rule it was written with.
 */
export interface SecureStore {
  get(key: string, rule?: SecureRule): Promise<string | null>;
  set(key: string, value: string, rule?: SecureRule): Promise<void>;
  delete(key: string, rule?: SecureRule): Promise<void>;
}
