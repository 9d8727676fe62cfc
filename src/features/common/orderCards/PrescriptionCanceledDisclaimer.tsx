import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { LandingPageActions } from "../../../navigation/actions";
import { ORDER_STATUS, type PrescriptionInfo } from "../../../types";
import { InlineAlert, P, TextLink } from "../../../ui";
import { TimeoutWrapper } from "../TimeoutWrapper";

interface Props {
  /** False when its automatic refills go on: the text would be untrue. */
  isUnenrolled?: boolean;
  /** Called before the link leads on. */
  onAutoRefillLinkPressed?: () => void;
  prescription: PrescriptionInfo;
}

interface State {
  isShown: boolean;
}

const isCanceled = ({ prescription }: Props) =>
  prescription.statusDetails.statusDescription?.toLowerCase() === ORDER_STATUS.CANCELED;

const alertStyle = { container: { marginTop: 12 } };

/** Confirms for a while that a prescription has turned canceled. One that was canceled from the start shows nothing. */
export class PrescriptionCanceledDisclaimer extends NavigableComponent<Props, State> {
  state: State = { isShown: false };

  componentDidUpdate(before: Props) {
    const { isUnenrolled = true } = this.props;
    if (isUnenrolled && isCanceled(this.props) && !isCanceled(before)) this.setState({ isShown: true });
  }

  private onTimeout = () => this.setState({ isShown: false });

  private onPressLink = () => {
    this.props.onAutoRefillLinkPressed?.();
    this.navigate(LandingPageActions.MANAGE_AUTO_PRESSED);
  };

  render() {
    const { autoRefillRenew, disclaimer } = this.labels.pharmacy.orderItem.prescriptionCanceledDisclaimer;
    const link = (
      <TextLink isUnderlined key="link" onPress={this.onPressLink} smallText>
        {autoRefillRenew}
      </TextLink>
    );
    return (
      <TimeoutWrapper onTimeout={this.onTimeout} show={this.state.isShown}>
        <InlineAlert alertType="confirm" style={alertStyle}>
          <P>{this.formatLabel(disclaimer, link)}</P>
        </InlineAlert>
      </TimeoutWrapper>
    );
  }
}
