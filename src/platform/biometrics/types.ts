export type SensorType = "fingerprint" | "face" | "iris";

export interface Biometrics {
  /** The kind of sensor that is ready to use; undefined when there is none or nothing is enrolled. */
  getSensor(): Promise<SensorType | undefined>;
  /** Shows the system's prompt; rejects when the check fails or the member cancels it by the button `cancel`. */
  authenticate(message: string, cancel: string): Promise<void>;
}
