/*
 * Shows the given children in a form page, or a line from the labels when there are none.
 */
import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { BodyCopy } from "../../../ui";
import { FormPage } from "../../common/forms/FormPage";

/** A brand that turns on `PROFILE_TEXT_NUMBERS` passes the content. */
export class ContactInfoTextNumbers extends BaseComponent<{ children?: ReactNode }> {
  render() {
    // The default stands in only for undefined: children passed as null leave the page empty.
    const { children = <BodyCopy>{this.labels.contactInformation.noTextNumbers}</BodyCopy> } = this.props;
    return <FormPage>{children}</FormPage>;
  }
}
