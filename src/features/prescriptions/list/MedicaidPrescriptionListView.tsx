import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { hasLargeText, StyledComponent } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { RowList } from "../../common/lists";
import { MedicaidPrescriptionDetails, MedicaidPrescriptionItem } from "../../common/prescriptions";
import { ExpandablePrescriptions } from "./ExpandablePrescriptions";
import { MedicaidPrescriptionStyle, type MedicaidPrescriptionStyleSchema } from "./MedicaidPrescription.style";

interface Props {
  /** Stays in place under plain rows. In large text it would hide most of them, so it scrolls with them. */
  bottomBar?: ReactElement;
  /** Scrolls with the rows. */
  header: ReactElement;
  isCart?: boolean;
  /** Rows open to their details. */
  isExpandable?: boolean;
  /** In place of the cart button of expandable rows; null for none. */
  prescriptionItemActionViewOverride?: ReactNode;
  prescriptions: PrescriptionInfo[];
  rapidDisplay?: boolean;
}

/** The cart holds each prescription once. */
const getCartKey = ({ uniqueRxId }: PrescriptionInfo) => uniqueRxId;

/** The scrolling part of a page of prescriptions. It renders only the rows near the screen. */
export class MedicaidPrescriptionListView extends StyledComponent<Props, MedicaidPrescriptionStyleSchema> {
  name = "MedicaidPrescriptionListView";
  defaultStyle = MedicaidPrescriptionStyle;

  private renderItemExpandable = (prescription: PrescriptionInfo, isOpen: boolean) => (
    <>
      <MedicaidPrescriptionItem
        actionViewOverride={this.props.prescriptionItemActionViewOverride}
        prescription={prescription}
      />
      {isOpen && <MedicaidPrescriptionDetails prescription={prescription} />}
    </>
  );

  private renderItem = (item: PrescriptionInfo) => (
    <View style={this.style.prescriptionItemContainer}>
      <MedicaidPrescriptionItem isCart={this.props.isCart} prescription={item} rapidDisplay={this.props.rapidDisplay} />
    </View>
  );

  render() {
    const { bottomBar, header, isCart, isExpandable, prescriptions } = this.props;
    if (!isExpandable) {
      const footer = hasLargeText() ? bottomBar : undefined;
      return (
        <>
          <RowList
            footer={footer}
            header={header}
            items={prescriptions}
            keyExtractor={isCart ? getCartKey : undefined}
            renderItem={this.renderItem}
          />
          {!footer && bottomBar}
        </>
      );
    }
    const { expandedContainer, itemContentContainer, prescriptionDetailsToggleIcon } = this.style;
    return (
      <ExpandablePrescriptions
        data={prescriptions}
        listHeaderComponent={header}
        renderItem={this.renderItemExpandable}
        style={{
          itemContent: itemContentContainer,
          itemOpen: expandedContainer,
          itemToggleIcon: prescriptionDetailsToggleIcon,
        }}
      />
    );
  }
}
