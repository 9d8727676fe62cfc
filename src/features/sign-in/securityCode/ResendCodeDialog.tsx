import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy, DialogBox } from "../../../ui";

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onPressResend: () => void;
}

/** After a refused code: type it again, or get a new one. This brand has a message at the field and a link instead. */
export class ResendCodeDialog extends BaseComponent<Props> {
  private onPressResend = () => {
    this.props.onPressResend();
    this.props.onClose();
  };

  render() {
    const { isVisible, onClose } = this.props;
    const { reEnterCode, reSendCode, resendSubTitle, resendTitle } =
      this.labels.twoFactorAuthentication.securityVerification;
    return (
      <DialogBox
        isVisible={isVisible}
        onClose={onClose}
        primaryMethod={onClose}
        primaryText={reEnterCode}
        secondaryMethod={this.onPressResend}
        secondaryText={reSendCode}
        title={resendTitle}
      >
        {({ Buttons }) => (
          <>
            <BodyCopy>{resendSubTitle}</BodyCopy>
            <Buttons />
          </>
        )}
      </DialogBox>
    );
  }
}
