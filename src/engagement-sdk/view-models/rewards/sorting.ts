type Key<Item> = (item: Item) => number;

/** Sorts in place. Equal items keep their order. */
export const sortSmallestToLargest = <Item>(list: Item[], key?: Key<Item>) =>
  list.sort(key && ((first, second) => key(first) - key(second)));

/** Sorts in place. Equal items come out in the reverse of their order. */
export const sortLargestToSmallest = <Item>(list: Item[], key?: Key<Item>) =>
  sortSmallestToLargest(list, key).reverse();
