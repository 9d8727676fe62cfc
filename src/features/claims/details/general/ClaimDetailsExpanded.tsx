/*
 * Lays out the claim's number and pharmacy as titled rows of a striped list. The claim is
 * required, so the caller leaves this section out without one; a missing pharmacy just leaves its
 * name undefined.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { ClientMemberClaim } from "../../../../types";
import { StripesFlatList } from "../../../../ui";

/** A claim's number and pharmacy. */
export class ClaimDetailsExpanded extends BaseComponent<{ claim: ClientMemberClaim }> {
  render() {
    const { claimNumber, pharmacy } = this.props.claim;
    const texts = this.labels.claims.claimDetailsExpanded;
    return (
      <StripesFlatList
        data={[
          { title: texts.claimNumber, value: claimNumber },
          { title: texts.network, value: pharmacy?.network ? texts.outNetwork : texts.inNetwork },
          { title: texts.providedBy, value: pharmacy?.name },
        ]}
      />
    );
  }
}
