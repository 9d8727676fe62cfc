/*
 * Shows one side of the ID card in a modal, as large as fits, with a close button above it. The
 * modal class supplies labels and styles, and LargePicture works out size and rotation from the
 * window and the picture's own ratio. Until there is a uri, the modal opens with the button alone.
 */
import {
  Image,
  type ImageStyle,
  Pressable,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { useColumnWidth } from "../../../platform/column";
import { Modal } from "../../../ui";
import { Icon } from "../../../ui/icons/Icon";
import { IconNames } from "../../../ui/theme/IconNames";
import { readAspectRatio } from "./readAspectRatio";

interface ViewIdCardModalStyle {
  backdrop: ViewStyle;
  closeButton: ViewStyle;
  closeIcon: TextStyle;
  frame: ViewStyle;
  picture: ImageStyle;
}

/**
 * Shared by the button's style and the room left for the picture, so a change here keeps both in
 * step.
 */
const CLOSE_SIZE = 44;
const MARGIN = 20;

const defaultStyle: StyleFunction<ViewIdCardModalStyle> = ({ colorSchema }) => ({
  backdrop: { backgroundColor: colorSchema.modals.solidBackgroundColor },
  closeButton: {
    alignItems: "center",
    alignSelf: "flex-end",
    height: CLOSE_SIZE,
    justifyContent: "center",
    width: CLOSE_SIZE,
  },
  closeIcon: { color: colorSchema.pages.backgroundColor, fontSize: colorSchema.iconSizes.medium },
  frame: {
    backgroundColor: "transparent",
    borderRadius: 0,
    maxHeight: "100%",
    padding: 0,
    paddingBottom: 0,
    width: "100%",
  },
  picture: { borderRadius: 10 },
});

interface Props {
  onPressClose: () => void;
  uri?: string;
}

/** One side of the card as large as the window allows. On a phone held upright it lies on its side. */
export class ViewIdCardModal extends StyledComponent<Props, ViewIdCardModalStyle> {
  name = "ViewIdCardModal";
  defaultStyle = defaultStyle;

  render() {
    const { onPressClose, uri } = this.props;
    const { backdrop, closeButton, closeIcon, frame, picture } = this.style;
    const { accessibilityLabel, modal } = this.labels.idCard;
    // A press anywhere in the content closes the modal. The outer Pressable is kept out of the
    // accessibility tree and the tab order, so that the button and the picture can be reached one
    // by one.
    return (
      <Modal accessibilityLabel={accessibilityLabel} onClose={onPressClose} style={{ backdrop, rootContainer: frame }}>
        <Pressable accessible={false} tabIndex={-1} onPress={onPressClose}>
          <Pressable
            accessibilityLabel={modal.closeIcon.accessibilityLabel}
            accessibilityRole="button"
            onPress={onPressClose}
            style={closeButton}
          >
            <Icon name={IconNames.DISMISS_ACTION_ICON} style={{ rootItem: closeIcon }} />
          </Pressable>
          {uri ? <LargePicture accessibilityLabel={accessibilityLabel} style={picture} uri={uri} /> : null}
        </Pressable>
      </Modal>
    );
  }
}

interface PictureProps {
  accessibilityLabel: string;
  style: ImageStyle;
  uri: string;
}

/**
 * A function component of its own because hooks cannot be called in the modal class. It measures
 * anew when the window changes, for example when the phone is turned.
 */
function LargePicture({ accessibilityLabel, style, uri }: PictureProps) {
  const window = { height: useWindowDimensions().height, width: useColumnWidth() };
  const ratio = readAspectRatio(uri);
  // The button's height is taken off twice, the margin once in height and twice in width. A window
  // of 390 by 844 leaves 350 by 736.
  const room = { height: window.height - 2 * CLOSE_SIZE - MARGIN, width: window.width - 2 * MARGIN };
  // Higher than wide means turned by 90 degrees, as the card is taken to be wider than high.
  const isTurned = room.height > room.width;
  // When turned, the picture's height runs across the window and its width down it. With room of
  // 350 by 736 and a ratio of 1.6, height is the smaller of 350 and 460, so the picture is 560 by
  // 350 before the turn.
  const height = isTurned ? Math.min(room.width, room.height / ratio) : Math.min(room.height, room.width / ratio);
  const width = height * ratio;
  // A transform does not change the layout, so the wrapper reserves the turned height itself: 560
  // in the example above, not 350.
  return (
    <View style={{ alignItems: "center", height: isTurned ? width : height, justifyContent: "center" }}>
      <Image
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="image"
        accessible
        source={{ uri }}
        style={[style, { height, transform: [{ rotate: isTurned ? "90deg" : "0deg" }], width }]}
      />
    </View>
  );
}
