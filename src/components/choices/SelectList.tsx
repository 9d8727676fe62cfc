/*
 * Lets the user choose one item and reports it through onSelectItem. The picker and the arrow
 * buttons of the iOS panel all end in pick, which stores the choice and then tells the caller.
 * Items are matched by label throughout: the picker deals in labels, and the item is looked up
 * again from the label it returns.
 */
import { type ReactNode, useState } from "react";
import { Keyboard, Platform, StyleSheet, View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { Picker } from "../../platform/picker";
import { useWords } from "../language/useWords";
import { AngleDown, AngleLeft, AngleRight } from "../shared/pictures";
import { Spacer } from "../shared/Spacer";
import { useStyles } from "../theme/hooks";
import type { Style } from "../theme/sheet";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H5 } from "../typography/headings";
import type { defaultStyles } from "./SelectList.style";

export interface SelectListItem<Value = unknown> {
  /** Shown, and unique within its list. */
  label: string;
  /**
   * Not read in here. The whole item goes back to the caller, so the value may be of any type,
   * falsy ones included.
   */
  value: Value;
}

/**
 * Being generic over Item, it hands onSelectItem the caller's own item type with any extra fields.
 */
interface Props<Item extends SelectListItem> extends Themed<typeof defaultStyles> {
  accessibilityLabel?: string;
  fieldLabel?: string;
  items: readonly Item[];
  onSelectItem: (item: Item) => void;
  placeholder?: string;
  /** The choice to start with. Write each pick back here. */
  selectedItem?: Item;
}

/** One choice out of a list: the platform's drop-down, or on iOS a wheel that opens under the box. */
export function SelectList<Item extends SelectListItem>(props: Props<Item>) {
  const { accessibilityLabel, fieldLabel, items, onSelectItem, placeholder = "", selectedItem } = props;
  const styles = useStyles(({ selectList }) => selectList, props.styleOverrides);
  const words = useWords();
  const [isOpen, setOpen] = useState(false);
  // The prop is read on the first render only. From then on pick alone changes the choice, and the
  // picker follows it.
  const [choice, setChoice] = useState(selectedItem);
  // It is -1 while nothing is chosen, or when the chosen label isn't in items. The steps and the
  // placeholder entry both count on that.
  const position = items.findIndex((item) => item.label === choice?.label);
  // An accessibilityLabel replaces the whole sentence, the current choice included. The result is
  // also the box's test ID, which therefore changes with each new choice unless accessibilityLabel
  // is set.
  const label =
    accessibilityLabel || words.selectOption + (choice?.label ? words.currentlySelected + choice.label : "");

  const pick = (item?: Item) => {
    // Reached with undefined when the placeholder entry is picked, or when a step is taken in an
    // empty list.
    if (!item) return;
    setChoice(item);
    onSelectItem(item);
  };

  // Clamps to the list. With two items, a step of 1 from position 1 gives min(2, 1) = 1, so the
  // last item is picked and reported again. With no choice yet, position -1 leads to item 0 in
  // either direction. An empty list gives index -1, hence undefined, which pick ignores.
  const step = (by: number) => pick(items[Math.min(Math.max(position + by, 0), items.length - 1)]);

  // Serves both the box and the Done button. An open keyboard is dismissed, as it would take up
  // room that the wheel needs.
  const toggle = () => {
    setOpen(!isOpen);
    Keyboard.dismiss();
  };

  // A picker always shows an entry. Without this one the first item would look chosen, and couldn't be picked.
  const noChoice = position < 0 ? [{ label: placeholder, value: "" }] : [];
  // Used for the drop-down and for the wheel, which differ in style only. The empty selectedValue
  // matches the value of the placeholder entry, so that entry shows until there is a choice.
  const renderPicker = (style: Style) => (
    <Picker
      accessibilityLabel={label}
      onChange={(value) => pick(items.find((item) => item.label === value))}
      options={[...noChoice, ...items.map((item) => ({ label: item.label, value: item.label }))]}
      selectedValue={items[position]?.label ?? ""}
      style={style}
    />
  );

  // Only the iOS box can set isOpen to true, so the panel below never shows on other platforms.
  return (
    <View style={styles.rootContainer}>
      {fieldLabel ? <H5 testID={fieldLabel}>{fieldLabel}</H5> : null}
      {Platform.OS === "ios" ? (
        <Touchable
          accessibilityLabel={label}
          accessibilityRole="spinbutton"
          aria-expanded={isOpen}
          dims={false}
          onPress={toggle}
          style={[styles.selectBoxContainer, isOpen && styles.selectBoxContainerFocused]}
          testID={label}
        >
          <BodyCopy style={[styles.selectBoxText, !selectedItem && styles.placeholder]}>
            {selectedItem?.label ?? placeholder}
          </BodyCopy>
          <AngleDown style={styles.expandIcon} />
        </Touchable>
      ) : (
        <View style={styles.selectBoxContainerAndroid} testID={label}>
          {renderPicker(styles.pickerAndroid)}
          <AngleDown style={styles.expandIconAndroid} />
        </View>
      )}
      {isOpen && (
        <View style={styles.dropDownContainer}>
          <View style={styles.dropDownHeader}>
            <PanelButton label={words.selectPrevious} onPress={() => step(-1)}>
              <AngleLeft style={styles.dropDownHeaderLeftIcon} />
            </PanelButton>
            <PanelButton label={words.selectNext} onPress={() => step(1)}>
              <AngleRight style={styles.dropDownHeaderRightIcon} />
            </PanelButton>
            <Spacer />
            <PanelButton label={words.done} onPress={toggle}>
              <BodyCopy style={styles.dropDownHeaderClose}>{words.done}</BodyCopy>
            </PanelButton>
          </View>
          {renderPicker(styles.pickerIos)}
        </View>
      )}
    </View>
  );
}

const PanelButton = ({ children, label, onPress }: { children: ReactNode; label: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={label} accessibilityRole="button" onPress={onPress} style={own.panelButton}>
    {children}
  </Touchable>
);

/**
 * Read when a PanelButton renders, by which time the module has loaded, so it may stand below its
 * use.
 */
const own = StyleSheet.create({ panelButton: { justifyContent: "center", minHeight: 44, paddingHorizontal: 17 } });
