/*
 * Turns the chosen state's directory links from the content into menu rows that carry their
 * address along as findDoctorUrl. Content supplies the addresses and labels supply the names, both
 * looked up by state and plan key, so a plan shows up when both know it.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { isRecord } from "../../../app/shared/merge";
import type { KeyedTexts } from "../../../labels/types";
import { LoginActions, type ScreenParams } from "../../../navigation/actions";
import { IconNames } from "../../../ui/theme/IconNames";
import { TitledMenu } from "../../common/TitledMenu";

interface Props {
  route: { params?: ScreenParams<LoginActions.FIND_A_DOCTOR_STATE_PRESSED> };
}

/** The plans of the chosen state that have a provider directory. */
export class ZelbronaFindADoctorPlanSelect extends BaseComponent<Props> {
  private get menuItems() {
    const state = this.props.route.params?.state ?? "";
    const links = this.appContent.deeplinks.findDoctorPlanSpecificLinks;
    const plans = isRecord(links) ? links[state] : undefined;
    // No links for the state, or links of another shape, give an empty menu, which render explains
    // with the unavailable text.
    if (!isRecord(plans)) return [];
    const { unknown, ...providers } = this.labels.findADoctor.providers;
    const names = (providers as Record<string, KeyedTexts | undefined>)[state] ?? {};
    const isUnknown = (plan: string) => plan.includes("UNKNOWN");
    // Plans without a name get an empty text and are filtered out. The unknown plan sorts last
    // because 1 - 0 outweighs the names, which are compared only on a tie.
    return Object.entries(plans)
      .map(([key, url]) => ({
        action: LoginActions.FIND_A_DOCTOR_PLAN_PRESSED as const,
        iconRight: IconNames.EXTERNAL_LINK,
        key,
        param: { findDoctorUrl: url },
        text: isUnknown(key) ? unknown : (names[key] ?? ""),
      }))
      .filter(({ text }) => text)
      .sort((a, b) => Number(isUnknown(a.key)) - Number(isUnknown(b.key)) || a.text.localeCompare(b.text));
  }

  render() {
    const { findADoctor, inAppBrowser } = this.labels;
    const { subtitle, title } = findADoctor.planSelect;
    // Read once, since the getter builds and sorts the list anew each time.
    const { menuItems } = this;
    return (
      <TitledMenu
        hasFullLineDivider
        menuItems={menuItems}
        subtitle={menuItems.length ? subtitle : inAppBrowser.unavailable}
        title={title}
      />
    );
  }
}
