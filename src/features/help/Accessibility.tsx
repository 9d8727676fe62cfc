/*
 * Builds a menu of accessibility documents and leaves its display to `TitledMenu`. Each entry
 * pairs a navigation action with a feature name and a label, and `renderedItems` receives them
 * together with the current features.
 */
import { BaseComponent } from "../../app/base/BaseComponent";
import { FeatureNames } from "../../app/features/FeatureNames";
import { AccessibilityMenuActions } from "../../navigation/actions";
import { renderedItems } from "../common/renderedItems";
import { TitledMenu } from "../common/TitledMenu";

/** Leads to the documents that tell how the plan makes its information easy to use for everyone. */
export class Accessibility extends BaseComponent {
  /**
   * A getter, so labels and features are read again on each render and a change in either reaches
   * the menu then. A new entry needs all three parts, and its place in the array is the order in
   * which it is handed on.
   */
  private get menuItems() {
    const { navigator } = this.labels.accessibility;
    return renderedItems(this.features, [
      {
        action: AccessibilityMenuActions.GENERAL_ACCESSIBILITY_PRESSED,
        feature: FeatureNames.GENERAL_ACCESSIBILITY,
        text: navigator.generalAccessibility,
      },
      {
        action: AccessibilityMenuActions.MOBILE_ACCESSIBILITY_PRESSED,
        feature: FeatureNames.MOBILE_ACCESSIBILITY,
        text: navigator.mobileAccessibility,
      },
      {
        action: AccessibilityMenuActions.PDF_ACCESSIBILITY_PRESSED,
        feature: FeatureNames.PDF_ACCESSIBILITY,
        text: navigator.pdfAccessibility,
      },
      {
        action: AccessibilityMenuActions.OTHER_FORMAT_PRESSED,
        feature: FeatureNames.OTHER_ACCESSIBILITY_FORMAT,
        text: navigator.otherAccessibility,
      },
    ]);
  }

  render() {
    // `title` is a group of labels here, hence `title.accessibility` below.
    const { subtitle, title } = this.labels.accessibility;
    return (
      <TitledMenu
        className="Accessibility"
        menuItems={this.menuItems}
        subtitle={subtitle}
        title={title.accessibility}
      />
    );
  }
}
