/*
 * Shows an icon button and, once it is pressed, a `DialogBox` with the given content above a
 * closing button. Unlike the other dialogs here it keeps its visibility in its own state, so an
 * owner just places it and passes the content.
 */
import type { ReactNode } from "react";
import { type Insets, Pressable, type TextStyle, View } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Icon } from "../icons/Icon";
import { IconNames } from "../theme/IconNames";
import { DialogBox } from "./DialogBox";

interface InfoModalStyle {
  infoIcon: TextStyle;
}

const defaultStyle: StyleFunction<InfoModalStyle> = ({ colorSchema }) => ({
  infoIcon: { color: colorSchema.alerts.infoIcons, fontSize: 20 },
});

interface Props {
  /** What the dialog shows. */
  children?: ReactNode;
  hitSlop?: Insets;
  /** What the explanation is about, for screen readers. */
  title: string;
}

/** An icon that opens an explanation. */
export class InfoModal extends StyledComponent<Props, InfoModalStyle, { isVisible: boolean }> {
  name = "InfoModal";
  defaultStyle = defaultStyle;
  state = { isVisible: false };

  /**
   * Serves both ways out, the button and the press beside the dialog, and is an arrow function
   * because it is passed on as a bare callback.
   */
  closeModal = () => this.setState({ isVisible: false });

  render() {
    const { children, hitSlop, title = "" } = this.props;
    const { accessibilityLabel, primaryText } = this.labels.infoModal;
    // Names the icon and the dialog alike, since the dialog gets no visible title. With "routing
    // numbers" as title it reads "More information on routing numbers".
    const name = `${accessibilityLabel} ${title}`;
    // The padding of 12 enlarges the area to press, and the margin of -12 takes the same room back
    // from the layout: around an icon box of 20 that makes 44.
    return (
      <View>
        <Pressable
          accessibilityLabel={name}
          accessibilityRole="button"
          hitSlop={hitSlop}
          onPress={() => this.setState({ isVisible: true })}
          style={{ margin: -12, padding: 12 }}
        >
          <Icon name={IconNames.ALERT_INFO_ICON} style={{ rootItem: this.style.infoIcon }} />
        </Pressable>
        <DialogBox
          accessibilityLabel={name}
          isVisible={this.state.isVisible}
          onClose={this.closeModal}
          primaryMethod={this.closeModal}
          primaryText={primaryText}
        >
          {({ Buttons }) => (
            <View>
              {children}
              <Buttons />
            </View>
          )}
        </DialogBox>
      </View>
    );
  }
}
