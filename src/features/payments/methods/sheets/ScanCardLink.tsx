/*
 * Starts a card scan from a link and hands the result to onScan. A single status decides whether
 * the waiting line, the error or neither is shown below the link.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { DrawerHandler } from "../../../../app/shared/handlers/DrawerHandler";
import { cardScanner, type ScannedCard } from "../../../../platform/cardScanner";
import { IconTextLink, InlineAlert } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { WaitingLine } from "../../../common/forms";

interface Props {
  onScan: (card: ScannedCard) => void;
}

interface State {
  /**
   * Undefined before the first scan and after one that ended without a failure.
   */
  status?: "failed" | "scanning";
}

const linkStyle = { rootContainer: { marginTop: 8 } };

/** Opens the camera to read a card. Renders nothing on a device that can't. */
export class ScanCardLink extends BaseComponent<Props, State> {
  state: State = {};

  /**
   * Setting "scanning" first also removes the error of an earlier attempt.
   */
  private onPress = this.guarded(async () => {
    this.setState({ status: "scanning" });
    try {
      const card = await DrawerHandler.waitUnder(cardScanner.scan());
      this.setState({ status: undefined });
      // A scan can end without a card. That isn't a failure: the waiting line goes away and onScan
      // isn't called.
      if (card) this.props.onScan(card);
    } catch (failure) {
      // An exception thrown by onScan itself lands here too and is shown as a failed scan.
      this.logger.warn(`Card scan failed with error ${failure}`);
      this.setState({ status: "failed" });
    }
  });

  render() {
    if (!cardScanner.isAvailable()) return null;
    const { scanCard, scanFailed, scanning } = this.labels.pharmacy.addCreditCardForm;
    return (
      <>
        <IconTextLink
          accessibilityLabel={scanCard}
          iconName={IconNames.CAMERA}
          onPress={this.onPress}
          style={linkStyle}
        >
          {scanCard}
        </IconTextLink>
        {this.state.status === "scanning" && <WaitingLine text={scanning} />}
        {this.state.status === "failed" && (
          <InlineAlert alertType="error" useMiniIcon>
            {scanFailed}
          </InlineAlert>
        )}
      </>
    );
  }
}
