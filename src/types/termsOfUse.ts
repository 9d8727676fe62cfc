/**
 * String values that tell the initial terms of use from the latest.
 */
export enum TermsOfUseType {
  INITIAL_TOU = "initialTOU",
  LATEST_TOU = "latestTOU",
}
