/*
 * Builds the question that stands between the press on remove and the actual removal. It holds no
 * state and sends nothing: both answers go to the parent's callbacks, and the parent closes the
 * dialog by no longer rendering it.
 */
import { Text } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import type { PrescriptionInfo } from "../../../../types";
import { DialogBox } from "../../../../ui";
import { Line } from "../../../common/Line";

interface Props {
  onPressKeep: () => void;
  onPressRemove: () => void;
  prescription: PrescriptionInfo;
}

/** Asks before a prescription leaves its order and its automatic refills. */
export class RemovePrescriptionModal extends BaseComponent<Props> {
  render() {
    const { onPressKeep, onPressRemove, prescription } = this.props;
    const { dosage, form, name } = prescription.drugInfo;
    const { removePrescriptionModal: texts, removePrescriptionModalBody } = this.labels.pharmacy.orderDetails;
    // Name, dosage and form make one bold piece, such as "Zetia 10mg Tab". Trimming takes off
    // spaces at its ends, so the spacing around it is that of the sentence.
    const drug = (
      <Text key="drug" style={{ fontFamily: this.appContext.colorSchema.typeFaceParagraphBold }}>
        {formatText(removePrescriptionModalBody.title, name, dosage, form).trim()}
      </Text>
    );
    // The primary button removes and the secondary one keeps. `DialogBox` hands over its buttons,
    // which lets them be placed below the sentence.
    return (
      <DialogBox
        primaryMethod={onPressRemove}
        primaryText={texts.primaryText}
        secondaryMethod={onPressKeep}
        secondaryText={texts.secondaryText}
        title={texts.header}
      >
        {({ Buttons }) => (
          <>
            <Line>{this.formatLabel(removePrescriptionModalBody.body, drug)}</Line>
            <Buttons />
          </>
        )}
      </DialogBox>
    );
  }
}
