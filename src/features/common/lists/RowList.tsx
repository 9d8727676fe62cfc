import { type ReactElement, useDeferredValue } from "react";
import { FlatList, Platform, type ViewStyle } from "react-native";
import { FormScrollView } from "../../../platform/interaction/FormScrollView";

/** Runs for every mounted row at each render: return a component that skips equal props. */
type RenderItem<T> = (item: T, index: number) => ReactElement;

interface Props<T> {
  /** Scrolls with the rows, like the header. */
  footer?: ReactElement;
  header?: ReactElement;
  items: T[];
  /** For rows that a member removes: names an item, so that a row goes with it. The index unless given. */
  keyExtractor?: (item: T, index: number) => string;
  renderItem: RenderItem<T>;
  style?: ViewStyle;
}

/** The gateway's numbers repeat, so they are no keys. */
export const byIndex = (_: unknown, index: number) => String(index);

/** A browser would keep a long footer in sight while rows come in above it, and so run through the whole list. */
const keepPlace = Platform.OS === "web" && ({ overflowAnchor: "none" } as ViewStyle);

/** About as many as a phone shows under the search bar. */
const ROWS_IN_VIEW = 6;

/** After a search or a filter, the rows further down get their new items once those in view are on the screen. */
function Row<T>({ index, item, renderItem }: { index: number; item: T; renderItem: RenderItem<T> }) {
  const deferredItem = useDeferredValue(item);
  return renderItem(index < ROWS_IN_VIEW ? item : deferredItem, index);
}

/** A page of rows. It renders only those near the screen. */
export function RowList<T>({ footer, header, items, keyExtractor = byIndex, renderItem, style }: Props<T>) {
  return (
    <FlatList
      data={items}
      initialNumToRender={8}
      keyExtractor={keyExtractor}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      renderItem={({ index, item }) => <Row index={index} item={item} renderItem={renderItem} />}
      // The header may hold a search field.
      renderScrollComponent={(props) => <FormScrollView {...props} />}
      style={[keepPlace, style]}
      windowSize={3}
    />
  );
}
