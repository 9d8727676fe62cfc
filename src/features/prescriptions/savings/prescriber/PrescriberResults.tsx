/*
 * Shows the prescribers held in the app state as a numbered list with a button on each entry, or a
 * text when there are none. It sends no request itself: the search has to store its results before
 * this page can show them. A press hands the whole prescriber to `onPressResult`.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import type { PrescriberInfo } from "../../../../types";
import { BodyCopy, H1, HorizontalRule, ListItemWithButton } from "../../../../ui";
import { getOneLineAddress } from "../../../common/addresses";
import { FormPage } from "../../../common/forms";
import { getFullName } from "../../../common/prescriptions";

const row = { marginTop: 16, rowGap: 16 };

/** The prescribers that the last search found. */
export class PrescriberResults extends BaseComponent<{ onPressResult: (prescriber: PrescriberInfo) => void }> {
  /**
   * The index starts at 0 and the title at 1, so the second prescriber has index 1 and is
   * announced as number 2.
   */
  private renderPrescriberListItem = (prescriber: PrescriberInfo, index: number) => {
    const { buttonLabel, title } = this.labels.pharmacy.prescriberResults.prescriberListItem;
    return (
      <View key={index} style={row}>
        <HorizontalRule />
        <ListItemWithButton
          buttonLabel={buttonLabel}
          onPressButton={() => this.props.onPressResult(prescriber)}
          subText={[getOneLineAddress(prescriber.address) ?? ""]}
          title={formatText(title, index + 1, getFullName(prescriber))}
        />
      </View>
    );
  };

  render() {
    // Before the first search the list may be undefined, and the default makes that look the same
    // as a search without results.
    const { prescribers = [] } = this.appState;
    const { noResults, title } = this.labels.pharmacy.prescriberResults;
    return (
      <FormPage>
        <H1>{title}</H1>
        {prescribers.length ? prescribers.map(this.renderPrescriberListItem) : <BodyCopy>{noResults}</BodyCopy>}
      </FormPage>
    );
  }
}
