export enum ActivityBadgeType {
  ACTIVITY_TRACK_1,
  ACTIVITY_TRACK_2,
}

/** Holds its name in the library; no kind has a look. */
export function ActivityBadge({ type }: { type: ActivityBadgeType }) {
  if (typeof ActivityBadgeType[type] !== "string") throw new Error(`could not find activity badge for type ${type}`);
  return null;
}
