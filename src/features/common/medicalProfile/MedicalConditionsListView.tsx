/*
 * Lays out the editor's page from its props: headings with the member drop-down and a note, the
 * checklists, the reminder and the buttons. The owner holds the draft and the selection; each
 * event leaves through a callback and returns as new props. `draft` and `hasLoadFailed` are looked
 * at separately, so while a first load runs, with neither set, the headings and buttons stand
 * without lists or an error. `EditorOptions` is apart from the other props so that an outer
 * component can offer the same options and pass them through.
 */
import { Fragment, type ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import type { MedicalProfile } from "../../../types";
import { BodyCopy, FormView, H1, H3, HorizontalRule, P, PhoneLink } from "../../../ui";
import { DropDown } from "../../../ui/dropDowns/DropDown";
import { FormPage } from "../forms/FormPage";
import { getFullName } from "../prescriptions/getFullName";
import { getPharmacyHelpNumber } from "../prescriptions/pharmacyHelpNumber";
import { AllergiesReminder } from "./AllergiesReminder";
import { ConditionChecklist } from "./ConditionChecklist";
import { ProfileNotLoaded } from "./ProfileNotLoaded";
import { conditionListTypes, type ProfileDraft } from "./profileDraft";

interface MedicalConditionsListStyle {
  dropDownDisclaimer: TextStyle;
  headings: ViewStyle;
  saveButtonDisclaimer: TextStyle;
}

const defaultStyle: StyleFunction<MedicalConditionsListStyle> = () => ({
  dropDownDisclaimer: { marginTop: 0 },
  headings: { marginBottom: 20, rowGap: 12 },
  saveButtonDisclaimer: { marginVertical: 20 },
});

export interface EditorOptions {
  /** In place of the note on whom to call. */
  dropDownDisclaimer?: ReactNode;
  /** True unless given. Profiles without a member's name never get the drop-down. */
  isMemberDropDownVisible?: boolean;
  /** Adds a cancel link. */
  onCancelPressed?: () => void;
  /**
   * Only an absent title brings the default; an empty string stays empty.
   */
  pageTitleText?: string;
  /**
   * Here an empty string brings the default too, so the button isn't left without a text.
   */
  primaryButtonText?: string;
  /** True unless given. */
  renderPageTitle?: boolean;
  /**
   * Like the page title, an empty string is kept and only an absent one is replaced.
   */
  saveButtonDisclaimer?: string;
}

interface Props extends EditorOptions {
  /** Absent until a profile has been loaded. */
  draft?: ProfileDraft;
  hasLoadFailed: boolean;
  /**
   * The owner's decision. The view doesn't work it out from the draft.
   */
  isSaveButtonDisabled: boolean;
  onChange: (draft: ProfileDraft) => void;
  onPressRetry: () => void;
  onSavePressed: () => void;
  /**
   * Gets a position in `profiles`, not a member's id.
   */
  onSelectMember: (index: number) => void;
  profiles: MedicalProfile[];
  /**
   * With no profiles it can be 0 and point at nothing, so reading the item there needs a check.
   */
  selectedIndex: number;
}

export class MedicalConditionsListView extends StyledComponent<Props, MedicalConditionsListStyle> {
  name = "MedicalConditionsList";
  defaultStyle = defaultStyle;

  private renderMemberDropDown() {
    // The default replaces `undefined`, so a caller may hand on an optional parameter without
    // checking it first.
    const { isMemberDropDownVisible = true, onSelectMember, profiles, selectedIndex } = this.props;
    const { memberNumber, memberSelectDropDown } = this.labels.pharmacy.medicalConditionsList;
    // The position in `profiles` serves as the item's value, so a choice goes to `onSelectMember`
    // without a lookup.
    const items = profiles.map(({ memberDetails }, value) => ({ label: getFullName(memberDetails), value }));
    // Tests only the selected profile's name. The optional chaining covers an empty list, and past
    // this line the item is known to exist.
    if (!isMemberDropDownVisible || !items[selectedIndex]?.label) return null;
    // The heading counts from one: position 0 of three profiles is given as 1 and 3.
    return (
      <>
        <H3>{formatText(memberNumber, selectedIndex + 1, profiles.length)}</H3>
        <DropDown
          accessibilityLabel={memberSelectDropDown.accessibilityLabel}
          displayValue={items[selectedIndex].label}
          items={items}
          onChange={({ value }) => onSelectMember(value)}
          value={selectedIndex}
        />
      </>
    );
  }

  /**
   * Read only when the owner gives no note of its own, because the `||` in `render` stops at the
   * first value that isn't empty.
   */
  private get defaultDisclaimer() {
    const { dropDownDisclaimer } = this.labels.pharmacy.medicalConditionsList.memberSelectDropDown;
    const number = formatPhoneNumber(getPharmacyHelpNumber(this));
    return this.formatLabel(dropDownDisclaimer, <PhoneLink key="number">{number}</PhoneLink>);
  }

  render() {
    const { bottomControls, title } = this.labels.pharmacy.medicalConditionsList;
    const { dropDownDisclaimer, pageTitleText, primaryButtonText, renderPageTitle = true } = this.props;
    const { draft, hasLoadFailed, isSaveButtonDisabled, saveButtonDisclaimer } = this.props;
    // Without `onCancelPressed` the link's text is `undefined` as well, so the form gets neither a
    // handler nor a text for it.
    const { onCancelPressed, onChange, onPressRetry, onSavePressed } = this.props;
    const { style } = this;
    return (
      <FormPage>
        <View style={style.headings}>
          {renderPageTitle && <H1>{pageTitleText ?? title}</H1>}
          {this.renderMemberDropDown()}
          <BodyCopy style={{ bodyCopy: style.dropDownDisclaimer }}>
            {dropDownDisclaimer || this.defaultDisclaimer}
          </BodyCopy>
        </View>
        <HorizontalRule />
        {hasLoadFailed && <ProfileNotLoaded onPressRetry={onPressRetry} />}
        {draft &&
          conditionListTypes.map((type) => (
            <Fragment key={type}>
              <ConditionChecklist draft={draft} onChange={onChange} type={type} />
              <HorizontalRule />
            </Fragment>
          ))}
        {draft && <AllergiesReminder draft={draft} />}
        <P style={{ paragraph: style.saveButtonDisclaimer }}>
          {saveButtonDisclaimer ?? bottomControls.saveButtonDisclaimer}
        </P>
        <FormView
          onPressPrimaryButton={onSavePressed}
          onPressTextLink={onCancelPressed}
          primaryButtonDisabled={isSaveButtonDisabled}
          primaryButtonText={primaryButtonText || bottomControls.primaryButtonTitle}
          textLinkText={onCancelPressed && bottomControls.secondaryButtonTitle}
        />
      </FormPage>
    );
  }
}
