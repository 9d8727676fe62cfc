/*
 * Shows a contact detail in a profile page as a row under a section heading. The value decides
 * what the row is: with one, a menu item whose press edits it; without one, a link whose press
 * adds it. The component keeps no state, so the caller formats the value and handles both presses.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { AddTextLink, MenuItem } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages";
import { IconNames } from "../../../ui/theme/IconNames";

interface ContactInfoFieldStyle {
  editIcon: TextStyle;
  row: ViewStyle;
  value: TextStyle;
}

const defaultStyle: StyleFunction<ContactInfoFieldStyle> = ({ colorSchema }) => {
  const { iconSizes, pages, typeFaceParagraph } = colorSchema;
  // `row` serves both the menu item and the link, so the row keeps its minimum height and side
  // padding when a value is added or removed.
  return {
    editIcon: { color: pages.formColors.links, fontSize: iconSizes.medium },
    row: { marginBottom: 0, minHeight: 56, paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 12 },
    value: { color: pages.text.paragraph, fontFamily: typeFaceParagraph, fontSize: 16, lineHeight: 24 },
  };
};

interface Props {
  /** The text of the link that stands in place of a missing value. */
  addText: string;
  /** The value as it is shown. */
  field?: string;
  /**
   * Also used in lower case within the spoken label of the edit row, so it should read well in the
   * middle of a sentence.
   */
  heading: string;
  /**
   * Called only from the link, while there is no value; `onPressEdit` only from the row that shows
   * one.
   */
  onPressAdd: () => void;
  onPressEdit: () => void;
}

/** One contact detail under its heading: the value with a pencil, or a link that adds one. */
export class ContactInfoField extends StyledComponent<Props, ContactInfoFieldStyle> {
  name = "ContactInfoField";
  defaultStyle = defaultStyle;

  render() {
    // `field` is tested for truth below, so an empty string leads to the link for adding, just
    // like a missing value.
    const { addText, field, heading, onPressAdd, onPressEdit } = this.props;
    const { editIcon, row, value } = this.style;
    return (
      <View>
        <MenuSectionHeader text={heading} />
        {field ? (
          <MenuItem
            accessibilityLabel={formatText(this.labels.contactInformation.editField, field, heading.toLowerCase())}
            iconRight={IconNames.TAG_EDIT_ICON}
            onPress={onPressEdit}
            style={{ iconRight: editIcon, rootContainer: row, title: value }}
            title={field}
          />
        ) : (
          <AddTextLink field={addText} onPressAdd={onPressAdd} style={{ rootContainer: row }} />
        )}
      </View>
    );
  }
}
