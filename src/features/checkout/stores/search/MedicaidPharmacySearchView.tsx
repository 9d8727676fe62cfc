import { Keyboard, Platform, type TextInput, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { BodyCopy, ExpandableDropdown, FormButtons, FormField, H1, IconTextLink, InlineAlert } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { FormPage } from "../../../common/forms";
import { PlaceSuggestions, type Suggestion } from "./PlaceSuggestions";

export type SearchProblem = "noPlaces" | "noPosition";

type PharmacySearchViewStyle = Record<"currentLocation" | "field" | "fieldArea" | "floating", ViewStyle>;

const defaultStyle: StyleFunction<PharmacySearchViewStyle> = () => ({
  currentLocation: { alignSelf: "flex-start", marginTop: 10, maxWidth: "100%" },
  field: { marginTop: 30 },
  fieldArea: { zIndex: 1 },
  floating: { boxShadow: "0 4px 8px rgba(0, 0, 0, 0.2)", left: 0, position: "absolute", right: 0, top: "100%" },
});

interface Props {
  distances: number[];
  isSearchButtonDisabled: boolean;
  onBlurSearchField: () => void;
  onChangeSearchText: (text: string) => void;
  onFocusSearchField: () => void;
  onPressCancel: () => void;
  onPressSearch: () => void;
  onPressSuggestion: (suggestion: Suggestion) => void;
  onPressUseCurrentLocation: () => void;
  onSelectDistance: (miles: number) => void;
  problem?: SearchProblem;
  searchText: string;
  selectedDistance: number;
  suggestions: Suggestion[];
}

export class MedicaidPharmacySearchView extends StyledComponent<Props, PharmacySearchViewStyle> {
  name = "MedicaidPharmacySearchView";
  defaultStyle = defaultStyle;
  private input: TextInput | null = null;

  private keepInput = (input: TextInput | null) => {
    this.input = input;
  };

  /** In a browser the Tab key leads from the field into the list, which must stay for that. */
  private get blurHandlers() {
    const { onBlurSearchField } = this.props;
    if (Platform.OS !== "web") return { field: { onBlur: onBlurSearchField } };
    const onBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
      if (!(currentTarget as Node).contains(relatedTarget as Node | null)) onBlurSearchField();
    };
    return { area: { onBlur } as object };
  }

  private onPressSuggestion = (suggestion: Suggestion) => {
    // The pressed row goes away. A phone needs the keyboard's room for Search; a browser needs a place for the focus.
    if (Platform.OS === "web") this.input?.focus();
    else Keyboard.dismiss();
    this.props.onPressSuggestion(suggestion);
  };

  private renderControls() {
    const { distances, isSearchButtonDisabled, onSelectDistance, problem, selectedDistance } = this.props;
    const texts = this.labels.pharmacy.pharmacySearchInitialScreen;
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
        {problem === "noPosition" && (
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
    const { onChangeSearchText, onFocusSearchField, problem, searchText, suggestions } = this.props;
    const texts = this.labels.pharmacy.pharmacySearchInitialScreen;
    const { blurHandlers, style } = this;
    const hasSuggestions = suggestions.length > 0;
    // A screen reader would wander from the list to the controls that it covers.
    const isListAlone = hasSuggestions && this.appState.isScreenReaderEnabled;
    return (
      <FormPage>
        <H1>{texts.header}</H1>
        <BodyCopy>{texts.subheader}</BodyCopy>
        <View {...blurHandlers.area} style={style.fieldArea}>
          <FormField
            {...blurHandlers.field}
            autoCorrect={false}
            containerStyle={style.field}
            errorMessage={problem === "noPlaces" ? texts.noPlaces : undefined}
            label={texts.searchInputLabel}
            onChangeText={onChangeSearchText}
            onFocus={onFocusSearchField}
            provideRef={this.keepInput}
            submitBehavior="submit"
            value={searchText}
          />
          {hasSuggestions && (
            <View style={!isListAlone && style.floating}>
              <PlaceSuggestions onPress={this.onPressSuggestion} suggestions={suggestions} />
            </View>
          )}
        </View>
        {!isListAlone && this.renderControls()}
      </FormPage>
    );
  }
}
