export interface SecureRule {
  /**
   * Readable only after a biometric check, and lost when the enrolled fingers or faces change. The system shows
   * `prompt` when such an entry is read, and Android also when it is written.
   */
  currentBiometrics?: { prompt: string };
  /** Also readable on a device that has no screen lock. */
  withoutScreenLock?: boolean;
}

/**
 * Secrets, each readable only on this device and, unless its rule says otherwise, only while it has a screen lock; every
 * call but `delete` rejects without one. An entry is read and deleted under the rule it was written with.
 */
export interface SecureStore {
  get(key: string, rule?: SecureRule): Promise<string | null>;
  set(key: string, value: string, rule?: SecureRule): Promise<void>;
  delete(key: string, rule?: SecureRule): Promise<void>;
}
