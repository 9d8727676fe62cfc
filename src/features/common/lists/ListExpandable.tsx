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

type OpenFlags = Record<string, boolean | undefined>;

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
  /** By index. With `toggleIndex`, for an owner that keeps the open rows itself. */
  itemsOpen?: OpenFlags;
  /** Names an item, so that it stays open wherever a sort or a filter moves it. The index unless given. */
  keyExtractor?: (item: T, index: number) => string;
  listEmptyComponent?: ReactElement;
  /** Scrolls with the rows, like the header. */
  listFooterComponent?: ReactElement;
  listHeaderComponent?: ReactElement;
  renderItem: (item: T, isOpen: boolean, index: number) => ReactNode;
  toggleIndex?: (index: number) => void;
}

/** A virtualised list whose rows open and close one by one. */
export class ListExpandable<T> extends StyledComponent<Props<T>, ListExpandableStyle, { itemsOpen: OpenFlags }> {
  name = "ListExpandable";
  defaultStyle = defaultStyle;
  state = { itemsOpen: {} as OpenFlags };

  private toggle = (item: T, index: number) => {
    const { keyExtractor = byIndex, toggleIndex } = this.props;
    if (toggleIndex) return toggleIndex(index);
    const key = keyExtractor(item, index);
    this.setState(({ itemsOpen }) => ({ itemsOpen: { ...itemsOpen, [key]: !itemsOpen[key] } }));
  };

  private renderRow = (item: T, index: number) => {
    const { extraData, iconAccessibilityLabel: label = "", itemsOpen, keyExtractor = byIndex, renderItem } = this.props;
    const { iconExpanded = IconNames.LIST_ITEM_EXPAND_ICON, iconMinimized = IconNames.LIST_ITEM_NAVIGATE_ICON } =
      this.props;
    const isOpen = Boolean(itemsOpen ? itemsOpen[index] : this.state.itemsOpen[keyExtractor(item, index)]);
    return (
      <>
        {index === 0 && <HorizontalRule />}
        <ExpandableRow
          extraData={extraData}
          icon={isOpen ? iconExpanded : iconMinimized}
          index={index}
          isOpen={isOpen}
          item={item}
          onToggle={this.toggle}
          renderItem={renderItem}
          rowStyle={this.style}
          toggleLabel={typeof label === "string" ? label : label(item)}
        />
        <HorizontalRule />
      </>
    );
  };

  render() {
    const { data, isScrollable = true } = this.props;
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
            <Fragment key={byIndex(item, index)}>{this.renderRow(item, index)}</Fragment>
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
        renderItem={this.renderRow}
        style={this.style.rootContainer}
      />
    );
  }
}
