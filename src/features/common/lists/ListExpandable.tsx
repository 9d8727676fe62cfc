import { Fragment, type ReactElement, type ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { HorizontalRule } from "../../../ui";
import { IconNames } from "../../../ui/theme";
import { ExpandableRow, type ExpandableRowStyle } from "./ExpandableRow";
import { byIndex, RowList } from "./RowList";

interface ListExpandableStyle extends ExpandableRowStyle {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<ListExpandableStyle> = ({ colorSchema }) => ({
  item: { alignItems: "flex-start", flexDirection: "row" },
  itemContent: { flex: 1 },
  itemOpen: {},
  itemToggleIcon: { color: colorSchema.pages.formColors.expandableIcons },
  itemToggleTouchable: { marginTop: 6 },
  rootContainer: {},
});

type OpenFlags = Record<number, boolean | undefined>;

interface Props<T> {
  data: T[];
  /** Rows render again when this changes. Pass what `renderItem` reads besides its arguments. */
  extraData?: unknown;
  /** Names the toggle; a function can name the item too. */
  iconAccessibilityLabel?: string | ((item: T) => string);
  iconExpanded?: IconNames;
  iconMinimized?: IconNames;
  /** False inside a scroll view: all rows are then rendered at once. */
  isScrollable?: boolean;
  /** With `toggleIndex`, for an owner that keeps the open rows itself. */
  itemsOpen?: OpenFlags;
  /** The index unless given. */
  keyExtractor?: (item: T, index: number) => string;
  listEmptyComponent?: ReactElement;
  /** Scrolls with the rows, like the header. */
  listFooterComponent?: ReactElement;
  listHeaderComponent?: ReactElement;
  renderItem: (item: T, isOpen: boolean, index: number) => ReactNode;
  toggleIndex?: (index: number) => void;
}

/** A virtualised list whose rows open and close one by one. Being open belongs to a position, not to an item. */
export class ListExpandable<T> extends StyledComponent<Props<T>, ListExpandableStyle, { itemsOpen: OpenFlags }> {
  name = "ListExpandable";
  defaultStyle = defaultStyle;
  state = { itemsOpen: {} as OpenFlags };

  private toggleIndex = (index: number) => {
    if (this.props.toggleIndex) this.props.toggleIndex(index);
    else this.setState(({ itemsOpen }) => ({ itemsOpen: { ...itemsOpen, [index]: !itemsOpen[index] } }));
  };

  private renderRow = (item: T, index: number) => {
    const { extraData, iconAccessibilityLabel: label = "", itemsOpen = this.state.itemsOpen, renderItem } = this.props;
    const { iconExpanded = IconNames.LIST_ITEM_EXPAND_ICON, iconMinimized = IconNames.LIST_ITEM_NAVIGATE_ICON } =
      this.props;
    const isOpen = Boolean(itemsOpen[index]);
    return (
      <>
        {index === 0 && <HorizontalRule />}
        <ExpandableRow
          extraData={extraData}
          icon={isOpen ? iconExpanded : iconMinimized}
          index={index}
          isOpen={isOpen}
          item={item}
          onToggle={this.toggleIndex}
          renderItem={renderItem}
          rowStyle={this.style}
          toggleLabel={typeof label === "string" ? label : label(item)}
        />
        <HorizontalRule />
      </>
    );
  };

  render() {
    const { data, isScrollable = true, keyExtractor = byIndex } = this.props;
    const { listEmptyComponent, listFooterComponent, listHeaderComponent } = this.props;
    const footer = (
      <>
        {data.length ? null : listEmptyComponent}
        {listFooterComponent}
      </>
    );
    if (!isScrollable) {
      return (
        <View style={this.style.rootContainer}>
          {listHeaderComponent}
          {data.map((item, index) => (
            <Fragment key={keyExtractor(item, index)}>{this.renderRow(item, index)}</Fragment>
          ))}
          {footer}
        </View>
      );
    }
    return (
      <RowList
        footer={footer}
        header={listHeaderComponent}
        items={data}
        keyExtractor={keyExtractor}
        renderItem={this.renderRow}
        style={this.style.rootContainer}
      />
    );
  }
}
