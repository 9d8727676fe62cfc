/*
 * Lets the user name a place, by typed text and a suggestion or by the phone's position, and then
 * fetches the stores around it. Text leads to suggestions, a chosen suggestion to its coordinates,
 * and only with coordinates can the search run. The found stores go into the app state, where the
 * results screen reads them, while the centre, radius and name travel with the navigation. Answers
 * can arrive after the field has changed, so their callbacks are tied to a field version and stale
 * ones do nothing.
 */
import type { ReactNode } from "react";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { type Coordinates, currentLocation } from "../../../../app/shared/location";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { GET_PHARMACIES, GOOGLE_PLACES_AUTOCOMPLETE, GOOGLE_PLACES_DETAILS } from "../../../../network/endpoints";
import type { Suggestion } from "../../../common/addresses";
import { sortByWholeMiles } from "../storeOrder";
import { MedicaidPharmacySearchView, type SearchStatus } from "./MedicaidPharmacySearchView";

const searchRadii = [5, 10, 20, 50, 75];
const MIN_TEXT_LENGTH = 3;
/** Every label of the places service ends with it. */
const COUNTRY_SUFFIX = ", USA";

interface State {
  /** What to search around. Search waits for it. */
  place?: { name?: string; point: Coordinates };
  status?: SearchStatus;
  searchText: string;
  selectedDistance: number;
  /** Empty while the list is hidden. */
  suggestions: Suggestion[];
}

/**
 * The keys place and status are named though undefined: setState merges, so a reset with a key
 * left out would keep its old value.
 */
const initialState: State = {
  place: undefined,
  status: undefined,
  searchText: "",
  selectedDistance: searchRadii[0],
  suggestions: [],
};

/** Finds the stores around a place, for picking up a specialty order. */
export class MedicaidPharmacySearch extends NavigableComponent<{ heading?: ReactNode }, State> {
  state = initialState;
  /** Counts what has stood in the field, so that a late response can tell that it is out of date. */
  private fieldVersion = 0;

  private get currentLocationText() {
    return this.labels.pharmacy.pharmacySearchController.pharmacySearchBar.searchBar.textInputValue;
  }

  /**
   * Raising the version outdates the callbacks wrapped so far. A place left out clears the old
   * one, which disables Search until new coordinates arrive.
   */
  private fillField(searchText: string, place?: State["place"]) {
    this.fieldVersion++;
    this.setState({ place, status: undefined, searchText });
  }

  /** Wraps a callback so that it does nothing once the field has changed. */
  private whileFieldStands<Values extends unknown[]>(callback: (...values: Values) => void) {
    // Taken at wrapping time, so a caller that changes the field has to do so before it wraps its
    // callback, or the answer would be dropped.
    const version = this.fieldVersion;
    return (...values: Values) => {
      if (version === this.fieldVersion) callback(...values);
    };
  }

  private hideSuggestions = () => this.setState({ suggestions: [] });

  private onChangeSearchText = (searchText: string) => {
    this.fillField(searchText);
    if (searchText.length < MIN_TEXT_LENGTH) return this.hideSuggestions();
    this.executeService(
      GOOGLE_PLACES_AUTOCOMPLETE,
      this.whileFieldStands((places) => {
        // "Macon, GA, USA" loses its last 5 characters and shows as "Macon, GA".
        const suggestions = (places ?? []).map(({ label = "", placeId = "" }) => ({
          data: placeId,
          display: label.slice(0, -COUNTRY_SUFFIX.length),
        }));
        this.setState({ status: suggestions.length ? undefined : "noPlaces", suggestions });
      }),
      { payload: searchText, showLoadingIndicator: false },
    );
  };

  private onPressSuggestion = ({ data, display }: Suggestion) => {
    this.fillField(display);
    this.hideSuggestions();
    this.executeService(
      GOOGLE_PLACES_DETAILS,
      this.whileFieldStands(({ city, latitude, longitude, state }) =>
        this.setState({ place: { name: city || state || display, point: { latitude, longitude } } }),
      ),
      { payload: data, showLoadingIndicator: false },
    );
  };

  private onPressUseCurrentLocation = () => {
    this.setState({ status: "locating" });
    currentLocation(
      this.whileFieldStands(({ coords: { latitude, longitude } }) => {
        const name = this.currentLocationText;
        // The version was checked before this callback ran, so raising it here doesn't stop the
        // callback, but it drops answers still due for an earlier text. It also ends the locating
        // status.
        this.fillField(name, { name, point: { latitude, longitude } });
        this.hideSuggestions();
      }),
      this.whileFieldStands(() => {
        this.logger.warn("Failed getting current location for specialty checkout store search");
        this.setState({ status: "noPosition" });
      }),
      this.labels.locationAlert,
    );
  };

  /**
   * The label for the current location isn't text to search by, so entering the field empties it.
   * That drops the position too.
   */
  private onFocusSearchField = () => {
    if (this.state.searchText === this.currentLocationText) this.fillField("");
  };

  private onSelectDistance = (selectedDistance: number) => this.setState({ selectedDistance });

  private onPressSearch = this.guarded(async () => {
    // Read once before the request, so that the results screen is told the place and radius that
    // were searched, even if the state changes meanwhile.
    const { place, selectedDistance: distance } = this.state;
    if (!place) return;
    const found = await this.execute(GET_PHARMACIES, {
      payload: { address: place.point, distance, pharmacyName: "ZOD" },
    });
    // Must be done before navigating, since the results screen shows the stores from the app
    // state. Only whole miles count for the order, so 0.4 stays ahead of 0.2 when it came first,
    // and a store without a distance goes last.
    await this.appStateActions.pharmacies.setPharmacies(sortByWholeMiles(found));
    this.navigate(ReviewOrderActions.PHARMACY_SEARCH_BUTTON_PRESSED, {
      centerPoint: place.point,
      distance: String(distance),
      location: place.name,
      onPressSearchAgain: this.onPressSearchAgain,
    });
  });

  private onPressSearchAgain = () => {
    // The reset below bypasses fillField, so the version is raised by hand; otherwise a late
    // answer could fill the cleared form.
    this.fieldVersion++;
    this.setState(initialState);
    this.navigateBack();
  };

  private onPressCancel = () => this.navigateBack();

  render() {
    const { place, ...shown } = this.state;
    return (
      <MedicaidPharmacySearchView
        {...shown}
        distances={searchRadii}
        heading={this.props.heading}
        isSearchButtonDisabled={!place}
        onBlurSearchField={this.hideSuggestions}
        onChangeSearchText={this.onChangeSearchText}
        onFocusSearchField={this.onFocusSearchField}
        onPressCancel={this.onPressCancel}
        onPressSearch={this.onPressSearch}
        onPressSuggestion={this.onPressSuggestion}
        onPressUseCurrentLocation={this.onPressUseCurrentLocation}
        onSelectDistance={this.onSelectDistance}
      />
    );
  }
}
