/** Holds its name in the library; it has no look. */
export const FeatureLink = () => null;
