import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { AccountRecoveryNumber } from "../../../../types";
import { FormPage, RecoveryNumberForm } from "../../../common/forms";

interface Props {
  onSubmit: (phoneNumber: string, phoneType: string) => void;
  primaryButtonTitle?: string;
}

/** Asks for a recovery number during registration. It starts empty, and Cancel goes back one screen. */
export class RecoveryNumberStep extends NavigableComponent<Props, { value: AccountRecoveryNumber }> {
  state: { value: AccountRecoveryNumber } = { value: {} };

  private onPressContinue = () => {
    const { phoneNumber, phoneType } = this.state.value;
    if (phoneNumber && phoneType) this.props.onSubmit(phoneNumber, phoneType);
  };

  render() {
    return (
      <FormPage>
        <RecoveryNumberForm
          onChange={(value) => this.setState({ value })}
          onPressCancel={() => this.navigateBack()}
          onPressContinue={this.onPressContinue}
          primaryButtonTitle={this.props.primaryButtonTitle}
          value={this.state.value}
        />
      </FormPage>
    );
  }
}
