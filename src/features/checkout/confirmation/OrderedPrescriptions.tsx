/*
 * Lists prescriptions by name on a card below a heading and a line of explanation. The caller
 * picks the texts, so the same list serves refills, renewals, delivery and pickup.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { toTitleCaseWithSlashes } from "../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../types";
import { BodyCopy, H4 } from "../../../ui";
import { getPrescriptionName } from "../../common/prescriptions";
import { SummaryCards } from "../review/summary";
import { RenewalRequested } from "../steps/prescriptionList/RenewalRequested";
import { StepSection } from "../steps/StepSection";

interface OrderedPrescriptionsStyle {
  header: ViewStyle;
  line: TextStyle;
  row: ViewStyle;
}

const defaultStyle: StyleFunction<OrderedPrescriptionsStyle> = () => ({
  header: { marginTop: 20, rowGap: 4 },
  line: { marginTop: 0 },
  row: { paddingVertical: 14 },
});

interface Props {
  /**
   * Both texts come from one label group, so the heading and its explanation are swapped together.
   */
  labelSource: { header: string; subheader: string };
  prescriptions: PrescriptionInfo[];
}

/** The names of prescriptions under a heading that says what happens to them next. Renders nothing without any. */
export class OrderedPrescriptions extends StyledComponent<Props, OrderedPrescriptionsStyle> {
  name = "OrderedPrescriptions";
  defaultStyle = defaultStyle;

  render() {
    const { labelSource, prescriptions } = this.props;
    // Drops the heading as well, so callers can pass an empty list without a check of their own.
    if (!prescriptions.length) return null;
    const { header, line, row } = this.style;
    // Each row is `accessible` as a whole, so a screen reader reads the name and the renewal note
    // as one item. The note depends on the prescription's own eligibility, not on the list it is
    // in. The ids serve as keys and must differ within a list.
    return (
      <>
        <StepSection style={header}>
          <H4 isBold>{labelSource.header}</H4>
          <BodyCopy style={{ bodyCopy: line }}>{labelSource.subheader}</BodyCopy>
        </StepSection>
        <SummaryCards>
          {prescriptions.map((prescription) => (
            <View accessible key={prescription.uniqueRxId} style={row}>
              <BodyCopy style={{ bodyCopy: line }}>
                {toTitleCaseWithSlashes(getPrescriptionName(prescription))}
              </BodyCopy>
              {prescription.eligibility.renew && <RenewalRequested />}
            </View>
          ))}
        </SummaryCards>
      </>
    );
  }
}
