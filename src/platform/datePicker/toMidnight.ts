/**
 * Drops the time of day, going by the device's local calendar.
 */
export const toMidnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
