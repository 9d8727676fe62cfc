import { Platform } from "react-native";
import type { LabelTree } from "../../../labels/types";
import { BiometryTypes } from "./BiometryTypes";

type Labels = LabelTree["appBiometrics"]["biometryTypes"];

export interface SensorNames {
  /** What the phone's maker calls the feature: "Touch ID". */
  feature: string;
  /** The same in a title. */
  title: string;
  /** What one signs in with: "a fingerprint". */
  means: string;
  /** What the phone knows of a person, and may know of others too: "fingerprint". */
  trait: string;
  /** What is added in the phone's settings. */
  toAdd: string;
  /** At the start of a sentence. */
  subject: string;
}

/** The words for a sensor in the notices. An iPhone that has none set up doesn't tell which of its two kinds it has. */
export function getSensorNames(labels: Labels, sensor?: BiometryTypes): SensorNames {
  const { faceid, faceWord, fingerprint, fingerprintSubject, fingerprintWord, touchid, touchSecondary } = labels;
  const called = (name: string) => ({ feature: name, means: name, subject: name, title: name, toAdd: name });
  const byFinger = { means: touchSecondary, trait: fingerprintWord };
  switch (sensor ?? (Platform.OS === "ios" ? BiometryTypes.NOT_SURE : BiometryTypes.FINGERPRINT)) {
    case BiometryTypes.FACEID:
      return { ...called(faceid), trait: faceWord };
    case BiometryTypes.TOUCHID:
      return { ...called(touchid), ...byFinger };
    case BiometryTypes.NOT_SURE: {
      const both = `${touchid}/\n${faceid}`;
      return { ...called(labels["touchid/faceid"]), title: both, toAdd: both, trait: fingerprintWord };
    }
    case BiometryTypes.FINGERPRINT:
      return { ...called(fingerprint), ...byFinger, subject: fingerprintSubject, toAdd: fingerprintWord };
  }
}
