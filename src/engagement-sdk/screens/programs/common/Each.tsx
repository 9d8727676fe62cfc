import { Fragment, type ReactNode } from "react";

interface Props<Item> {
  children: (item: Item, index: number) => ReactNode;
  of: readonly Item[] | null | undefined;
}

/** Renders a list of a content document, which may be missing or have gaps. An entry keeps its position. */
export function Each<Item>({ children: render, of: items }: Props<Item>) {
  if (!Array.isArray(items)) return null;
  // biome-ignore lint/suspicious/noArrayIndexKey: these lists never change their order, and their ids and texts repeat.
  return items.map((item, index) => (item ? <Fragment key={index}>{render(item, index)}</Fragment> : null));
}
