import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import { BodyCopy, FormButtons, H1 } from "../../../../ui";
import { ChangesNotSavedModal } from "../../../../ui/globalModal/ChangesNotSavedModal";

type Style = Record<"rootContainer", ViewStyle>;

const defaultStyle: StyleFunction<Style> = ({ colorSchema: { pages } }) => ({
  rootContainer: { paddingBottom: 30, paddingHorizontal: pages.layout.paddingHorizontal, paddingTop: 10 },
});

interface Props {
  cancelTitle: string;
  children: ReactNode;
  hasChanges: boolean;
  isEditScreen?: boolean;
  isSaveDisabled: boolean;
  onPressSave: () => void;
  saveTitle: string;
  subtitle?: string;
  title: string;
}

/** The frame of a form in the bottom sheet. Cancel, a swipe and the back button all ask before changes are dropped. */
export class FormSheet extends StyledComponent<Props, Style, { isAsking: boolean }> {
  name = "FormSheet";
  defaultStyle = defaultStyle;
  state = { isAsking: false };

  componentDidMount() {
    DrawerHandler.setCanClose(() => !this.props.hasChanges);
    DrawerHandler.setOnCloseFailure(this.onPressCancel);
  }

  private onPressCancel = () => {
    if (this.props.hasChanges) this.setState({ isAsking: true });
    else DrawerHandler.hide();
  };

  private onPressStay = () => this.setState({ isAsking: false });

  private onPressLeave = () => this.setState({ isAsking: false }, () => DrawerHandler.hide());

  render() {
    const { cancelTitle, children, isEditScreen, isSaveDisabled, onPressSave, saveTitle, subtitle, title } = this.props;
    return (
      <View style={this.style.rootContainer}>
        <H1>{title}</H1>
        {subtitle ? <BodyCopy>{subtitle}</BodyCopy> : null}
        {children}
        <FormButtons
          isPrimaryDisabled={isSaveDisabled}
          onPrimaryButtonOnPress={onPressSave}
          onSecondaryButtonOnPress={this.onPressCancel}
          primaryButtonTitle={saveTitle}
          secondaryButtonTitle={cancelTitle}
        />
        <ChangesNotSavedModal
          isEditScreen={isEditScreen}
          isVisible={this.state.isAsking}
          onPressCancel={this.onPressStay}
          onPressContinue={this.onPressLeave}
        />
      </View>
    );
  }
}
