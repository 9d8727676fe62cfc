/*
 * Shows an info alert while a draft has edits but no answer on allergies; an untouched draft, or
 * one with that answer, renders nothing.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { InlineAlert } from "../../../ui";
import type { ProfileDraft } from "./profileDraft";

const spacing = { container: { marginTop: 16 } };

/** Says why an edited profile can't be saved yet. */
export class AllergiesReminder extends BaseComponent<{ draft: ProfileDraft }> {
  render() {
    const { areAllergiesAnswered, isEdited } = this.props.draft;
    if (areAllergiesAnswered || !isEdited) return null;
    return (
      <InlineAlert alertType="info" style={spacing}>
        {this.labels.pharmacy.medicalConditionsList.allergiesRequired}
      </InlineAlert>
    );
  }
}
