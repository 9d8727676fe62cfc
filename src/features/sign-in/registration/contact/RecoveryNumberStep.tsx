import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import type { AccountRecoveryNumber } from "../../../../types";
import { FormPage, RecoveryNumberForm } from "../../../common/forms";

interface Props {
  onSubmit: (phoneNumber: string, phoneType: string) => void;
  primaryButtonTitle?: string;
}

interface State {
  /** The saved number when `value` was entered. */
  saved: AccountRecoveryNumber;
  value: AccountRecoveryNumber;
}

/** Asks for a recovery number during registration. It starts empty, and Cancel goes back one screen. */
export class RecoveryNumberStep extends NavigableComponent<Props, State> {
  state: State = { saved: this.saved, value: {} };

  private get saved(): AccountRecoveryNumber {
    return this.appState.registrationData.accountRecovery;
  }

  /** A number that is saved later, here or on the edit step, takes the place of what was entered. */
  private get value() {
    return this.saved === this.state.saved ? this.state.value : this.saved;
  }

  private onChange = (value: AccountRecoveryNumber) => this.setState({ saved: this.saved, value });

  private onPressContinue = () => {
    const { phoneNumber, phoneType } = this.value;
    if (phoneNumber && phoneType) this.props.onSubmit(phoneNumber, phoneType);
  };

  render() {
    return (
      <FormPage>
        <RecoveryNumberForm
          onChange={this.onChange}
          onPressCancel={() => this.navigateBack()}
          onPressContinue={this.onPressContinue}
          primaryButtonTitle={this.props.primaryButtonTitle}
          value={this.value}
        />
      </FormPage>
    );
  }
}
