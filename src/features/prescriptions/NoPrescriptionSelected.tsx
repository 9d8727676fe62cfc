import { BaseComponent } from "../../app/base/BaseComponent";
import { BodyCopy } from "../../ui";
import { FormPage } from "../common/forms";

/** Stands in for a page that is about one prescription when there is none. */
export class NoPrescriptionSelected extends BaseComponent {
  render() {
    return (
      <FormPage>
        <BodyCopy>{this.labels.pharmacy.savingOpportunity.noPrescription}</BodyCopy>
      </FormPage>
    );
  }
}
