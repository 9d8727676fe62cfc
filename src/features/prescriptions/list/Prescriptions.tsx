import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { PrescriptionInfo } from "../../../types";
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
  render() {
    const { children, isNonActionable, rules } = this.props;
    const items = this.appState[isNonActionable ? "nonActionablePrescriptions" : "actionablePrescriptions"];
    return (
      <FilteredList items={items} rules={rules}>
        {(prescriptions, controls) => children({ ...controls, prescriptions })}
      </FilteredList>
    );
  }
}
