/*
 * Puts any content into a modal at the bottom of the screen, under a bar that ends with a button
 * to finish. It keeps no state: the button, the modal and the magic tap all call the same onClose,
 * and the sheet stays until its owner changes isVisible.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TextLink } from "../links/TextLink";
import { Modal } from "../modals/Modal";

interface DropDownModalStyle {
  dropdownDoneButton: TextStyle;
  dropdownHeaderContainer: ViewStyle;
}

const defaultStyle: StyleFunction<DropDownModalStyle> = ({ colorSchema, hairlineWidth }) => {
  const { backgroundColor, borderColor, textColor } = colorSchema.dropDown.iOS.header;
  // The automatic left margin takes up the free space of the row, so the finishing button stays at
  // the right edge with or without further buttons before it.
  return {
    dropdownDoneButton: { color: textColor, fontSize: 17, marginLeft: "auto", paddingHorizontal: 16 },
    dropdownHeaderContainer: {
      alignItems: "center",
      backgroundColor,
      borderBottomWidth: hairlineWidth,
      borderColor,
      borderTopWidth: hairlineWidth,
      flexDirection: "row",
      minHeight: 44,
    },
  };
};

interface Props {
  /** Further buttons, at the left of the bar. */
  buttons?: ReactNode;
  children: ReactNode;
  doneText?: string;
  isVisible?: boolean;
  onClose: () => void;
  /** The sheet's name for screen readers. */
  title: string;
}

/** The sheet in which an iPhone shows a wheel, under a bar with "Done". */
export class DropDownModal extends StyledComponent<Props, DropDownModalStyle> {
  name = "DropDownModal";
  defaultStyle = defaultStyle;

  render() {
    // The text from the labels steps in when doneText is undefined; an empty text would be kept.
    const { buttons, children, doneText = this.labels.dropDown.done, isVisible, onClose, title } = this.props;
    const { dropdownDoneButton, dropdownHeaderContainer } = this.style;
    // VoiceOver's magic tap, a double tap with two fingers, is wired to onClose as well, so it
    // finishes like the button.
    return (
      <Modal accessibilityLabel={title} isFixedBottom isVisible={isVisible} onClose={onClose}>
        <View onMagicTap={onClose}>
          <View style={dropdownHeaderContainer}>
            {buttons}
            <TextLink onPress={onClose} style={{ textLink: dropdownDoneButton }}>
              {doneText}
            </TextLink>
          </View>
          {children}
        </View>
      </Modal>
    );
  }
}
