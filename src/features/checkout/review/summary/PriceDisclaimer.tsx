import { BaseComponent } from "../../../../app/base/BaseComponent";
import { FinePrint } from "../../../../ui";
import { StepSection } from "../../steps/StepSection";

const spacing = { marginTop: 20 };

/** Explains the star behind a copay. It brings its own side margins. */
export class PriceDisclaimer extends BaseComponent {
  render() {
    return (
      <StepSection style={spacing}>
        <FinePrint>{this.labels.pharmacy.reviewOrder.pbmReview.disclaimer}</FinePrint>
      </StepSection>
    );
  }
}
