import type { ReactElement, ReactNode } from "react";
import { FlatList, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { MedicaidPrescriptionDetails, MedicaidPrescriptionItem } from "../../common/prescriptions";
import { ExpandablePrescriptions } from "./ExpandablePrescriptions";
import { MedicaidPrescriptionStyle, type MedicaidPrescriptionStyleSchema } from "./MedicaidPrescription.style";

interface Props {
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

/** The gateway may list a `uniqueRxId` twice. */
const byIndex = (_: unknown, index: number) => String(index);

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

  private renderItem = ({ item }: { item: PrescriptionInfo }) => (
    <View style={this.style.prescriptionItemContainer}>
      <MedicaidPrescriptionItem isCart={this.props.isCart} prescription={item} rapidDisplay={this.props.rapidDisplay} />
    </View>
  );

  render() {
    const { header, isExpandable, prescriptions } = this.props;
    if (!isExpandable) {
      return (
        <FlatList
          data={prescriptions}
          initialNumToRender={8}
          keyExtractor={byIndex}
          ListHeaderComponent={header}
          renderItem={this.renderItem}
          windowSize={5}
        />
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
