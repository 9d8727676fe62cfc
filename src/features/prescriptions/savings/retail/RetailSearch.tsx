import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, H1 } from "../../../../ui";

/** The heading of the store search. It is the first step to a pickup, unless the review has opened it. */
export class RetailSearch extends BaseComponent<{ isRetailStep?: boolean }> {
  render() {
    const { subTitle, title } = this.labels.pharmacy.retailSearch;
    return (
      <>
        <H1>{title}</H1>
        {this.props.isRetailStep && <BodyCopy>{subTitle}</BodyCopy>}
      </>
    );
  }
}
