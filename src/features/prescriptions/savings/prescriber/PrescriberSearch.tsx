/*
 * Holds the search form's text, suggestions and error flags, and leaves the drawing to
 * `PrescriberSearchView`. Typing a place asks for suggestions, and choosing one supplies the id
 * that the search sends. The found prescribers go into the app state before the parent is told to
 * move on. Place answers can arrive out of order, so `awaitedText` decides which of them still
 * counts.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { FIND_PHYSICIAN, GET_PLACES } from "../../../../network/endpoints";
import type { PlaceCompletion } from "../../../../types";
import type { Suggestion } from "../../../common/addresses";
import { PrescriberSearchView } from "./PrescriberSearchView";

/**
 * "Ma" asks for no suggestions, while "Mac" does.
 */
const MIN_TEXT_LENGTH = 3;

interface Props {
  /** The page is the second of the three steps to a pickup. */
  isRetailStep?: boolean;
  /** Called when the prescribers that were found are in the app state. */
  onPressPrescriberSearch: () => void;
}

interface State {
  cityStateOrZip: string;
  firstName: string;
  isCityStateOrZipErrorMessageVisible: boolean;
  isLastNameErrorMessageVisible: boolean;
  lastName: string;
  predictedLocationResults: Suggestion[];
  /** Search waits for it, and typing takes it away. */
  selectedLocationReference?: Suggestion;
}

/** Finds a prescriber by name and place. */
export class PrescriberSearch extends BaseComponent<Props, State> {
  state: State = {
    cityStateOrZip: "",
    firstName: "",
    isCityStateOrZipErrorMessageVisible: false,
    isLastNameErrorMessageVisible: false,
    lastName: "",
    predictedLocationResults: [],
  };
  /** The text whose suggestions the field waits for. */
  private awaitedText?: string;

  /**
   * The text is noted before the length check, so that shortening "Mac" to "Ma" also discards the
   * answer still under way for "Mac".
   */
  private getPlaces(text: string) {
    this.awaitedText = text;
    if (text.length < MIN_TEXT_LENGTH) return this.showPlaces([]);
    // Whether the longer text matches a place isn't known until the answer comes, so the error is
    // hidden in the meantime.
    this.setState({ isCityStateOrZipErrorMessageVisible: false });
    // If "Atl" is answered after "Ath" was typed, the texts differ and the late answer is dropped.
    const onLoaded = (places: PlaceCompletion[]) => text === this.awaitedText && this.showPlaces(places);
    this.executeService(GET_PLACES, onLoaded, { payload: text, showLoadingIndicator: false });
  }

  /**
   * An empty list also turns the error on, both for text that is too short and for text without a
   * match.
   */
  private showPlaces(places: PlaceCompletion[]) {
    this.setState({
      isCityStateOrZipErrorMessageVisible: !places.length,
      predictedLocationResults: places.map(({ description, reference }) => ({ data: reference, display: description })),
    });
  }

  private onChangeTextFieldCityStateZip = (cityStateOrZip: string) => {
    this.setState({ cityStateOrZip, selectedLocationReference: undefined });
    this.getPlaces(cityStateOrZip);
  };

  private onFocusCityStateZip = () => {
    if (!this.state.selectedLocationReference) this.getPlaces(this.state.cityStateOrZip);
  };

  /**
   * Typed text alone isn't enough: without a chosen suggestion the error shows. The last name is
   * checked here as well.
   */
  private onBlurCityStateZip = () => {
    this.setState({ isCityStateOrZipErrorMessageVisible: !this.state.selectedLocationReference });
    this.onBlurLastName();
  };

  private onPressAutoCompleteItem = (suggestion: Suggestion) => {
    // Without this, an answer still under way would open the list again after the choice.
    this.awaitedText = undefined;
    this.setState({
      cityStateOrZip: suggestion.display,
      isCityStateOrZipErrorMessageVisible: false,
      predictedLocationResults: [],
      selectedLocationReference: suggestion,
    });
  };

  private onChangeFirstName = (firstName: string) => this.setState({ firstName });

  private onChangeLastName = (lastName: string) =>
    this.setState({ isLastNameErrorMessageVisible: !lastName.trim(), lastName });

  /**
   * Runs the change handler with the unchanged text, so a field that was left empty gets its error
   * too.
   */
  private onBlurLastName = () => this.onChangeLastName(this.state.lastName);

  private onPressSearch = this.guarded(async () => {
    const { firstName, lastName, selectedLocationReference } = this.state;
    // The place travels only as its id, and the other address parts are sent empty.
    const address = { city: "", id: selectedLocationReference?.data, state: "", streetAddress1: "", zipCode: "" };
    const payload = { address, firstName: firstName.trim(), lastName: lastName.trim() };
    // If the request fails, neither the app state nor the parent hears of it, because both steps
    // come after the await.
    await this.appStateActions.prescribers.setSearchedPrescribers(await this.execute(FIND_PHYSICIAN, { payload }));
    this.props.onPressPrescriberSearch();
  });

  render() {
    // The chosen place is taken out because the view only needs to know whether Search is
    // disabled. The rest of the state matches the view's props by name.
    const { selectedLocationReference, ...fields } = this.state;
    return (
      <PrescriberSearchView
        {...fields}
        isRetailStep={this.props.isRetailStep}
        isSearchButtonDisabled={!selectedLocationReference || !fields.lastName.trim()}
        onBlurCityStateZip={this.onBlurCityStateZip}
        onBlurLastName={this.onBlurLastName}
        onChangeFirstName={this.onChangeFirstName}
        onChangeLastName={this.onChangeLastName}
        onChangeTextFieldCityStateZip={this.onChangeTextFieldCityStateZip}
        onFocusCityStateZip={this.onFocusCityStateZip}
        onPressAutoCompleteItem={this.onPressAutoCompleteItem}
        onPressSearch={this.onPressSearch}
      />
    );
  }
}
