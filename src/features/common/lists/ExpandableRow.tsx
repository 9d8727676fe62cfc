/*
 * Draws a toggle button beside content that the owner renders. The row keeps no open state:
 * `isOpen` comes in as a prop, a press reports the item and its index to the owner, and the row
 * changes once the owner passes a new `isOpen`.
 */
import type { ReactNode } from "react";
import { Platform, type TextStyle, View, type ViewStyle } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { IconButton } from "../../../ui/icons/IconButton";
import type { IconNames } from "../../../ui/theme";

export interface ExpandableRowStyle {
  item: ViewStyle;
  itemContent: ViewStyle;
  itemOpen: ViewStyle;
  itemToggleIcon: TextStyle;
  itemToggleTouchable: ViewStyle;
}

interface Props<T> {
  /** Only there to make the row render again. */
  extraData: unknown;
  icon: IconNames;
  index: number;
  isOpen: boolean;
  item: T;
  onToggle: (item: T, index: number) => void;
  /**
   * Called for closed rows too, so it decides by `isOpen` what a closed row shows.
   */
  renderItem: (item: T, isOpen: boolean, index: number) => ReactNode;
  rowStyle: ExpandableRowStyle;
  toggleLabel: string;
}

/** A row of `ListExpandable`. */
export class ExpandableRow<T> extends BaseComponent<Props<T>> {
  /** Browsers have a state for it, elsewhere the label tells. */
  private get spoken() {
    const { isOpen, toggleLabel } = this.props;
    const { accessibilityLabelCollapse, accessibilityLabelExpand } = this.labels.listExpandable;
    const action = isOpen ? accessibilityLabelCollapse : accessibilityLabelExpand;
    // The action stands in for an empty `toggleLabel`, as the icon alone would leave the button
    // without a name.
    if (Platform.OS === "web") return { accessibilityLabel: toggleLabel || action, "aria-expanded": isOpen };
    const state = this.labels.collapsible[isOpen ? "expanded" : "collapsed"].accessibilityLabel;
    // If the texts were "Order 5", "open" and "close", this would read "Order 5 open, close".
    return { accessibilityLabel: `${toggleLabel} ${state}, ${action}` };
  }

  /**
   * Reads the props at the press, so a row that was given another item reports that one.
   */
  private onToggle = () => this.props.onToggle(this.props.item, this.props.index);

  render() {
    const { icon, index, isOpen, item, renderItem, rowStyle } = this.props;
    return (
      <View style={[rowStyle.item, isOpen && rowStyle.itemOpen]}>
        <IconButton
          {...this.spoken}
          containerStyle={rowStyle.itemToggleTouchable}
          iconStyle={rowStyle.itemToggleIcon}
          name={icon}
          onPress={this.onToggle}
        />
        <View style={rowStyle.itemContent}>{renderItem(item, isOpen, index)}</View>
      </View>
    );
  }
}
