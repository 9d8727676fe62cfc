import { BaseComponent } from "../../../../app/base/BaseComponent";
import { InlineAlert } from "../../../../ui";
import { StepSection } from "../../steps/StepSection";

const spacing = { marginVertical: 10, rowGap: 10 };

interface Props {
  /** The specialty pharmacy has no shipping speeds to lose. */
  isSpecialty?: boolean;
  shipsWithColdPack: boolean;
}

/** What a post-office box means for one half of the order. */
export class POBoxAlerts extends BaseComponent<Props> {
  render() {
    const { isSpecialty, shipsWithColdPack } = this.props;
    const { shippingAddressErrorText, shippingOptionsErrorText } = this.labels.pharmacy.reviewOrder;
    return (
      <StepSection style={spacing}>
        {shipsWithColdPack && <InlineAlert alertType="warning">{shippingAddressErrorText}</InlineAlert>}
        {!isSpecialty && <InlineAlert alertType="info">{shippingOptionsErrorText}</InlineAlert>}
      </StepSection>
    );
  }
}
