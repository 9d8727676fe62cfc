/*
 * Connects the details view to the app: both pharmacies come from the app state, and the view's
 * callbacks end here in a request, an external link or a navigation.
 */
import { Platform } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { PharmacySearchActions } from "../../../navigation/actions";
import { SET_DEFAULT_PHARMACY } from "../../../network/endpoints";
import { links } from "../../../platform/links";
import { PharmacyDetailsView } from "./PharmacyDetailsView";
import { getDirectionsLink } from "./storeRules";

/** The pharmacy in `selectedPharmacy`, which the member can make the default one. */
export class PharmacyDetails extends NavigableComponent {
  private onPressFavorite = this.guarded(async () => {
    const payload = this.appState.selectedPharmacy;
    // Must come before the state change: a refused request throws here, so the old default stays.
    await this.execute(SET_DEFAULT_PHARMACY, { payload });
    await this.appStateActions.pharmacies.setDefaultPharmacy(payload);
  });

  private openExternalMap = () =>
    links
      .open(getDirectionsLink(this.appState.selectedPharmacy, Platform.OS))
      .catch(() => this.logger.warn("no app takes the directions link"));

  /**
   * `websiteUrl` is a host without a scheme, such as `b.example`. The view offers this press only
   * when there is one.
   */
  private onPressStoreNumber = () =>
    this.navigate(PharmacySearchActions.PHARMACY_STORE_NUMBER_PRESSED, {
      externalUrl: `https://${this.appState.selectedPharmacy.websiteUrl}`,
    });

  render() {
    // Two missing ids are equal, so `isFavorite` also asks for an id; otherwise a pharmacy without
    // one would count as the default while none is set.
    const { defaultPharmacy, selectedPharmacy } = this.appState;
    return (
      <PharmacyDetailsView
        isFavorite={Boolean(selectedPharmacy.id) && selectedPharmacy.id === defaultPharmacy?.id}
        onPressFavorite={this.onPressFavorite}
        onPressGetDirections={this.openExternalMap}
        onPressStoreNumber={this.onPressStoreNumber}
        pharmacy={selectedPharmacy}
      />
    );
  }
}
