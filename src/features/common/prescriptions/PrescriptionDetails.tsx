/*
 * Shows a prescription's details as a heading, a striped table, the directions and then the
 * caller's children. The table's rows come from `getPrescriptionDetailsData`, with the caller's
 * extra rows behind them. The directions vanish when the prescription has none, as `DetailSection`
 * renders nothing without a text.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../types";
import { H2, StripesFlatList } from "../../../ui";
import { DetailSection } from "./DetailSection";
import { type DetailRow, getPrescriptionDetailsData } from "./prescriptionLines";

interface PrescriptionDetailsStyle {
  rootContainer: ViewStyle;
  title: TextStyle;
}

const defaultStyle: StyleFunction<PrescriptionDetailsStyle> = ({ colorSchema }) => ({
  rootContainer: { paddingBottom: 16 },
  title: { fontFamily: colorSchema.typeFaceBold, fontSize: 16, lineHeight: 22, marginBottom: 8 },
});

interface Props {
  /** Rendered under the directions. */
  children?: ReactNode;
  /** Follow the usual rows. */
  extraRows?: DetailRow[];
  prescription: PrescriptionInfo;
}

/** The details of a prescription as a striped table. */
export class PrescriptionDetails extends StyledComponent<Props, PrescriptionDetailsStyle> {
  name = "PrescriptionDetails";
  defaultStyle = defaultStyle;

  componentDidMount() {
    if (this.props.prescription.supply.duration) return;
    this.logger.warn("Neither supply.quantity or supply.duration exist in the prescription passed to getSupplyDetail");
  }

  render() {
    // Without extra rows the empty default keeps the spread below valid. The table's array is
    // built anew on each render, so its identity can't be used to tell whether the rows changed.
    const { children, extraRows = [], prescription } = this.props;
    const { prescriptionDirections, title } = this.labels.pharmacy.prescriptionDetails;
    // The children stay outside the table and the directions, so they show even when both are
    // empty.
    return (
      <View style={this.style.rootContainer}>
        <H2 style={{ h2: this.style.title }}>{title}</H2>
        <StripesFlatList data={[...getPrescriptionDetailsData(this.labels, prescription), ...extraRows]} />
        <DetailSection text={prescription.dosageDirections} title={prescriptionDirections.title} />
        {children}
      </View>
    );
  }
}
