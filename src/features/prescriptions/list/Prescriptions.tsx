import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { GET_PRESCRIPTIONS } from "../../../network/endpoints";
import type { PrescriptionInfo } from "../../../types";
import { LoadFailure } from "../../common/LoadFailure";
import { FilteredList, type ListControls } from "../../common/lists";
import type { ListRules } from "./ListRules";

/** What a view gets to show a list and to change its search, filter and sort. */
export interface PrescriptionList extends ListControls<PrescriptionInfo> {
  /** Filtered, searched and sorted. */
  prescriptions: PrescriptionInfo[];
}

interface Props {
  children: (list: PrescriptionList) => ReactNode;
  isNonActionable?: boolean;
  rules: ListRules;
}

/** One of the two lists in the app state, with its search text, filter and sort. */
export class Prescriptions extends BaseComponent<Props> {
  private load = () =>
    this.executeService(GET_PRESCRIPTIONS, ({ actionablePrescriptions, nonActionablePrescriptions }) =>
      this.appStateActions.cart.loadPrescriptions(
        actionablePrescriptions.prescriptions,
        nonActionablePrescriptions.prescriptions,
      ),
    );

  render() {
    // The page that leads here has asked for them.
    if (!this.appState.arePrescriptionsLoaded)
      return <LoadFailure message={this.labels.loadFailure.prescriptions} onPressRetry={this.load} />;
    const { children, isNonActionable, rules } = this.props;
    const items = this.appState[isNonActionable ? "nonActionablePrescriptions" : "actionablePrescriptions"];
    return (
      <FilteredList items={items} rules={rules}>
        {(prescriptions, controls) => children({ ...controls, prescriptions })}
      </FilteredList>
    );
  }
}
