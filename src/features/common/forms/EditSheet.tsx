import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { DrawerHandler } from "../../../app/shared/handlers/DrawerHandler";
import { ChangesNotSavedModal } from "../../../ui/globalModal/ChangesNotSavedModal";

type Style = Record<"rootContainer", ViewStyle>;

const defaultStyle: StyleFunction<Style> = ({ colorSchema: { pages } }) => ({
  rootContainer: { paddingBottom: 30, paddingHorizontal: pages.layout.paddingHorizontal, paddingTop: 10 },
});

interface Props {
  /** Renders the form with the handler of its Cancel button. */
  children: (onPressCancel: () => void) => ReactNode;
  hasUnsavedChanges: boolean;
  /** The question speaks of updates, not of changes. */
  isEditScreen?: boolean;
}

/** The frame of a form in the bottom sheet. Cancel, a swipe and the back button all ask before changes are dropped. */
export class EditSheet extends StyledComponent<Props, Style, { isAsking: boolean }> {
  name = "EditSheet";
  defaultStyle = defaultStyle;
  state = { isAsking: false };

  componentDidMount() {
    DrawerHandler.setCanClose(() => !this.props.hasUnsavedChanges);
    DrawerHandler.setOnCloseFailure(this.onPressCancel);
  }

  private onPressCancel = () => {
    if (this.props.hasUnsavedChanges) this.setState({ isAsking: true });
    else DrawerHandler.hide();
  };

  private onPressStay = () => this.setState({ isAsking: false });

  private onPressLeave = () => this.setState({ isAsking: false }, () => DrawerHandler.hide());

  render() {
    return (
      <View style={this.style.rootContainer}>
        {this.props.children(this.onPressCancel)}
        {/* Not the app-wide dialog: this one goes with the sheet. */}
        <ChangesNotSavedModal
          isEditScreen={this.props.isEditScreen}
          isVisible={this.state.isAsking}
          onPressCancel={this.onPressStay}
          onPressContinue={this.onPressLeave}
        />
      </View>
    );
  }
}
