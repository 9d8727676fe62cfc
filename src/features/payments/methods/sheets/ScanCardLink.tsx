import { BaseComponent } from "../../../../app/base/BaseComponent";
import { cardScanner, type ScannedCard } from "../../../../platform/cardScanner";
import { IconTextLink, InlineAlert } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";

interface Props {
  onScan: (card: ScannedCard) => void;
}

const linkStyle = { rootContainer: { marginTop: 8 } };

/** Opens the camera to read a card. Renders nothing on a device that can't. */
export class ScanCardLink extends BaseComponent<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  componentDidMount() {
    cardScanner.cleanUp();
  }

  private onPress = this.guarded(async () => {
    this.setState({ hasFailed: false });
    try {
      const card = await cardScanner.scan();
      if (card) this.props.onScan(card);
    } catch (failure) {
      this.logger.warn(`Card scan failed with error ${failure}`);
      this.setState({ hasFailed: true });
    }
  });

  render() {
    if (!cardScanner.isAvailable()) return null;
    const { scanCard, scanFailed } = this.labels.pharmacy.addCreditCardForm;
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
        {this.state.hasFailed && (
          <InlineAlert alertType="error" useMiniIcon>
            {scanFailed}
          </InlineAlert>
        )}
      </>
    );
  }
}
