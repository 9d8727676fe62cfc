import type { FeatureNames } from "./FeatureNames";

export type FeatureName = FeatureNames | `${FeatureNames}`;

export interface Features {
  /** For a list: whether all of them are on. */
  isRendered(name: FeatureName | readonly FeatureName[]): boolean;
  isRestricted(name: FeatureName): boolean;
}
