/**
 * Names the languages by strings that are also the keys of defaultContent, so a Language value can
 * index the tree directly.
 */
export enum Language {
  EN = "EN",
  ES = "ES",
}
