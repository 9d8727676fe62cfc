/*
 * Takes the provider out of the profile in app state and hands it to `PCPInfoView`, with one
 * handler for the address and one for changing the provider. The view gets either a complete
 * provider or undefined, so it never has to judge partial data.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ProfileActions } from "../../../navigation/actions";
import { alert } from "../../../platform/alert";
import type { Address } from "../../../types";
import { medicaidOpenAddress } from "../../common/addresses";
import { PCPInfoView } from "./PCPInfoView";

/** The member's primary care provider, from the profile that the home page has loaded. */
export class MedicaidPCPInfo extends NavigableComponent {
  private onPressAddress = (address: Address) => medicaidOpenAddress(address, this.onOpenAddressError);

  /**
   * An arrow field, so `this` stays bound when `medicaidOpenAddress` calls it.
   */
  private onOpenAddressError = () => {
    const { errorModal, profile } = this.labels;
    alert.show(profile.medicaidPcpInfo.unableToOpenMap, "", errorModal.primaryText);
  };

  private onPressChangePCP = () => this.navigate(ProfileActions.CHANGE_PCP_PRESSED);

  render() {
    // Without provider info all four values are undefined.
    const { address, name, phoneExtension, phoneNumber } = this.appState.memberProfile.primaryProviderInfo ?? {};
    // An empty string counts as missing here. The extension is optional and decides nothing.
    return (
      <PCPInfoView
        onPressAddress={this.onPressAddress}
        onPressChangePCP={this.onPressChangePCP}
        provider={
          address?.streetAddress1 && name && phoneNumber ? { address, name, phoneExtension, phoneNumber } : undefined
        }
      />
    );
  }
}
