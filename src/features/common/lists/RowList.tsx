import type { ReactElement } from "react";
import { FlatList } from "react-native";

interface Props<T> {
  /** Scrolls with the rows, like the header. */
  footer?: ReactElement;
  header: ReactElement;
  items: T[];
  /** Runs for every visible row at each render: return a component that skips equal props. */
  renderItem: (item: T) => ReactElement;
}

/** The gateway's numbers repeat, so they are no keys. */
const byIndex = (_: unknown, index: number) => String(index);

/** A page of rows. It renders only those near the screen. */
export function RowList<T>({ footer, header, items, renderItem }: Props<T>) {
  return (
    <FlatList
      data={items}
      initialNumToRender={8}
      keyboardShouldPersistTaps="handled"
      keyExtractor={byIndex}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      renderItem={({ item }) => renderItem(item)}
      windowSize={3}
    />
  );
}
