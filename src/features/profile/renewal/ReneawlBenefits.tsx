/*
 * Chooses the renewal page from the member's context and draws it, with the generic page for a
 * state that has none. Such a state is logged on mounting, so that a new render doesn't log it
 * again.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { RenewalBenefits } from "./RenewalBenefits";
import { getStatePageName } from "./statePages";

/** Shows the renewal page of the member's state. */
export class ReneawlBenefits extends BaseComponent {
  componentDidMount() {
    const { memberContext } = this.appState;
    if (!getStatePageName(memberContext)) this.logger.error(`Unknown state ${memberContext.stateLob}`);
  }

  render() {
    return <RenewalBenefits page={getStatePageName(this.appState.memberContext) ?? "RenewalGeneric"} />;
  }
}
