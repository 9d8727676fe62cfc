/*
 * Lays out the search form from its props, the labels and the screen reader flag in the app state.
 * The place field comes first, and below it the location link, the radius and the buttons. A
 * status shows where it belongs: noPlaces as the field's error, the other two under the location
 * link. Input goes to the parent's callbacks and comes back as new props.
 */
import type { ReactNode } from "react";
import type { ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { BodyCopy, ExpandableDropdown, FormButtons, H1, IconTextLink, InlineAlert } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { PlaceField, type Suggestion } from "../../../common/addresses";
import { FormPage, WaitingLine } from "../../../common/forms";

/**
 * At most one holds at a time, so a new one replaces the message of the last; undefined shows
 * none.
 */
export type SearchStatus = "locating" | "noPlaces" | "noPosition";

type PharmacySearchViewStyle = Record<"currentLocation", ViewStyle>;

const defaultStyle: StyleFunction<PharmacySearchViewStyle> = () => ({
  currentLocation: { alignSelf: "flex-start", marginTop: 10, maxWidth: "100%" },
});

interface Props {
  distances: number[];
  /** In place of the texts on specialty orders. */
  heading?: ReactNode;
  /**
   * True while no place with coordinates is known; typed text alone isn't enough.
   */
  isSearchButtonDisabled: boolean;
  onBlurSearchField: () => void;
  onChangeSearchText: (text: string) => void;
  onFocusSearchField: () => void;
  onPressCancel: () => void;
  onPressSearch: () => void;
  onPressSuggestion: (suggestion: Suggestion) => void;
  onPressUseCurrentLocation: () => void;
  onSelectDistance: (miles: number) => void;
  status?: SearchStatus;
  searchText: string;
  selectedDistance: number;
  suggestions: Suggestion[];
}

export class MedicaidPharmacySearchView extends StyledComponent<Props, PharmacySearchViewStyle> {
  name = "MedicaidPharmacySearchView";
  defaultStyle = defaultStyle;

  /**
   * Kept apart from render so that the controls can be left out as a block while the suggestions
   * stand alone.
   */
  private renderControls() {
    const { distances, isSearchButtonDisabled, onSelectDistance, status, selectedDistance } = this.props;
    const texts = this.labels.pharmacy.pharmacySearchInitialScreen;
    // Makes both the items and the selected label, so the two read alike: 20 becomes "20 Miles".
    // The chosen radius is left out of the items, so with 5 chosen they are 10, 20, 50 and 75.
    const toOption = (value: number) => ({ label: formatText(texts.distanceSelection, value), value });
    return (
      <>
        <IconTextLink
          iconName={IconNames.FIND_CURRENT_LOCATION}
          onPress={this.props.onPressUseCurrentLocation}
          style={{ rootContainer: this.style.currentLocation }}
        >
          {texts.useCurrentLocation}
        </IconTextLink>
        {status === "locating" && <WaitingLine text={texts.locating} />}
        {status === "noPosition" && (
          <InlineAlert alertType="error" useMiniIcon>
            {texts.noPosition}
          </InlineAlert>
        )}
        <ExpandableDropdown
          dropDownAccessibilityLabel={texts.distanceInputLabel}
          items={distances.filter((miles) => miles !== selectedDistance).map(toOption)}
          label={texts.distanceInputLabel}
          onPressItem={({ value }) => onSelectDistance(value)}
          selectedLabel={toOption(selectedDistance).label}
        />
        <FormButtons
          isPrimaryDisabled={isSearchButtonDisabled}
          onPrimaryButtonOnPress={this.props.onPressSearch}
          onSecondaryButtonOnPress={this.props.onPressCancel}
          primaryButtonTitle={texts.search}
          secondaryButtonTitle={texts.cancel}
        />
      </>
    );
  }

  render() {
    // A heading of null or undefined brings the default texts; any other value replaces both of
    // them.
    const { heading, status, searchText, suggestions } = this.props;
    const texts = this.labels.pharmacy.pharmacySearchInitialScreen;
    // A screen reader would wander from the list to the controls that it covers.
    const isListAlone = suggestions.length > 0 && this.appState.isScreenReaderEnabled;
    // When the list stands alone it doesn't float and the controls aren't rendered at all;
    // otherwise it floats over them. Once the suggestions are empty, the controls are back in
    // either case.
    return (
      <FormPage>
        {heading ?? (
          <>
            <H1>{texts.header}</H1>
            <BodyCopy>{texts.subheader}</BodyCopy>
          </>
        )}
        <PlaceField
          errorMessage={status === "noPlaces" ? texts.noPlaces : undefined}
          isListFloating={!isListAlone}
          label={texts.searchInputLabel}
          onBlur={this.props.onBlurSearchField}
          onChangeText={this.props.onChangeSearchText}
          onFocus={this.props.onFocusSearchField}
          onPressSuggestion={this.props.onPressSuggestion}
          suggestions={suggestions}
          value={searchText}
        />
        {!isListAlone && this.renderControls()}
      </FormPage>
    );
  }
}
