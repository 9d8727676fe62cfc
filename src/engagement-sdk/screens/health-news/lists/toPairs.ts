/** The last pair of an odd count has one element. */
export const toPairs = <T>(list: readonly T[]): T[][] =>
  list.flatMap((_, index) => (index % 2 ? [] : [list.slice(index, index + 2)]));
