import { BaseComponent } from "../../../app/base/BaseComponent";
import type { PrescriptionInfo } from "../../../types";
import { IconNames } from "../../../ui/theme";
import { ListExpandable } from "../../common/lists";
import { getPrescriptionName } from "../../common/prescriptions";

/** The gateway may use a `uniqueRxId` for several drugs, or list it once for each fill. */
const getKey = (item: PrescriptionInfo) => [getPrescriptionName(item), item.uniqueRxId, item.id].join();

/** A list of prescriptions whose toggles say which drug they open. */
export class ExpandablePrescriptions extends BaseComponent<ListExpandable<PrescriptionInfo>["props"]> {
  render() {
    const { iconAccessibilityLabel } = this.labels.pharmacy.prescriptions.prescriptionsList;
    return (
      <ListExpandable
        iconAccessibilityLabel={(item) => `${iconAccessibilityLabel}, ${getPrescriptionName(item).toLowerCase()}`}
        iconExpanded={IconNames.LIST_ITEM_COLLAPSE_ICON}
        iconMinimized={IconNames.LIST_ITEM_EXPAND_ICON}
        keyExtractor={getKey}
        {...this.props}
      />
    );
  }
}
