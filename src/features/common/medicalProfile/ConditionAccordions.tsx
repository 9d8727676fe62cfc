/*
 * Renders each list of a draft as an accordion, with a None switch above one switch for each
 * condition, and puts the allergies reminder at the end. A toggle passes the draft returned by
 * `chooseNone` or `toggleCondition` to `onChange`. Nothing is stored here, so a switch changes
 * only when the owner passes the new draft back in.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { byProperty } from "../../../app/shared/lists";
import { HorizontalRule } from "../../../ui";
import { SwitchRow } from "../forms/SwitchRow";
import { Accordion } from "./Accordion";
import { AllergiesReminder } from "./AllergiesReminder";
import { getListTexts } from "./getListTexts";
import {
  type ConditionListType,
  chooseNone,
  conditionListTypes,
  getConditions,
  isNoneSelected,
  type ProfileDraft,
  toggleCondition,
} from "./profileDraft";

interface Props {
  /** The owner keeps it. */
  draft: ProfileDraft;
  onChange: (draft: ProfileDraft) => void;
}

/** Allergies and health conditions as two sections of switches. They bring their own side margins. */
export class ConditionAccordions extends BaseComponent<Props> {
  private renderList(type: ConditionListType) {
    const { draft, onChange } = this.props;
    const { description, noun, title } = getListTexts(this.labels, type);
    const { none } = this.labels.pharmacy.medicalConditionsList.listContent;
    const conditions = getConditions(draft.profile, type);
    // Reads the whole stored list and not the sorted switches, so the names follow the profile's
    // order: a profile with Sulfa before Aspirin gives "Sulfa, Aspirin".
    const chosen = draft.profile[type]
      .filter(({ answer }) => answer)
      .map(({ name }) => name)
      .join(", ");
    // The description stands in when nothing is on, or when the only name is the None label
    // itself. A none entry with a name of its own, such as "No known allergy", is shown.
    const summary = chosen && chosen !== none ? chosen : description;
    return (
      <Accordion subtitleCollapsed={summary} subtitleExpanded={description} title={title}>
        <SwitchRow
          accessibilityLabel={`${noun}, ${none}`}
          label={none}
          onToggle={() => onChange(chooseNone(draft, type))}
          value={isNoneSelected(draft, type)}
        />
        {conditions.sort(byProperty("name")).map((condition) => (
          <Fragment key={condition.code}>
            <HorizontalRule />
            <SwitchRow
              accessibilityLabel={`${noun}, ${condition.name ?? ""}`}
              label={condition.name ?? ""}
              onToggle={() => onChange(toggleCondition(draft, type, condition))}
              value={Boolean(condition.answer)}
            />
          </Fragment>
        ))}
      </Accordion>
    );
  }

  render() {
    // Goes around the reminder only, because each accordion already pads itself by the same
    // amount.
    const { paddingHorizontal } = this.appContext.colorSchema.pages.layout;
    return (
      <View>
        {conditionListTypes.map((type) => (
          <Fragment key={type}>
            {this.renderList(type)}
            <HorizontalRule />
          </Fragment>
        ))}
        <View style={{ paddingHorizontal }}>
          <AllergiesReminder draft={this.props.draft} />
        </View>
      </View>
    );
  }
}
