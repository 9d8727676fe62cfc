/*
 * Shows paper mail and email as a radio group with save and cancel buttons beneath. The selection
 * comes from the owner, so a press has no visible effect until the owner passes a new list.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { MemberPreferenceMethods } from "../../../types";
import { BodyCopy, FormButtons, H1, RadioMenuItem } from "../../../ui";

interface Props {
  header: string;
  onPressCancel: () => void;
  onPressOption: (method: MemberPreferenceMethods) => void;
  onPressSubmit: () => void;
  saveEnabled: boolean;
  /**
   * Tested by membership, although a press results in one method. An empty list, or one holding
   * neither MAIL nor EMAIL, leaves both options unselected.
   */
  selectedOptions: MemberPreferenceMethods[];
  subheader: string;
}

export class CommunicationPreferencesPagesView extends BaseComponent<Props> {
  render() {
    const { header, onPressCancel, onPressOption, onPressSubmit, saveEnabled, selectedOptions, subheader } = this.props;
    const { buttonRow, communicationOptions } = this.labels.profile.communicationPreferences;
    // Fixes the choice and its order, paper first. Other methods have no option here, so one on
    // file is not shown and is dropped once an option is chosen.
    const options = [
      { label: communicationOptions.mail, method: MemberPreferenceMethods.MAIL },
      { label: communicationOptions.email, method: MemberPreferenceMethods.EMAIL },
    ];
    return (
      <>
        <H1>{header}</H1>
        <BodyCopy>{subheader}</BodyCopy>
        <View accessibilityLabel={header} accessibilityRole="radiogroup" style={{ marginTop: 20 }}>
          {options.map(({ label, method }) => (
            <RadioMenuItem
              isSelected={selectedOptions.includes(method)}
              key={method}
              label={label}
              onPress={() => onPressOption(method)}
            />
          ))}
        </View>
        <FormButtons
          isPrimaryDisabled={!saveEnabled}
          onPrimaryButtonOnPress={onPressSubmit}
          onSecondaryButtonOnPress={onPressCancel}
          primaryButtonTitle={buttonRow.submit}
          secondaryButtonTitle={buttonRow.cancel}
        />
      </>
    );
  }
}
