/*
 * Lets the user choose one of several items while the owner keeps the chosen value. The same
 * picker is used on all platforms: on iOS it sits in a sheet behind a pressable field, elsewhere
 * it is the field itself. Values travel through the picker as text and are turned back into the
 * owner's item before onChange is called. The component's own state says merely whether the iOS
 * sheet is open, so a pick becomes visible once the owner passes the new value back.
 */
import type { ReactElement } from "react";
import { Platform, Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Picker } from "../../platform/picker";
import { Icon } from "../icons/Icon";
import { IconNames } from "../theme/IconNames";
import { P } from "../typography/P";
import { DropDownModal } from "./DropDownModal";

interface DropDownStyle {
  androidDropDownContainerWithRightIcon: ViewStyle;
  androidPickerWithRightIcon: TextStyle;
  dropDownText: TextStyle;
  iosDropDownContainer: ViewStyle;
  picker: TextStyle;
  pickerAndroid: ViewStyle;
  rightIcon: TextStyle;
  rightIconContainer: ViewStyle;
  rightIconContainerWithBorder: ViewStyle;
  rightIconDisabled: TextStyle;
}

const defaultStyle: StyleFunction<DropDownStyle> = ({ colorSchema }) => {
  const { inputBorders, inputIcons, inputTexts } = colorSchema.pages.formColors.formField;
  // Shared by the iOS field and the container of the picker elsewhere, so that both have the same
  // frame.
  const field: ViewStyle = {
    borderColor: inputBorders,
    borderRadius: 10,
    borderWidth: 1,
    justifyContent: "center",
    minHeight: 50,
    width: "100%",
  };
  // The iOS field's right padding of 44 equals the width of the icon's container, which lies over
  // the field, so long text ends before the icon. The container's top and bottom of 1 leave the
  // field's border uncovered.
  return {
    androidDropDownContainerWithRightIcon: { flexDirection: "row" },
    androidPickerWithRightIcon: {
      backgroundColor: "transparent",
      // the browser's own arrow would show beside the icon
      ...(Platform.OS === "web" && ({ appearance: "none", paddingRight: 48, textOverflow: "ellipsis" } as object)),
    },
    dropDownText: { color: colorSchema.pages.text.paragraph, fontFamily: colorSchema.typeFaceParagraph, fontSize: 14 },
    iosDropDownContainer: { ...field, paddingLeft: 10, paddingRight: 44 },
    picker: {
      color: inputTexts,
      minHeight: 48,
      width: "100%",
      ...(Platform.OS === "web" && {
        backgroundColor: "transparent",
        borderWidth: 0,
        fontFamily: colorSchema.typeFaceParagraph,
        fontSize: 16,
        paddingLeft: 10,
      }),
    },
    pickerAndroid: field,
    rightIcon: { color: inputIcons, fontSize: 20 },
    rightIconContainer: {
      alignItems: "center",
      bottom: 1,
      justifyContent: "center",
      // touches go through to the picker beneath
      pointerEvents: "none",
      position: "absolute",
      right: 0,
      top: 1,
      width: 44,
    },
    rightIconContainerWithBorder: { borderLeftColor: inputBorders, borderLeftWidth: 1 },
    rightIconDisabled: { color: inputBorders, fontSize: 20 },
  };
};

export interface DropDownItem {
  label: string;
  value: string | number;
}

interface Props<T extends DropDownItem> {
  accessibilityLabel?: string;
  /** Drawn in place of the whole drop-down, except on iOS. */
  androidComponent?: ReactElement;
  /** What the closed field shows on iOS. Give it where `value` is no text for members. */
  displayValue?: string;
  /**
   * Applies wherever this component draws the picker in place, the browser included. The iOS field
   * has the icon regardless.
   */
  hasCustomRightIconForAndroid?: boolean;
  hasIconSeparator?: boolean;
  isDisabled?: boolean;
  items?: T[];
  /**
   * Receives the very object from `items`, with any further fields it has, not the label and text
   * value given to the picker.
   */
  onChange: (item: T) => void;
  /** Called when the sheet of iOS closes, with the value as it is then. */
  onClose?: (value?: string | number | null) => void;
  /** Shows while `value` is none of the items'; the title unless given. */
  placeholder?: string;
  rightIconName?: IconNames;
  /** Its name for screen readers, unless it has a label. */
  title?: string;
  /** The value of the chosen item. Its owner keeps it. */
  value?: string | number | null;
}

/**
 * Value of the placeholder entry. No item may use this text as its value, because onChange tells
 * the two apart by the value alone.
 */
const NOTHING = "nothing chosen";

/** The platform's own list to choose one item from: on iOS a wheel in a sheet, each turn of which is a change. */
export class DropDown<T extends DropDownItem = DropDownItem> extends StyledComponent<
  Props<T>,
  DropDownStyle,
  { isModalVisible: boolean }
> {
  /**
   * These stand in for props left undefined; a null passed by the owner is kept as null.
   */
  static defaultProps = {
    hasCustomRightIconForAndroid: false,
    hasIconSeparator: false,
    isDisabled: false,
    items: [],
    rightIconName: IconNames.DROPDOWN_ICON,
  };
  name = "DropDown";
  defaultStyle = defaultStyle;
  state = { isModalVisible: false };

  private get texts() {
    // The order matters, as each default may use the names before it. With the title "Member" and
    // the placeholder "Choose", the label is "Member" and the placeholder "Choose"; without
    // either, both are the title from the labels.
    const { title = this.labels.dropDown.title, accessibilityLabel = title, placeholder = title } = this.props;
    return { accessibilityLabel, placeholder };
  }

  openModal = () => this.setState({ isModalVisible: true });

  /**
   * The wheel has reported its turns already, so closing chooses nothing. It passes on the value
   * the owner holds now: 8, if the owner took over a turn to 8, or the old value if it did not.
   */
  closeModal = () => {
    this.setState({ isModalVisible: false });
    this.props.onClose?.(this.props.value);
  };

  /**
   * Compares as text because the picker returns text: "8" finds an item whose value is the number
   * 8. Among items with equal values the first wins. The placeholder's value finds none, so
   * picking it reports nothing.
   */
  onChange = (value: string) => {
    const item = this.props.items?.find((candidate) => String(candidate.value) === value);
    if (item) this.props.onChange(item);
  };

  picker = () => {
    const { hasCustomRightIconForAndroid, isDisabled, items = [], value } = this.props;
    const { accessibilityLabel, placeholder } = this.texts;
    const { androidPickerWithRightIcon, picker } = this.style;
    const options = items.map((item) => ({ label: item.label, value: String(item.value) }));
    // Null and undefined count as empty text here, so an item with the value "" is chosen when the
    // owner has none. The number 0 becomes "0" and is not mistaken for a missing value.
    const chosen = options.find((option) => option.value === String(value ?? ""));
    // The platform's list always shows one of its entries: the first item would look chosen and couldn't be picked.
    const nothing = { label: placeholder, value: NOTHING };
    // The placeholder is added only while nothing matches. With the single item 7 and the value 9,
    // the list holds the placeholder and then the item, with the placeholder selected; with the
    // value 7, it holds just the item.
    return (
      <Picker
        accessibilityLabel={accessibilityLabel}
        disabled={isDisabled}
        onChange={this.onChange}
        options={chosen ? options : [nothing, ...options]}
        selectedValue={(chosen ?? nothing).value}
        style={[picker, hasCustomRightIconForAndroid && androidPickerWithRightIcon]}
      />
    );
  };

  RightIcon = () => {
    const { hasIconSeparator, isDisabled, rightIconName } = this.props;
    const { rightIcon, rightIconContainer, rightIconContainerWithBorder, rightIconDisabled } = this.style;
    return (
      <View style={[rightIconContainer, hasIconSeparator && rightIconContainerWithBorder]}>
        <Icon name={rightIconName} style={{ rootItem: isDisabled ? rightIconDisabled : rightIcon }} />
      </View>
    );
  };

  IOSDropDown = () => {
    const { displayValue, isDisabled, value } = this.props;
    const { accessibilityLabel, placeholder } = this.texts;
    // Being disabled outweighs the state, so a sheet that is open when the owner disables the
    // field is hidden.
    const isOpen = this.state.isModalVisible && !isDisabled;
    // An empty displayValue falls through to the value, and an empty value to the placeholder. The
    // value 0 still shows, as "0" is not empty text.
    const text = displayValue || String(value ?? "") || placeholder;
    return (
      <>
        <Pressable
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="combobox"
          accessibilityValue={{ text }}
          aria-expanded={isOpen}
          disabled={isDisabled}
          onPress={this.openModal}
          style={this.style.iosDropDownContainer}
        >
          <P accessible={false} onPress={null} style={{ paragraph: this.style.dropDownText }}>
            {text}
          </P>
          {this.RightIcon()}
        </Pressable>
        <DropDownModal isVisible={isOpen} onClose={this.closeModal} title={accessibilityLabel}>
          {this.picker()}
        </DropDownModal>
      </>
    );
  };

  /**
   * iOS is decided first, which is why androidComponent has no effect there. The parts are called
   * as methods rather than used as components, so they read this instance's props, state and style
   * directly.
   */
  render() {
    if (Platform.OS === "ios") return this.IOSDropDown();
    const { androidComponent, hasCustomRightIconForAndroid } = this.props;
    if (androidComponent) return androidComponent;
    const { androidDropDownContainerWithRightIcon, pickerAndroid } = this.style;
    return (
      <View style={[pickerAndroid, hasCustomRightIconForAndroid && androidDropDownContainerWithRightIcon]}>
        {this.picker()}
        {hasCustomRightIconForAndroid && this.RightIcon()}
      </View>
    );
  }
}
