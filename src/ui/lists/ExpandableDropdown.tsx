/*
 * Shows a field with the current choice and, while isExpanded is set, a scrolling list of items
 * right below it. Pressing the field toggles that state; pressing an item toggles it back, returns
 * the focus to the field and reports the item to the owner. The choice itself is not kept here:
 * the owner has to pass the new selectedLabel back for the field and the marked line to change.
 * The parts are arrow functions that render calls directly, so their elements belong to this
 * component's own tree.
 */
import { createRef, Fragment } from "react";
import {
  type Insets,
  Keyboard,
  Platform,
  Pressable,
  ScrollView,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { formatText } from "../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { chosen } from "../../platform/interaction/chosen";
import type { DropDownItem } from "../dropDowns/DropDown";
import { Icon } from "../icons/Icon";
import { HorizontalRule } from "../links/HorizontalRule";
import { IconNames } from "../theme/IconNames";
import { BodyCopy } from "../typography/BodyCopy";

interface ExpandableDropdownStyle {
  expandedStyles: ViewStyle;
  icon: TextStyle;
  item: TextStyle;
  itemContainer: ViewStyle;
  itemSeparator: ViewStyle;
  label: TextStyle;
  listRootContainer: ViewStyle;
  placeholderText: TextStyle;
  rootContainer: ViewStyle;
  selectedItem: ViewStyle;
  selectedText: TextStyle;
  textField: ViewStyle;
  textFieldStyleHasFocus: ViewStyle;
}

/**
 * The vertical padding is worked out so that padding and one line of text add up to 38: a line
 * height of 24 gives 7 above and 7 below. The two borders of 1 bring the field to 40. The list has
 * no top border, because the bottom border of the field already closes that edge.
 */
const defaultStyle: StyleFunction<ExpandableDropdownStyle> = ({ colorSchema }) => {
  const { formColors, layout, text } = colorSchema.pages;
  const { inputBorders, inputBordersFocused, selectedBackground } = formColors.formField;
  return {
    expandedStyles: { borderColor: inputBordersFocused },
    icon: { color: text.paragraph, fontSize: colorSchema.iconSizes.small },
    item: { color: text.paragraph, marginTop: 0 },
    itemContainer: { justifyContent: "center", minHeight: 44, paddingVertical: 8 },
    itemSeparator: { borderBottomWidth: 1, marginVertical: 0 },
    label: { marginBottom: 6 },
    listRootContainer: { borderTopWidth: 0, borderWidth: 1, maxHeight: 230 },
    placeholderText: { color: formColors.descriptiveText },
    rootContainer: {},
    selectedItem: { backgroundColor: selectedBackground },
    selectedText: { flex: 1, marginTop: 0 },
    textField: {
      alignItems: "center",
      borderColor: inputBorders,
      borderWidth: 1,
      flexDirection: "row",
      paddingHorizontal: 10,
      paddingVertical: (38 - layout.lineHeight) / 2,
    },
    textFieldStyleHasFocus: { borderColor: inputBordersFocused },
  };
};

interface Props<T extends DropDownItem> {
  /**
   * Replaces the whole computed name of the field, including the selected label.
   */
  accessibilityLabel?: string;
  /** What the choice is about, for screen readers. */
  dropDownAccessibilityLabel?: string;
  /**
   * Given once for the entire list, it names every item alike and leaves out the item's own label
   * and position.
   */
  itemAccessibilityLabel?: string;
  items: T[];
  keyExtractor?: (item: T) => string;
  label?: string;
  /** Called once the list has closed. */
  onPressItem: (item: T) => void;
  placeholder?: string;
  rightIconName?: IconNames;
  scrollbarInset?: Insets;
  selectedLabel?: string;
}

/** A drop-down whose list opens in its place and pushes down what follows. */
export class ExpandableDropdown<T extends DropDownItem = DropDownItem> extends StyledComponent<
  Props<T>,
  ExpandableDropdownStyle,
  { isExpanded: boolean }
> {
  static defaultProps = {
    dropDownAccessibilityLabel: "",
    // React tells the lines apart by these keys, so the values must differ between items unless
    // the owner passes another extractor.
    keyExtractor: ({ value }: DropDownItem) => String(value),
    rightIconName: IconNames.DROPDOWN_ICON,
    scrollbarInset: { right: 5 },
  };
  name = "ExpandableDropdown";
  defaultStyle = defaultStyle;
  state = { isExpanded: false };
  /**
   * Points at the pressable field, which stays mounted while the list comes and goes, so the focus
   * has a place to return to.
   */
  field = createRef<View>();

  /** In a browser the Escape key closes the list, and nothing around it. */
  closeByKey = (event: { key: string; stopPropagation(): void }) => {
    // With the list closed the key passes through untouched, so something around the drop-down can
    // still react to it.
    if (event.key !== "Escape" || !this.state.isExpanded) return;
    event.stopPropagation();
    this.toggleModal();
    setAccessibilityFocus(this.field.current);
  };

  /**
   * The new state is derived from the previous one, which keeps toggles queued together correct.
   * Keyboard.dismiss is the setState callback and runs after the update, on opening as well as on
   * closing.
   */
  toggleModal = () => this.setState(({ isExpanded }) => ({ isExpanded: !isExpanded }), Keyboard.dismiss);

  /**
   * Items exist only while the list is open, so the toggle here means closing. The owner is called
   * last, after the focus has been sent to the field.
   */
  onPressItem = (item: T) => {
    this.toggleModal();
    setAccessibilityFocus(this.field.current); // the chosen line is gone
    this.props.onPressItem(item);
  };

  /**
   * An empty accessibilityLabel still counts as given, since ?? passes over just null and
   * undefined. An empty selectedLabel, on the other hand, falls back to the placeholder, the same
   * as in the visible text.
   */
  getFieldAccessibilityLabel() {
    const { accessibilityLabel, dropDownAccessibilityLabel, placeholder, selectedLabel } = this.props;
    const { selectedField } = this.labels.dropDown;
    return (
      accessibilityLabel ??
      formatText(selectedField.accessibilityLabel, dropDownAccessibilityLabel, selectedLabel || placeholder)
    );
  }

  /**
   * Positions are counted from 1 for the listener: the first of five items is formatted with its
   * label, 1 and 5.
   */
  getItemAccessibilityLabel(label: string, index: number) {
    const { itemAccessibilityLabel, items } = this.props;
    const { item } = this.labels.dropDown;
    return itemAccessibilityLabel ?? formatText(item.accessibilityLabel, label, index + 1, items.length);
  }

  SelectedField = () => {
    const { placeholder, rightIconName, selectedLabel } = this.props;
    const { isExpanded } = this.state;
    const { icon, placeholderText, selectedText, textField, textFieldStyleHasFocus } = this.style;
    return (
      <Pressable
        accessibilityLabel={this.getFieldAccessibilityLabel()}
        // to a browser it is a button that shows and hides a list
        accessibilityRole={Platform.OS === "web" ? "button" : "combobox"}
        aria-expanded={isExpanded}
        hitSlop={2}
        onPress={this.toggleModal}
        ref={this.field}
        style={[textField, isExpanded && textFieldStyleHasFocus]}
      >
        <BodyCopy style={{ bodyCopy: selectedLabel ? selectedText : { ...selectedText, ...placeholderText } }}>
          {selectedLabel || placeholder}
        </BodyCopy>
        <Icon name={rightIconName} style={{ rootItem: icon }} />
      </Pressable>
    );
  };

  ItemSeparator = () => <HorizontalRule style={{ horizontalRule: this.style.itemSeparator }} />;

  Item = (item: T, index: number) => {
    // The match is made by label and not by value, so two items with the same label would both be
    // marked as selected.
    const isSelected = item.label === this.props.selectedLabel;
    return (
      <Pressable
        {...chosen(isSelected)}
        accessibilityLabel={this.getItemAccessibilityLabel(item.label, index)}
        accessibilityRole="button"
        onPress={() => this.onPressItem(item)}
        style={[this.style.itemContainer, isSelected && this.style.selectedItem]}
      >
        <BodyCopy style={{ bodyCopy: this.style.item }}>{item.label}</BodyCopy>
      </Pressable>
    );
  };

  /**
   * The "handled" setting lets a tap choose an item while the keyboard is still up, instead of
   * being spent on closing the keyboard. Nested scrolling is enabled because the list opens in
   * place and may stand inside a page that scrolls too. Its height stops at 230 by default, and
   * longer lists scroll.
   */
  ExpandedDropDown = () => {
    const { items, keyExtractor, scrollbarInset } = this.props;
    const { expandedStyles, listRootContainer } = this.style;
    return (
      <ScrollView
        bounces={false}
        contentContainerStyle={{ paddingLeft: 10, paddingRight: 30 }}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        scrollIndicatorInsets={scrollbarInset}
        style={[listRootContainer, expandedStyles]}
      >
        {items.map((item, index) => (
          <Fragment key={keyExtractor?.(item)}>
            {index > 0 && this.ItemSeparator()}
            {this.Item(item, index)}
          </Fragment>
        ))}
      </ScrollView>
    );
  };

  /**
   * Key events bubble up from the field and the items, so one handler on the outer view serves
   * both. The cast is needed because the View type of React Native does not know onKeyDown.
   */
  render() {
    const { label } = this.props;
    return (
      <View {...(Platform.OS === "web" && ({ onKeyDown: this.closeByKey } as object))} style={this.style.rootContainer}>
        {label ? <BodyCopy style={{ bodyCopy: this.style.label }}>{label}</BodyCopy> : null}
        {this.SelectedField()}
        {this.state.isExpanded && this.ExpandedDropDown()}
      </View>
    );
  }
}
