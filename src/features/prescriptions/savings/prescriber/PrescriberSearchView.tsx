/*
 * Draws the prescriber search form from its props: two name fields, a place field with suggestions
 * and the Search button. It keeps no state, so each keystroke goes up through a callback and comes
 * back as a new `value`. The parent also decides when errors show and when the button is disabled,
 * while the wording comes from the labels.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { BodyCopy, FormField, H1 } from "../../../../ui";
import { PlaceField, type Suggestion } from "../../../common/addresses";
import { FormPage } from "../../../common/forms";
import { PageEnd } from "../../PageEnd";

interface Props {
  cityStateOrZip: string;
  firstName: string;
  /**
   * The two error flags only switch a message on or off; the text itself comes from the labels of
   * the field concerned.
   */
  isCityStateOrZipErrorMessageVisible: boolean;
  isLastNameErrorMessageVisible: boolean;
  isRetailStep?: boolean;
  isSearchButtonDisabled: boolean;
  lastName: string;
  onBlurCityStateZip: () => void;
  onBlurLastName: () => void;
  onChangeFirstName: (text: string) => void;
  onChangeLastName: (text: string) => void;
  onChangeTextFieldCityStateZip: (text: string) => void;
  onFocusCityStateZip: () => void;
  onPressAutoCompleteItem: (suggestion: Suggestion) => void;
  onPressSearch: () => void;
  /**
   * Each entry pairs the text on display with the place reference, and the pressed entry goes back
   * whole through `onPressAutoCompleteItem`.
   */
  predictedLocationResults: Suggestion[];
}

/**
 * `as const` keeps "words" a literal type; as a plain string it would not fit a property that
 * accepts only certain values.
 */
const nameInput = { autoCapitalize: "words", autoCorrect: false, containerStyle: { marginTop: 30 } } as const;

export class PrescriberSearchView extends BaseComponent<Props> {
  render() {
    const { props } = this;
    // The two fields that can show an error have a group of labels each, so they are split off
    // from the plain texts.
    const { fieldCityStateZip, fieldLastName, ...texts } = this.labels.pharmacy.prescriberSearch;
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        {props.isRetailStep && <BodyCopy>{texts.subTitle}</BodyCopy>}
        <BodyCopy>{texts.paragraph}</BodyCopy>
        <FormField
          {...nameInput}
          label={texts.fieldFirstName}
          onChangeText={props.onChangeFirstName}
          value={props.firstName}
        />
        <FormField
          {...nameInput}
          errorMessage={props.isLastNameErrorMessageVisible ? fieldLastName.errorMessage : undefined}
          label={fieldLastName.label}
          onBlur={props.onBlurLastName}
          onChangeText={props.onChangeLastName}
          value={props.lastName}
        />
        <PlaceField
          errorMessage={props.isCityStateOrZipErrorMessageVisible ? fieldCityStateZip.errorMessage : undefined}
          label={fieldCityStateZip.label}
          onBlur={props.onBlurCityStateZip}
          onChangeText={props.onChangeTextFieldCityStateZip}
          onFocus={props.onFocusCityStateZip}
          onPressSuggestion={props.onPressAutoCompleteItem}
          suggestions={props.predictedLocationResults}
          value={props.cityStateOrZip}
        />
        <PageEnd
          onPressPrimaryButton={props.onPressSearch}
          primaryButtonDisabled={props.isSearchButtonDisabled}
          primaryButtonText={texts.searchButton}
        />
      </FormPage>
    );
  }
}
