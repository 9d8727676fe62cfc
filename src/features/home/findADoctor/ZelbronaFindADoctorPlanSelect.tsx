import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { isRecord } from "../../../app/shared/merge";
import type { KeyedTexts } from "../../../labels/types";
import { LoginActions } from "../../../navigation/actions";
import { IconNames } from "../../../ui/theme/IconNames";
import { FindADoctorMenu } from "./FindADoctorMenu";

/** The plans of the chosen state that have a provider directory. */
export class ZelbronaFindADoctorPlanSelect extends NavigableComponent {
  private readonly chosenState = this.getNavigationParams<string>("state") ?? "";

  private get menuItems() {
    const links = this.appContent.deeplinks.findDoctorPlanSpecificLinks;
    const plans = isRecord(links) ? links[this.chosenState] : undefined;
    if (!isRecord(plans)) return [];
    const { unknown, ...providers } = this.labels.findADoctor.providers;
    const names = (providers as Record<string, KeyedTexts | undefined>)[this.chosenState] ?? {};
    const isUnknown = (plan: string) => plan.includes("UNKNOWN");
    return Object.entries(plans)
      .map(([key, url]) => ({
        action: LoginActions.FIND_A_DOCTOR_PLAN_PRESSED,
        iconRight: IconNames.EXTERNAL_LINK,
        key,
        param: { findDoctorUrl: url },
        text: isUnknown(key) ? unknown : (names[key] ?? ""),
      }))
      .filter(({ text }) => text)
      .sort((a, b) => Number(isUnknown(a.key)) - Number(isUnknown(b.key)) || a.text.localeCompare(b.text));
  }

  render() {
    const { subtitle, title } = this.labels.findADoctor.planSelect;
    return <FindADoctorMenu header={title} menuItems={this.menuItems} subtitle={subtitle} />;
  }
}
