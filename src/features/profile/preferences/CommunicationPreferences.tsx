/*
 * Builds the menu of preference topics and opens the page of the row that is pressed. Each focus
 * starts a new read, whose response feeds the subtexts through the state and the pharmacy pages
 * through a separate field. Plan pages are opened by their action alone, while pharmacy pages
 * receive their starting values as navigation parameters.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import type { NavigationActionName } from "../../../navigation/actions";
import { GET_MEMBER_PREFERENCES } from "../../../network/endpoints";
import type { MemberPreferenceMethods, MemberPreferences, MemberPreferenceTypes } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { type MenuSection, renderedItems } from "../../common/renderedItems";
import { CommunicationPreferencesView } from "./CommunicationPreferencesView";
import { getMethods, pharmacyTopics, planTopics } from "./topics";

interface State {
  /**
   * Survives a reload, so the rows keep their last subtexts while a new read runs or after it
   * fails.
   */
  preferences?: MemberPreferences;
}

/** The kinds of mail and notice, each with the ways in which the member gets it. */
export class CommunicationPreferences extends NavigableComponent<object, State> {
  state: State = {};
  /** The response of this visit. The state may still hold one from before a save. */
  private current?: MemberPreferences;

  private setPreferences = (preferences: MemberPreferences) => {
    this.current = preferences;
    this.setState({ preferences });
  };

  /**
   * The field is cleared before the read starts. Without that, a failed read after a save would
   * leave the old response in place, and a pharmacy page would open with outdated methods.
   */
  private load = () => {
    this.current = undefined;
    this.executeService(GET_MEMBER_PREFERENCES, this.setPreferences);
  };

  /** A pharmacy page loads nothing and saves its whole list, so it must start from what is on file. */
  private onPressRow = this.guarded(async (action?: NavigationActionName) => {
    if (!action) return;
    const topic = pharmacyTopics.find((one) => one.action === action);
    // Plan topics are not in pharmacyTopics. Their pages read the preferences themselves and need
    // no parameters.
    if (!topic) return this.navigate(action);
    // Reads again when the focus read has failed or is still running. If this read fails as well,
    // the await throws, so the state stays as it is and no page opens.
    const current = this.current ?? (await this.execute(GET_MEMBER_PREFERENCES));
    this.setPreferences(current);
    this.navigate(topic.action, {
      preferenceSettings: current.commercialSettings,
      preferences: getMethods(current, topic.type),
    });
  });

  private getMethodLabel = (method: MemberPreferenceMethods) => {
    const label = this.labels.profile.communicationPreferences.methods[method];
    if (!label) this.logger.warn(`Unable to find label for comm pref method ${method}. Check enum/label alignment`);
    return label;
  };

  /**
   * Gives an empty string before the first response. Afterwards the labels follow the order of the
   * methods, so PHONE and EMAIL become "Phone, Email".
   */
  private getSubtext(type: MemberPreferenceTypes) {
    const { preferences } = this.state;
    return (preferences ? getMethods(preferences, type) : []).map(this.getMethodLabel).join(", ");
  }

  private getSections(): MenuSection[] {
    const { aboutPlan, prescriptions } = this.labels.profile.communicationPreferences.menu;
    const planRows = planTopics.map(({ action, feature, label, type }) => ({
      action,
      feature,
      subtext: this.getSubtext(type),
      text: aboutPlan[label],
    }));
    const pharmacyRows = pharmacyTopics.map(({ action, label, type }) => ({
      action,
      feature: [FeatureNames.PHARMACY, FeatureNames.PHARMACY_PBM],
      subtext: this.getSubtext(type),
      text: prescriptions[label],
    }));
    // The filter runs after renderedItems has applied the features, so a section left without rows
    // loses its title too.
    return [
      { items: renderedItems(this.features, planRows), title: aboutPlan.title },
      { items: renderedItems(this.features, pharmacyRows), title: prescriptions.title },
    ].filter(({ items }) => items.length > 0);
  }

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <CommunicationPreferencesView onPressRow={this.onPressRow} sections={this.getSections()} />
      </>
    );
  }
}
