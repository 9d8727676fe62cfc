import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { DrawerHandler } from "../../../app/shared/handlers/DrawerHandler";
import { ChangesNotSavedModal } from "../../../ui/globalModal/ChangesNotSavedModal";
import { FormPage } from "../../common/forms";

interface Props {
  /** Renders the form with the handler of its Cancel button. */
  children: (onPressCancel: () => void) => ReactNode;
  hasUnsavedChanges: boolean;
}

/**
 * A form in the bottom sheet. It asks before Cancel, the back button or a drag drops unsaved changes. It scrolls by
 * itself, so show it with `contentInputWrapper: false`.
 */
export class EditSheet extends BaseComponent<Props, { isAsking: boolean }> {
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
      <>
        <FormPage>{this.props.children(this.onPressCancel)}</FormPage>
        {/* Not the app-wide dialog: iOS shows a dialog above the sheet only from inside it. */}
        <ChangesNotSavedModal
          isVisible={this.state.isAsking}
          onPressCancel={this.onPressStay}
          onPressContinue={this.onPressLeave}
        />
      </>
    );
  }
}
