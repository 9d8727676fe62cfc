import equal from "fast-deep-equal";

/** The list with the item at its end and no equal one before it: for answers that come again with every sign-in. */
export const putLast = <T>(list: readonly T[], item: T): T[] => [...list.filter((each) => !equal(each, item)), item];
